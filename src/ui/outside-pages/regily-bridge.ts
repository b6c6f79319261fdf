import { toScript } from '#/platform/web-view/page-scripts';

/**
 * How the pages of the identity service speak with the app: they post what they have under a key, and wait until the
 * app calls one of the two functions that they keep for that key.
 */
export const REGILY_UPDATE_CALLBACK = 'regilyUpdateCallback';
export const REGILY_DONE_CALLBACK = 'regilyDoneCallback';
export const REGILY_EVENT_CALLBACK = 'regilyEventCallback';

/** A key stands in a script as it is, so nothing but a number will do. */
export const isReplyKey = (key: unknown): key is number => Number.isFinite(key);

export const getInjectableJSResolveCallback = (key: number) => `window.setRegilySuccess[${key}]();true;`;

export const getInjectableJSRejectCallback = (key: number, error: object) =>
  `window.setRegilyError[${key}](${toScript(error)});true;`;
