import { useState } from 'react';
import { useResponsibleGamblingConfig } from '#/api/player/use-responsible-gambling-config';
import type { LimitPeriod, LimitType } from '#/constants/limits';
import { useNavigation } from '#/core/navigation/use-navigation';
import { getCurrentLimit, needsConfirmation } from '../model/limit-amounts';
import { useGetLimitsByType } from '../model/use-limits';
import { useSetLimitHandler } from './use-set-limit-handler';

/** The entry of a new amount for a limit, and where it goes from there. */
export function useLimitEntry(type: LimitType, period: LimitPeriod) {
  const { navigate } = useNavigation();
  const { currentData } = useGetLimitsByType(type);
  const { isZeroAllowed = false, periods } = useResponsibleGamblingConfig().settings?.[type] ?? {};
  const [amount, setAmount] = useState('');
  const [error, setError] = useState<string>();
  const { setLimitHandler, isLoading } = useSetLimitHandler(type, period, amount);

  return {
    entry: {
      type,
      period,
      amount,
      error,
      allowZero: isZeroAllowed,
      presets: periods?.[period]?.options?.filter(Number.isInteger) ?? [],
      onChange: (entered: string, fault?: string) => {
        setAmount(entered);
        setError(fault);
      },
    },
    isReady: Boolean(amount) && !error,
    isLoading,
    /** To the confirmation, or straight to the back office. */
    submit: () => {
      if (needsConfirmation(type, period, amount, getCurrentLimit(type, period, currentData))) {
        const params = { type, period, amount };
        navigate('AccountStack', { screen: 'GamblingLimitConfirmationModal', params });
      } else {
        setLimitHandler();
      }
    },
  };
}

export type LimitEntry = ReturnType<typeof useLimitEntry>['entry'];
