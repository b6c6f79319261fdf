import { useEffect } from 'react';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { Routes, ScreenProps } from '#/core/navigation/routes';
import { useCashierAvailability } from '#/features/cashier/entry';
import { WaitingScreen } from '#/ui/loader/WaitingScreen';

type Props = ScreenProps<Routes['BritePostLoginProtectedModal']>;

/** Leads to the offer of a deposit, or nowhere for a player whose cashier is closed. */
export function BritePostLoginProtectedScreen({ route: { params } }: Props) {
  const { isKnown, isCashierDisabled } = useCashierAvailability(60);

  useEffect(() => {
    if (!isKnown) return;
    if (isCashierDisabled) RootNavigation.goBack();
    else RootNavigation.replace({ screen: 'BritePostLoginModal', params });
  }, [isKnown]);

  return <WaitingScreen />;
}
