import type { RefObject } from 'react';
import { CashierError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { isPlainRecord } from '#/core/utils/objects';
import { getInjectableJSPostMessage } from '#/platform/web-view/page-scripts';
import type { PageMessage } from '#/platform/web-view/types';

/** What the app and the operator's cashier pages say to each other, beside the pages' `ACTION_EVENT_TYPE`. */
export const MobileAppCashierEvents = {
  MAInitialize: 'MA_INITIALIZE',
  MAUpdateBalance: 'MA_UPDATE_BALANCE',
  MAUpdateTokens: 'MA_UPDATE_TOKENS',
  MADialogClose: 'MA_DIALOG_CLOSE',
} as const;

export const IntermediaryCashierEvents = { DepositButtonUpdate: 'DEPOSIT_BUTTON_UPDATE' } as const;

export const CashierEvents = {
  ZCReady: 'ZC_READY',
  ZCDialogOpen: 'ZC_DIALOG_OPEN',
  ZCDialogClose: 'ZC_DIALOG_CLOSE',
  ZCError: 'ZC_ERROR',
} as const;

export const CashierButtonEvents = { BUTTON_DIMENSIONS_READY: 'BUTTON_DIMENSIONS_READY' } as const;

/** Tells the cashier page how a payment outside of it ended. */
export const TX_UPDATE = 'TX_UPDATE';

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

/** A message of the page that was loaded; nothing for what somebody else sent or nobody can read. */
export function readPageMessage(
  { data, origin }: PageMessage,
  pageOrigin: string,
  pageName: string,
): WebViewPostMessage | undefined {
  if (origin !== pageOrigin) return undefined;
  try {
    const message: unknown = JSON.parse(data);
    return isPlainRecord(message) ? (message as unknown as WebViewPostMessage) : undefined;
  } catch (error) {
    getLogger().error(new CashierError(`Failed to parse ${pageName} post message`, error));
    return undefined;
  }
}
