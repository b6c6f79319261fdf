import type { LowBalanceNotificationConfig, LowBalanceThresholds } from '#/core/static-config/types';
import { calculatePercentage, roundValueToClosest } from '#/core/utils/numbers';

interface Deposit {
  /** In cents. */
  transactionAmount: number;
}

/** Currency units; nothing while the player has no average to go by. */
export function getAverageDeposit(
  deposits: readonly Deposit[],
  targets: LowBalanceNotificationConfig['depositTargets'],
): number | undefined {
  const { depositSize = 0, showLessDeposits, showMoreDeposits } = targets ?? {};
  const count = deposits.length < depositSize ? showLessDeposits : showMoreDeposits;
  const counted = deposits.slice(0, count);
  if (!counted.length) return undefined;
  return counted.reduce((sum, { transactionAmount }) => sum + transactionAmount / 100, 0) / counted.length;
}

/** The balance at which the player is reminded, in currency units. */
export function getThreshold(average: number, { promptOnAmount, promptOnPercentage }: LowBalanceThresholds) {
  const band = Object.values(promptOnAmount ?? {}).find(
    ({ averageDepositMin = 0, averageDepositMax = 0 }) => {
      const [low, high] = [averageDepositMin, averageDepositMax].sort((one, other) => one - other);
      return average >= Number(low) && average < Number(high);
    },
  );
  if (band) return band.promptOn;

  const {
    promptOnPercentage: percentage = 0,
    roundUpTo,
    averageDepositTarget = 0,
  } = promptOnPercentage ?? {};
  const share = calculatePercentage(percentage, average);
  if (share > averageDepositTarget) return share;
  return roundUpTo ? roundValueToClosest(share, roundUpTo) : 0;
}
