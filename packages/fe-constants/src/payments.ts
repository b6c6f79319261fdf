import { BRITE_DEPOSIT_NOT_ALLOWED, BRITE_RG_LIMITS_EXCEEDED, RG_COOL_OFF } from './errors';
import { mirror, type ValueOf } from './table';

/** What the cashier is opened for. */
export const CASHIER_MODE = { DEPOSIT: 'deposit', WITHDRAWAL: 'withdrawal' } as const;
export type CashierMode = ValueOf<typeof CASHIER_MODE>;

/** The quick-deposit sheet and the full cashier. */
export const CASHIER_MECHANICS = mirror('SLIM_DEPOSIT', 'FULL_CASHIER');
export type CashierMechanics = keyof typeof CASHIER_MECHANICS;

/** What the cashier pages report. */
export const ACTION_EVENT_TYPE = mirror(
  'ERROR',
  'INITIALIZED',
  'CLOSE',
  'EMAIL_US',
  'CHAT_WITH_US',
  'SEE_ALL_BONUSES',
  'TRANSACTION_COMPLETED',
  'OPEN_FULL_CASHIER',
  'OPEN_QUICK_DEPOSIT_CASHIER',
  'VIEW_CHANGE',
);

/** Statuses of a pay-and-play transaction. */
export const BRITE_TXN_TYPES = mirror(
  'LOGIN',
  'RG_LIMITS_EXCEEDED',
  'CATEGORY_LIMITS_EXCEEDED',
  'NEGATIVE_CATEGORY_USER',
  'RG_COOL_OFF',
  'DEPOSIT',
  'LOGIN_WITHOUT_DEPOSIT',
  'INIT',
  'KYC_VERIFIED',
  'CASHIER_INIT_DEPOSIT_SUCCESS',
  'DEPOSIT_SUCCESS',
  'CASHIER_TRANSFER_SUCCESS',
  'CASHIER_INIT_DEPOSIT_FAILED',
  'DEPOSIT_FAILED',
  'CASHIER_TRANSFER_FAILED',
  'DEPOSIT_OPTION_MAX_DAILY_LIMIT_REACHED',
);
export type BriteTxnType = keyof typeof BRITE_TXN_TYPES;

export const BRITE_ERROR_CODE_TXN_MAP = {
  RG_LIMITS_EXCEEDED: BRITE_RG_LIMITS_EXCEEDED,
  RG_COOL_OFF,
  CASHIER_INIT_DEPOSIT_FAILED: BRITE_DEPOSIT_NOT_ALLOWED,
} as const satisfies Partial<Record<BriteTxnType, number>>;

/** States of the Brite page. Aborted has no number of its own; the first name of a number is the one shown. */
export const BRITE_IFRAME_STATE = {
  STATE_CREATED: 0,
  STATE_AUTHENTICATION_STARTED: 1,
  STATE_AUTHENTICATION_COMPLETED: 2,
  STATE_BANK_ACCOUNT_SELECTION_STARTED: 3,
  STATE_BANK_ACCOUNT_SELECTION_COMPLETED: 4,
  STATE_DEPOSIT_STARTED: 5,
  STATE_RECIPIENT_APPROVAL_STARTED: 6,
  STATE_RECIPIENT_APPROVAL_COMPLETED: 7,
  STATE_TRANSACTION_APPROVAL_STARTED: 8,
  STATE_TRANSACTION_APPROVAL_COMPLETED: 9,
  STATE_CANCELLED: 10,
  STATE_ABORTED: 10,
  STATE_FAILED: 11,
  STATE_COMPLETED: 12,
} as const;

export const BRITE_POST_MESSAGE = { LOAD: 'load', STATE: 'state', CLOSE: 'close' } as const;

export const BRITE_REGISTRATION_STEPS = {
  INIT_AUTH: 'initAuth',
  BRITE_FRAME: 'brite',
  COMPLETE_PROFILE: 'completeProfile',
  LOGIN_WITHOUT_DEPOSIT: 'loginWithoutDeposit',
} as const;
export type BriteRegistrationStep = ValueOf<typeof BRITE_REGISTRATION_STEPS>;

export const BriteTransactionStatus = mirror('FAILURE', 'SUCCESS');

/** The back office's name of the pay-and-play payment option. */
export const BRITE_PAYMENT_METHOD_KEY = 'BRITEPLAY';
export const BRITE_TYPE_OF_PAYMENT_INSTRUMENT = 'noncc';
