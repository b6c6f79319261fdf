/*
 * Shows a waiting screen until the cashier's availability is known, then goes back if the cashier
 * is disabled, or else replaces itself with BritePostLoginModal, passing its params on unchanged.
 */
import { useEffect, useEffectEvent } from 'react';
import type { Routes, ScreenProps } from '#/core/navigation/routes';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useCashierAvailability } from '#/features/cashier/entry';
import { WaitingScreen } from '#/ui/loader/WaitingScreen';

type Props = ScreenProps<Routes['BritePostLoginProtectedModal']>;

/** Leads to the offer of a deposit, or nowhere for a player whose cashier is closed. */
export function BritePostLoginProtectedScreen({ route: { params } }: Props) {
  const { isKnown, isCashierDisabled } = useCashierAvailability(60);

  const { goBack, replace } = useNavigation();
  // As an effect event it reads the latest values, so isKnown alone triggers the effect.
  const leadOn = useEffectEvent(() => {
    if (isCashierDisabled) goBack();
    else replace({ screen: 'BritePostLoginModal', params });
  });
  useEffect(() => {
    if (isKnown) leadOn();
  }, [isKnown]);

  return <WaitingScreen />;
}
