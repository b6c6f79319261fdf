import type {
  EventTransactionCashier,
  EventTransactionMethod,
  EventTransactionStatus,
} from '#/constants/tracking';

/** What the app hands over for each kind of event. Secret-looking fields are replaced on the way out. */
export type Meta = Record<string, unknown>;

export interface TransactionEventParams {
  txType: EventTransactionMethod;
  cashier: EventTransactionCashier;
  amount: string | number;
  currency: string;
  isFtd?: boolean;
  txId: string | number;
  txStatus: EventTransactionStatus;
  bonusCode?: string;
  isQuickDeposit?: boolean;
  /** `origStatus`: the cashier's own status where `txStatus` is "Unknown". */
  meta?: { origStatus?: string; initTransaction?: boolean };
}

export type SiteEventParams = Meta & { meta?: Meta };

export interface UiModalEventParams {
  eventAction: 'Open' | 'Close';
  meta?: Meta;
}

export type UiInteractionEventParams = Meta & { data?: Meta; meta?: Meta; interactionData?: Meta };

export interface ErrorEventParams {
  errorData: Meta & { errorCode?: number | string; errorMessage?: string };
  meta?: Meta;
}

export interface ViewChangeEventParams {
  viewName: string;
  prevViewName: string;
}
