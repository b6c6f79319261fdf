import { Linking } from 'react-native';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { service } from '#/core/services';

const HOME = { screen: 'TabStack', params: { screen: 'HomeTab' } };

/** Addresses that a browser would run or read from the device, whatever blanks are hidden in them. */
const isUnsafe = (link: string) =>
  /^(javascript|vbscript|data|file|blob|content):/i.test(link.replace(/[^!-~]/g, ''));

/** Shows in the app what the app can show, and hands on the rest. */
export function followLink(link: string): void {
  if (isUnsafe(link)) return;
  const links = service('links');
  if (!links?.internalLinkCheck(link)) {
    openOutside(link);
    return;
  }
  const target = links.detectActionByLink(link, HOME);
  if (target) RootNavigation.navigate(target.screen, { ...target.params });
}

async function openOutside(link: string): Promise<void> {
  try {
    await Linking.openURL(link);
  } catch (failure) {
    if ((failure as { code?: unknown } | undefined)?.code === 'EUNSPECIFIED') return;
    const message = `Internal link error, could not open ${link}`;
    getLogger().error(new AppError(message, 'RenderHTMLError', failure));
  }
}
