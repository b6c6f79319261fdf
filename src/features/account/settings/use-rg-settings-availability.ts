import type { DepositLimits } from '#/api/back-office/limit-records';
import { useDepositLimits, useGameplayLimits, useLossLimits, useWagerLimits } from '#/api/player/use-limits';
import { useResponsibleGamblingConfig } from '#/api/player/use-responsible-gambling-config';
import { KAHNAWAKE } from '#/constants/legislations';
import { selectUserBOJurisdiction } from '#/core/player/selectors';
import { useAppSelector } from '#/core/store/hooks';

/** A market that offers no limits may still show a player those that they have. */
export function useRgSettingsAvailability() {
  const { areSettingsEnabled, areExistingLimitsAvailable, isLoading } = useResponsibleGamblingConfig();
  const limits = useHasActiveLimit({ skip: isLoading || areSettingsEnabled || !areExistingLimitsAvailable });
  return {
    areRgSettingsAvailable: areSettingsEnabled || limits.hasActiveLimit,
    isLoading: isLoading || limits.isLoading,
  };
}

function useHasActiveLimit(options: { skip: boolean }) {
  const jurisdiction = useAppSelector(selectUserBOJurisdiction)?.toLowerCase();
  const deposit = useDepositLimits(options);
  const others = [useLossLimits(options), useWagerLimits(options), useGameplayLimits(options)];
  return {
    hasActiveLimit:
      hasDepositLimit(deposit.currentData, jurisdiction === KAHNAWAKE) ||
      others.some(({ currentData }) => currentData?.limits?.length),
    isLoading: [deposit, ...others].some((limits) => limits.isLoading),
  };
}

/** Zero mostly stands for no limit. */
function hasDepositLimit(limits: DepositLimits = {}, isZeroALimit: boolean): boolean {
  const { dailyLimit, weeklyLimit, monthlyLimit, annualLimit, lifetimeLimit } = limits;
  return [dailyLimit, weeklyLimit, monthlyLimit, annualLimit, lifetimeLimit].some(
    (limit) => limit || (limit === 0 && isZeroALimit),
  );
}
