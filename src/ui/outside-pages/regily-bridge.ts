import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { toScript } from '#/platform/web-view/page-scripts';
import type { PageRef } from './page-messages';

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

/** What a page tells. Each of its questions brings a key, under which it waits for the answer. */
export type RegilyMessage<Result> =
  | {
      eventType: typeof REGILY_UPDATE_CALLBACK;
      key: ReplyKey;
      dataDiff?: { credentials?: { email?: string } };
    }
  | { eventType: typeof REGILY_DONE_CALLBACK; key: ReplyKey; data: Result }
  | { eventType: typeof REGILY_EVENT_CALLBACK; event?: RegilyEvent };

interface RegilyEvent {
  action?: string;
  flowStatus?: { complete?: boolean };
}

interface Listener<Result> {
  onUpdate(email: string | undefined, key: ReplyKey): void;
  onDone(result: Result, key: ReplyKey): void;
  onEvent(event: RegilyEvent): void;
}

export function hearPage<Result>(
  message: RegilyMessage<Result>,
  { onUpdate, onDone, onEvent }: Listener<Result>,
): void {
  const { eventType } = message;
  if (eventType === REGILY_EVENT_CALLBACK) onEvent(message.event ?? {});
  if (eventType !== REGILY_UPDATE_CALLBACK && eventType !== REGILY_DONE_CALLBACK) return;

  if (!isReplyKey(message.key)) {
    getLogger().error(new AppError('A message without a usable key was dropped', 'RegilyError'));
  } else if (eventType === REGILY_DONE_CALLBACK) {
    onDone(message.data, message.key);
  } else {
    onUpdate(message.dataDiff?.credentials?.email, message.key);
  }
}

/** Ends the page's wait under the key, with an error or without. */
export const answerPage = ({ current: page }: PageRef, key: ReplyKey, error?: object) =>
  page?.injectJavaScript(
    error ? getInjectableJSRejectCallback(key, error) : getInjectableJSResolveCallback(key),
  );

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
