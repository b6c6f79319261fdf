import { type ComponentType, useEffect, useState } from 'react';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useCashierAvailability } from './use-cashier-availability';

/**
 * Keeps a cashier screen from a player whose cashier is closed, who is told so instead. A screen that was let in
 * stays, because a payment may be under way.
 */
export const withCashierAvailabilityCheck = <Props extends object>(Screen: ComponentType<Props>) =>
  function CheckedScreen(props: Props) {
    const { isKnown, isCashierDisabled } = useCashierAvailability(5);
    const [isAdmitted, setIsAdmitted] = useState(false);
    if (isKnown && !isCashierDisabled && !isAdmitted) setIsAdmitted(true);
    const isRefused = isKnown && isCashierDisabled && !isAdmitted;

    useEffect(() => {
      if (isRefused) RootNavigation.replace({ screen: 'CashierUnavailableModal' });
    }, [isRefused]);
    return isRefused ? null : <Screen {...props} />;
  };
