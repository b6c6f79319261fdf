import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import type { ActiveLimit } from '../model/active-limits';

/** How much of a limit is used up, in whole percent. */
export function calculateWageringProgress(amount: number, amountLeft: number): number {
  const share = (amount - amountLeft) / amount;
  if (Number.isNaN(share) || amount <= 0) {
    const text = 'Invalid amount or amountLeft on calculateWageringProgress';
    getLogger().error(new AppError(text, 'calculateWageringProgressError', { amount, amountLeft }));
    return 0;
  }
  return Math.round(Math.min(1, Math.max(0, share)) * 100);
}

/** A limit of 0 leaves nothing from the start. */
export const getProgress = ({ amount, amountLeft }: ActiveLimit): number =>
  amount === 0 ? 100 : calculateWageringProgress(amount, amountLeft ?? amount);
