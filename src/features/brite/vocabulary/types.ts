import type { PayAndPlayAnswer, PnpTransaction } from '#/api/back-office/cashier';

/** What the bank told about the player, and whether that made an account. */
export interface BriteUserDetails {
  /** "SUCCESS" when this transaction registered the player. */
  registrationStatus?: string;
  [detail: string]: unknown;
}

export interface BriteTransactionDetails extends Omit<PnpTransaction, 'attributes'> {
  attributes: BriteUserDetails;
}

/** A payment or a login through the bank, from its start to its end. */
export interface BriteSession extends PayAndPlayAnswer {
  /** Once the bank's page has come to an end. */
  transactionDetails?: BriteTransactionDetails;
}

/**
 * Ends the flow once the bank's page has: logs the player in or shows the receipt. `onError` puts the error page of a
 * code in the place of the bank's. It runs after the screen that began the payment has gone.
 */
export type BriteStateHandler = (
  session: BriteSession,
  onError: (errorCode?: number | string) => void,
) => void | Promise<void>;

export interface BriteModalParams {
  session: BriteSession;
  /** What a second try is started with; empty for a login without deposit. */
  retryParams?: { amount?: number; bonusCode?: string };
  onStateChange: BriteStateHandler;
  /** By default "deposit"; decides what the error page says. */
  sessionType?: 'deposit' | 'login';
}
