import { Linking } from 'react-native';
import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { NavigationTarget } from '#/core/navigation/routes';
import { service } from '#/core/services';

/** Tells a link that nobody knows from one that has opened something by itself. */
const UNKNOWN: NavigationTarget = { screen: 'TabStack' };

/** Follows a link that the page opens, such as the terms. False for the pages that the form itself consists of. */
export function followPageLink(url: string): boolean {
  if (url.startsWith(`${BuildEnv.appConfig.host}/mobileApp/`)) return false;
  const links = service('links');
  const target = links?.internalLinkCheck(url) ? links.detectActionByLink(url, UNKNOWN) : UNKNOWN;
  if (target === UNKNOWN) openOutside(url);
  else if (target) RootNavigation.open(target);
  return true;
}

async function openOutside(url: string): Promise<void> {
  if (!/^(https?|mailto|tel):/i.test(url)) return;
  try {
    await Linking.openURL(url);
  } catch (failure) {
    getLogger().error(new AppError('Could not open a link of the registration', 'LinkingError', failure));
  }
}
