import { toScript } from '#/platform/web-view/page-scripts';

/**
 * How the pages of the identity service speak with the app: they post what they have under a key, and wait until the
 * app calls one of the two functions that they keep for that key.
 */
export const REGILY_UPDATE_CALLBACK = 'regilyUpdateCallback';
export const REGILY_DONE_CALLBACK = 'regilyDoneCallback';
export const REGILY_EVENT_CALLBACK = 'regilyEventCallback';

export type ReplyKey = number | string;

/** A key stands in a script as it is, so nothing but a number or a plain quoted name will do. */
export const isReplyKey = (key: unknown): key is ReplyKey =>
  Number.isFinite(key) || (typeof key === 'string' && /^(\d+|"[\w-]+"|'[\w-]+')$/.test(key));

export const getInjectableJSResolveCallback = (key: ReplyKey) => `window.setRegilySuccess[${key}]();true;`;

export const getInjectableJSRejectCallback = (key: ReplyKey, error: object) =>
  `window.setRegilyError[${key}](${toScript(error)});true;`;

/** Tells the page that checks documents what is known already: it reads the data set of its root element. */
export function getInjectableJSRegilyInitialData(values: Record<string, string | undefined>): string {
  const assignments = Object.entries(values).map(
    ([name, value = '']) => `[${toScript(name)}] = ${toScript(value)}`,
  );
  return ['.regilyVariant = "verify"', ...assignments]
    .map((assignment) => `document.documentElement.dataset${assignment};`)
    .join('')
    .concat(';true;');
}
