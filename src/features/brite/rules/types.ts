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
export type BriteSession = PayAndPlayAnswer;

/** Why the player is at the bank; the last two are deposits of somebody who is logged in. */
export type BriteFlow = 'login' | 'loginWithDeposit' | 'deposit' | 'quickDeposit';
