import { DeviceEventEmitter } from 'react-native';

/** What the app opens in a new window stands for a page in the phone's browser. */
const isBrowser = () => window.top?.document.referrer === `${window.location.origin}/`;

/** The page's own address stands for a plain start; anything behind it is a link, which a reload does not follow again. */
export async function getStartLink(): Promise<string | null> {
  const { href, pathname, search } = window.location;
  if (pathname === '/' && !search) return null;
  window.history.replaceState(null, '', '/');
  return isBrowser() ? null : href;
}

/** The address is cleared as soon as it is read. */
export function markStartLinkUsed(): void {}

/** A page plays the phone, which hands a running app its links, by dispatching the event with an address as `detail`. */
window.addEventListener('phone-link', (event) =>
  DeviceEventEmitter.emit('url', { url: (event as CustomEvent<string>).detail }),
);
