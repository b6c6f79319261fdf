import type { PayAndPlayAnswer, PnpTransaction } from '#/api/back-office/cashier';
import type { EventTransactionStatus } from '#/constants/tracking';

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
export type BriteSession = PayAndPlayAnswer;

/** One whose bank page has come to an end. */
export interface EndedBriteSession extends BriteSession {
  transactionDetails: BriteTransactionDetails;
}

/** What is left to do after a payment that must not begin anew. */
export interface UnfinishedLogin {
  logIn: () => void;
  /** What has become of the money. */
  deposit: EventTransactionStatus;
}

/** Puts the error page of a code in the place of the bank's. Its second try begins anew, or finishes the login. */
export type BriteErrorHandler = (errorCode?: number | string, unfinished?: UnfinishedLogin) => void;

/**
 * Ends the flow once the bank's page has: logs the player in or shows the receipt. It runs after the screen that began
 * the payment has gone.
 */
export type BriteStateHandler = (
  session: EndedBriteSession,
  onError: BriteErrorHandler,
) => void | Promise<void>;

/** Why the player is at the bank; the last two are deposits of somebody who is logged in. */
export type BriteFlow = 'login' | 'loginWithDeposit' | 'deposit' | 'quickDeposit';

export interface BriteModalParams {
  flow: BriteFlow;
  session: BriteSession;
  /** What a second try is started with; empty for a login without deposit. */
  retryParams?: { amount?: number; bonusCode?: string };
}
