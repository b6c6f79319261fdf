import { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import type { LimitPeriod, LimitType } from '#/constants/limits';
import { useNavigation } from '#/core/navigation/use-navigation';
import { setLimit } from '../model/set-limit';

/** Sets the limit and leads back to the list; after a refusal the screen stays with what was entered. */
export function useSetLimitHandler(type: LimitType, period: LimitPeriod, amount: string) {
  const navigation = useNavigation();
  const [isLoading, setIsLoading] = useState(false);
  const setLimitHandler = async () => {
    if (isLoading) return;
    setIsLoading(true);
    const isTaken = await setLimit(type, period, amount);
    setIsLoading(false);
    // Whoever has gone elsewhere meanwhile stays there.
    if (isTaken && navigation.isFocused()) {
      navigation.dispatch(StackActions.popTo('GamblingLimitsInitialModal'));
    }
  };
  return { setLimitHandler, isLoading };
}
