import type { UserBalance } from '#/core/requests/records';
import { handleNumericValue } from '#/core/utils/numbers';

/** The back office keeps the player's money in pockets, all in cents. */
export const parsePocketBalance = (cents: number) => cents / 100;

const sum = (pockets: number[], convert: boolean) =>
  pockets
    .map(handleNumericValue)
    .reduce((total, pocket) => total + (convert ? parsePocketBalance(pocket) : pocket), 0);

export const getRealBalance = (cash: number, crp: number, wrp: number, drp: number, convert = true) =>
  sum([cash, crp, wrp, drp], convert);

export const getTotalBonus = (crp: number, wrp: number, drp: number, convert = true) =>
  sum([crp, wrp, drp], convert);

export const getRealBonus = (crp: number, wrp: number, convert = true) => sum([crp, wrp], convert);

/** Currency units and currency code; neither while the balance is unknown. An answer without the cash does not tell it. */
export type AmountPair = [amount: number | undefined, currency: string | undefined];

export const toAmountPair = (
  balance: UserBalance | undefined,
  count: (balance: UserBalance & { realCashBalance: number }) => number,
): AmountPair => {
  const { realCashBalance } = balance ?? {};
  if (!balance || realCashBalance === undefined) return [undefined, undefined];
  return [count({ ...balance, realCashBalance }), balance.ecrCurrency];
};
