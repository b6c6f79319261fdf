import type { PnpTransaction } from '../../src/api/back-office/cashier';
import { addDepositBonus } from '../platform-layer/rewards';
import type { Player } from '../world/players';
import type { World } from '../world/world';
import { type OpenHandler, Refusal, textOf } from './answers';
import { type BankCustomer, joinByBank } from './bank-customers';
import { deposit } from './funds';
import { amountLeft } from './limit-keeping';

const MIN = 10;
const MAX = 5000;

/** A payment or a login through the player's bank, from its start in the app to its end on the bank's page. */
export interface BankTransaction extends PnpTransaction {
  txnId: string;
  signature: string;
  amount: number;
  currency: string;
  /** What the player reads. */
  locale: string;
  /** How far the transaction is, as the operator's page tells the app. */
  pageState: number;
  /** Whoever was logged in when it began. */
  payer?: Player;
}

/** What the customer answers at the bank, and the milliseconds that each step after it takes. */
export const BANK_ANSWERS = {
  pay: { label: 'Confirm', pace: 100 },
  slow: { label: 'Confirm, but take your time', pace: 3000 },
  decline: { label: 'Have it declined' },
  cancel: { label: 'Cancel' },
  silence: { label: 'Wait for an answer that never comes' },
} as const;
export type BankAnswer = keyof typeof BANK_ANSWERS;

/** How the customer answers, by name; the first one without it. */
export interface BankHabit {
  answer: BankAnswer;
  customer?: string;
}

export function findBankTransaction(world: World, txnId: unknown): BankTransaction {
  const transaction = world.bankTransactions.get(textOf(txnId));
  if (!transaction) throw new Refusal(100164, 'INVALID_REQUEST');
  return transaction;
}

/** Goes through what the back office does once the bank has heard its customer. */
export function answerBank(
  world: World,
  transaction: BankTransaction,
  answer: BankAnswer,
  customer?: BankCustomer,
): void {
  if (transaction.txnStatus !== 'INIT' || answer === 'silence') return;
  if (answer === 'cancel') {
    transaction.pageState = 10;
  } else if (answer === 'decline') {
    Object.assign(transaction, { txnStatus: 'DEPOSIT_FAILED', errorId: 100465, pageState: 11 });
  } else {
    const steps = transaction.amount
      ? pay(world, transaction, customer)
      : identify(world, transaction, customer);
    follow(world, steps, BANK_ANSWERS[answer].pace);
  }
}

function follow(world: World, steps: Iterator<void>, pace: number): void {
  if (!steps.next().done) world.later(pace, () => follow(world, steps, pace));
}

const findPlayer = ({ players }: World, { payer }: BankTransaction, customer: BankCustomer | undefined) =>
  payer ??
  players.find(
    ({ firstName, lastName, dob }) =>
      firstName === customer?.firstName && lastName === customer.lastName && dob === customer.dob,
  );

function* identify(world: World, transaction: BankTransaction, customer: BankCustomer | undefined) {
  Object.assign(transaction, { txnStatus: 'KYC_VERIFIED', pageState: 2 });
  yield;
  const player = findPlayer(world, transaction, customer);
  if (player) name(transaction, player);
  else transaction.errorId = 40002;
  Object.assign(transaction, { txnStatus: 'LOGIN_WITHOUT_DEPOSIT', pageState: 12 });
}

/** Whoever pays without an account gets one. */
function* pay(world: World, transaction: BankTransaction, customer: BankCustomer | undefined) {
  Object.assign(transaction, { txnStatus: 'KYC_VERIFIED', pageState: 2 });
  yield;
  const known = findPlayer(world, transaction, customer);
  const player = known ?? (customer && joinByBank(world, customer, transaction.locale));
  if (!player) throw new Error('The bank does not know who pays');
  name(transaction, player, !known);
  if (player.pausedUntil > Date.now()) {
    Object.assign(transaction, { txnStatus: 'RG_COOL_OFF', errorId: 100173, pageState: 11 });
    return;
  }
  if (transaction.amount > amountLeft(player, 'DEPOSIT')) {
    Object.assign(transaction, { txnStatus: 'RG_LIMITS_EXCEEDED', errorId: 100238, pageState: 12 });
    return;
  }
  Object.assign(transaction, { txnStatus: 'CASHIER_INIT_DEPOSIT_SUCCESS', pageState: 9 });
  yield;
  // The bank's part is done; the money still has to reach the casino.
  Object.assign(transaction, { txnStatus: 'DEPOSIT_SUCCESS', pageState: 12 });
  yield;
  deposit(world, player, Math.round(transaction.amount * 100));
  addDepositBonus(world, player, transaction.amount, transaction.bonusCode);
  transaction.txnStatus = 'CASHIER_TRANSFER_SUCCESS';
}

function name(transaction: BankTransaction, player: Player, isNew = false): void {
  const { firstName, lastName, dob } = player;
  transaction.emailId = player.email;
  transaction.externalEcrId = player.id;
  transaction.attributes = JSON.stringify({
    firstName,
    lastName,
    dob,
    ...(isNew && { registrationStatus: 'SUCCESS' }),
  });
}

export const bankHandlers: Record<string, OpenHandler> = {
  'cashier/britePayAndPlayInit': ({ amount, currency, language, bonusCode }, world, payer) => {
    const units = Number(amount);
    if (units && !(units >= MIN && units <= MAX)) throw new Refusal(100255, 'AMOUNT_OUT_OF_LIMIT_RANGE');
    const txnId = world.nextId();
    const signature = `signature-${txnId}`;
    world.bankTransactions.set(txnId, {
      txnId,
      signature,
      txnStatus: 'INIT',
      pageState: 0,
      payer,
      amount: units,
      currency: textOf(currency),
      locale: textOf(language),
      bonusCode: textOf(bonusCode) || undefined,
      attributes: '{}',
    });
    return { txnId, signature };
  },
  'ecr/ups/getPayNPlayUserFromTransaction': ({ txnId }, world) => {
    const { signature, pageState, payer, locale, ...transaction } = findBankTransaction(world, txnId);
    return transaction;
  },
  'cashier/getMinMaxTxnLimit': ({ currency }) => ({
    minMaxTxnLimitsData: [{ currency, minTxnLimit: MIN, maxTxnLimit: MAX }],
  }),
};
