import { useEffect, useEffectEvent } from 'react';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { Routes, ScreenProps } from '#/core/navigation/routes';
import { useCashierAvailability } from '#/features/cashier/entry';
import { WaitingScreen } from '#/ui/loader/WaitingScreen';

type Props = ScreenProps<Routes['BritePostLoginProtectedModal']>;

/** Leads to the offer of a deposit, or nowhere for a player whose cashier is closed. */
export function BritePostLoginProtectedScreen({ route: { params } }: Props) {
  const { isKnown, isCashierDisabled } = useCashierAvailability(60);

  const leadOn = useEffectEvent(() => {
    if (isCashierDisabled) RootNavigation.goBack();
    else RootNavigation.replace({ screen: 'BritePostLoginModal', params });
  });
  useEffect(() => {
    if (isKnown) leadOn();
  }, [isKnown]);

  return <WaitingScreen />;
}
