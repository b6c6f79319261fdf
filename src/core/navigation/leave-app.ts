import { Linking } from 'react-native';
import { service } from '#/core/services';
import { openBrowser } from '#/platform/browser';

/** Opens an address outside the app. The phone would hand a page of the website straight back to it. */
export const leaveApp = (address: string): Promise<unknown> =>
  /^http/i.test(address) && service('links')?.internalLinkCheck(address)
    ? openBrowser(address)
    : Linking.openURL(address);
