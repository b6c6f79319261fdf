import { BRITE_IFRAME_STATE, type BriteTxnType } from '#/constants/payments';
import type { EventTransactionStatus } from '#/constants/tracking';
import { PNP_PLAYER_NOT_REGISTERED } from './constants';
import type { BriteFlow, BriteSession, BriteTransactionDetails } from './types';

/**
 * How a transaction through the bank ended. Whoever shows, follows or reports an outcome asks here, so that no two
 * places tell the player different things about one payment.
 */
type Status = BriteTxnType | undefined;

const among =
  (...statuses: BriteTxnType[]) =>
  (status: Status) =>
    status !== undefined && statuses.includes(status);

/** The bank has not asked for the money yet, or the back office has not heard of it. */
export const hasNotBegunToPay = among('INIT', 'KYC_VERIFIED');
const isUnderWay = among('INIT', 'KYC_VERIFIED', 'CASHIER_INIT_DEPOSIT_SUCCESS');
const isPaid = among('DEPOSIT_SUCCESS', 'CASHIER_TRANSFER_SUCCESS');
const isOver = among(
  'CASHIER_TRANSFER_SUCCESS',
  'LOGIN_WITHOUT_DEPOSIT',
  'DEPOSIT_OPTION_MAX_DAILY_LIMIT_REACHED',
);
const isFailed = among('DEPOSIT_FAILED', 'CASHIER_TRANSFER_FAILED');
const isRefused = among('CASHIER_INIT_DEPOSIT_FAILED', 'DEPOSIT_OPTION_MAX_DAILY_LIMIT_REACHED');

/** Whether the transaction has come to its end; where players are registered by it, a paid deposit is still on its way. */
export const getTransactionCompletition = (status: Status, isAutoRegisterFlow?: boolean) =>
  isOver(status) || (status === 'DEPOSIT_SUCCESS' && !isAutoRegisterFlow);

/** The player may not pay, for reasons of responsible gambling. */
export const getNegativeCategoryUserStatusCheck = among(
  'RG_LIMITS_EXCEEDED',
  'CATEGORY_LIMITS_EXCEEDED',
  'NEGATIVE_CATEGORY_USER',
);

/** A refused deposit is no failure while logging in: the player gets in all the same. */
export const getTransactionFailure = (transaction: { transactionStatus: Status; isLogin: boolean }) =>
  isFailed(transaction.transactionStatus) ||
  (!transaction.isLogin && isRefused(transaction.transactionStatus));

type Deposit = Pick<BriteTransactionDetails, 'status' | 'txnStatus'>;

/**
 * As receipts and analytics tell it. Whoever hears too early that a deposit has failed pays a second time. The record's
 * own status only tells that the back office could answer; it counts where there is no other.
 */
export function getDepositOutcome(
  { status, txnStatus }: Deposit,
  isAutoRegisterFlow?: boolean,
): EventTransactionStatus {
  if (!status && !txnStatus) return 'Unknown';
  if (!txnStatus) return status === 'SUCCESS' ? 'Successful' : 'Failed';
  if (isUnderWay(txnStatus)) return 'Processing';
  if (!isPaid(txnStatus)) return 'Failed';
  return getTransactionCompletition(txnStatus, isAutoRegisterFlow) ? 'Successful' : 'Processing';
}

/** What the back office's record of a transaction means for whoever waits for it. */
export function readAnswer(
  flow: BriteFlow,
  { txnStatus, errorId }: BriteTransactionDetails,
  deposit: EventTransactionStatus | undefined,
): 'paid' | 'coming' | 'unpaid' | 'refused' {
  if (deposit === 'Successful') return 'paid';
  if (deposit === 'Processing') return 'coming';
  const isPlayer = flow === 'deposit' || flow === 'quickDeposit';
  if (isPlayer) return 'unpaid';
  const isUnknown = Number(errorId) === PNP_PLAYER_NOT_REGISTERED;
  const hasFailed =
    flow !== 'login' && getTransactionFailure({ transactionStatus: txnStatus, isLogin: true });
  return isUnknown || hasFailed ? 'refused' : 'unpaid';
}

/** The player has agreed to pay at the bank, which takes the money whatever the app does. */
export const hasAgreedToPay = among(
  'CASHIER_INIT_DEPOSIT_SUCCESS',
  'DEPOSIT_SUCCESS',
  'CASHIER_TRANSFER_SUCCESS',
);

/** The payment or login has begun, and the bank's page can open it. */
export const isSessionOpen = (session: BriteSession | undefined): boolean =>
  session?.status === 'SUCCESS' && Boolean(session.signature);

/** The name of a state of the bank's page. */
export const getBriteStateDescription = (state: number | undefined) =>
  Object.entries(BRITE_IFRAME_STATE).find(([, number]) => number === state)?.[0];
