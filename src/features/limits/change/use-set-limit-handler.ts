import { StackActions } from '@react-navigation/native';
import type { LimitPeriod, LimitType } from '#/constants/limits';
import { usePress } from '#/core/hooks/use-press';
import { useNavigation } from '#/core/navigation/use-navigation';
import { setLimits } from '../model/set-limits';

/** Sets the limit and leads back to the list; after a refusal the screen stays with what was entered. */
export function useSetLimitHandler(type: LimitType, period: LimitPeriod, amount: string) {
  const navigation = useNavigation();
  const [setLimitHandler, isLoading] = usePress(async () => {
    const isTaken = await setLimits({ [type]: { [period]: amount } });
    // Whoever has gone elsewhere meanwhile stays there.
    if (isTaken && navigation.isFocused()) {
      navigation.dispatch(StackActions.popTo('GamblingLimitsInitialModal'));
    }
  });
  return { setLimitHandler, isLoading };
}
