import { useState } from 'react';
import type { DepositLimits, PsLimitsResponse } from '#/api/back-office/limit-records';
import { type LimitType, LimitTypes } from '#/constants/limits';
import { findByPeriod } from '../model/active-limits';
import { useGetLimitsByType } from '../model/use-limits';

interface LimitValues {
  daily: string;
  weekly: string;
  monthly: string;
}

const SUGGESTED: LimitValues = { daily: '100000', weekly: '500000', monthly: '1000000' };

/** The amounts with which the deposit limits are filled in: those that hold, or suggested ones. */
export function useRgLimitValues() {
  const { currentData, isLoading } = useGetLimitsByType(LimitTypes.DEPOSIT);
  const { dailyLimit, weeklyLimit, monthlyLimit } = (currentData ?? {}) as DepositLimits;
  return {
    ...useEditedValues({
      daily: inWholeUnits(dailyLimit || null) ?? SUGGESTED.daily,
      weekly: inWholeUnits(weeklyLimit || null) ?? SUGGESTED.weekly,
      monthly: inWholeUnits(monthlyLimit || null) ?? SUGGESTED.monthly,
    }),
    isLoading,
  };
}

/** Limits are entered without cents. */
const inWholeUnits = (amount: number | null | undefined) =>
  amount == null ? undefined : String(Math.floor(amount));

/** As `useRgLimitValues`, for the other types, of which zero is a limit like any other. */
export function useUserLimitValues(type: LimitType) {
  const { currentData, isLoading } = useGetLimitsByType(type);
  const { limits } = (currentData ?? {}) as PsLimitsResponse;
  const prefilled = (period: keyof LimitValues) =>
    inWholeUnits(findByPeriod(limits, period)?.limitValue) ?? SUGGESTED[period];
  return {
    ...useEditedValues({
      daily: prefilled('daily'),
      weekly: prefilled('weekly'),
      monthly: prefilled('monthly'),
    }),
    isLoading,
  };
}

/** What the player types, until the limits themselves change. */
function useEditedValues(current: LimitValues) {
  const key = Object.values(current).join(' ');
  const [edited, setEdited] = useState({ key, values: current });
  return {
    limitValues: edited.key === key ? edited.values : current,
    setLimitValues: (next: LimitValues | ((values: LimitValues) => LimitValues)) =>
      setEdited((last) => {
        const values = last.key === key ? last.values : current;
        return { key, values: typeof next === 'function' ? next(values) : next };
      }),
  };
}
