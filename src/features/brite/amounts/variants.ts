import type { ValueOf } from '#/constants/table';

/** Where a player chooses the amount of a payment by bank. */
export const BriteAmountSelectorEnum = {
  /** In the cashier, which has a button of its own. */
  Default: 'default',
  PostLogin: 'post_login',
  PostDepositlessLogin: 'post_depositless_login',
  LoggedOut: 'logged_out',
  QuickDeposit: 'quick_deposit',
} as const;
export type BriteAmountSelectorVariant = ValueOf<typeof BriteAmountSelectorEnum>;

export const BriteAmountSelectorSkeletonEnum = {
  Default: 'default',
  Wallet: 'wallet',
  QuickDeposit: 'quick_deposit',
} as const;
export type BriteAmountSelectorSkeletonVariant = ValueOf<typeof BriteAmountSelectorSkeletonEnum>;
