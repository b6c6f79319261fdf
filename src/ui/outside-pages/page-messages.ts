import type { RefObject } from 'react';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { isPlainRecord } from '#/core/utils/objects';
import { getInjectableJSPostMessage } from '#/platform/web-view/page-scripts';
import type { PageMessage } from '#/platform/web-view/types';

/** What most pages post; some name their fields otherwise. */
export interface WebViewPostMessage {
  eventType: string;
  payload?: unknown;
}

/** A page on screen, and the only origin that it may be spoken to at. */
export interface OpenPage {
  origin: string;
  injectJavaScript(script: string): void;
}

export type PageRef = RefObject<OpenPage | null>;

/** Does nothing while the page is not on screen. */
export function sendPostMessageToExternalWebView(page: PageRef, eventType: string, payload?: unknown): void {
  const { current } = page;
  current?.injectJavaScript(getInjectableJSPostMessage(eventType, payload, current.origin));
}

/** How the log tells of a message that nobody can read. */
export type ParseError = (cause: unknown) => AppError;

const parseError: ParseError = (cause) => new AppError('Failed to parse a post message', undefined, cause);

/** A message of the page that was loaded; nothing for what somebody else sent or nobody can read. */
export function readPageMessage<Message = WebViewPostMessage>(
  { data, origin }: PageMessage,
  pageOrigin: string,
  describe: ParseError = parseError,
): Message | undefined {
  if (origin !== pageOrigin) return undefined;
  try {
    const message: unknown = JSON.parse(data);
    return isPlainRecord(message) ? (message as Message) : undefined;
  } catch (error) {
    getLogger().error(describe(error));
    return undefined;
  }
}
