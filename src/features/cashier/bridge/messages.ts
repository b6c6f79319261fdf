import { CashierError } from '#/core/errors/app-error';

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

/** How the log tells of a cashier page's message that nobody can read. */
export const cashierParseError = (pageName: string) => (cause: unknown) =>
  new CashierError(`Failed to parse ${pageName} post message`, cause);
