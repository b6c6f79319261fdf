import { BuildEnv } from '#/core/config/build-env';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { NavigationTarget } from '#/core/navigation/routes';
import { service } from '#/core/services';
import { openInBrowser } from '#/ui/outside-pages/open-in-browser';

/** Tells a link that nobody knows from one that has opened something by itself. */
const UNKNOWN: NavigationTarget = { screen: 'TabStack' };

/** Follows a link that the page opens, such as the terms. False for the pages that the form itself consists of. */
export function followPageLink(url: string): boolean {
  if (url.startsWith(`${BuildEnv.appConfig.host}/mobileApp/`)) return false;
  const links = service('links');
  const target = links?.internalLinkCheck(url) ? links.detectActionByLink(url, UNKNOWN) : UNKNOWN;
  if (target === UNKNOWN) openInBrowser(url);
  else if (target) RootNavigation.open(target);
  return true;
}
