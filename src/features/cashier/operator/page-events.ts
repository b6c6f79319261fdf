import type { CashierTransactionCompletedPayload } from '#/core/events/handlers/cashier-transaction';
import { record, type Served, text } from '#/core/served/shapes';
import type {
  dispatchTrackingOstrixCashierFallbackMethod,
  dispatchTrackingOstrixCashierOpenActiveBonuses,
  dispatchTrackingOstrixCashierViewChange,
  dispatchTrackingUiModalOstrixCashierContactUs,
} from '#/tracking/dispatchers/ostrix-cashier';

/** What the app reads of the cashier page's reports; the page may leave out any of it. */
export interface CashierPageEvents {
  ERROR: { error?: { status?: number; type?: number } };
  INITIALIZED: { isFtd?: boolean; sourceView?: string };
  CLOSE: { payload?: { changeBonus?: boolean } };
  EMAIL_US: Parameters<typeof dispatchTrackingUiModalOstrixCashierContactUs>[0];
  CHAT_WITH_US: CashierPageEvents['EMAIL_US'];
  SEE_ALL_BONUSES: Parameters<typeof dispatchTrackingOstrixCashierOpenActiveBonuses>[0];
  TRANSACTION_COMPLETED: CashierTransactionCompletedPayload;
  OPEN_FULL_CASHIER: Parameters<typeof dispatchTrackingOstrixCashierFallbackMethod>[0];
  VIEW_CHANGE: Parameters<typeof dispatchTrackingOstrixCashierViewChange>[0];
  ZC_READY: object;
  ZC_DIALOG_CLOSE: object;
}

/** A payment that goes on outside the cashier page: at an address, or by the form `formName` of a ready-made page. */
export const outsidePayment = record({ html: text, formName: text, url: text, txId: text, dialogId: text });
export type OutsidePayment = Served<typeof outsidePayment>;

/** Every event may say how things stand at that moment. */
export interface PageSituation {
  payload?: { isFtd?: boolean; isPendingTx?: boolean };
}

/** What to fall back on, unless it is nothing in one of the page's ways to say so. */
export const getFallbackMethod = (value: unknown): object | undefined =>
  typeof value === 'object' && value !== null && Object.keys(value).length > 0 ? value : undefined;

/** What support should know of the payment that a player asks about; nothing when they ask about something else. */
export function describeRefusal({ payload }: CashierPageEvents['CHAT_WITH_US']): string | undefined {
  const { txState, pspStatusCode, txRefId } = payload?.meta ?? {};
  const known = [txState, pspStatusCode, txRefId].filter((part) => part !== undefined && part !== '');
  return known.length ? known.join(', ') : undefined;
}
