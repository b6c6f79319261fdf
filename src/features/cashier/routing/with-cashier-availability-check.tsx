import { type ComponentType, useEffect, useState } from 'react';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useCashierAvailability } from './use-cashier-availability';

/**
 * Keeps a quick deposit from a player who may not deposit, and is told so instead. A screen that was let in
 * stays, because a payment may be under way.
 */
export const withCashierAvailabilityCheck = <Props extends object>(Screen: ComponentType<Props>) =>
  function CheckedScreen(props: Props) {
    const { isKnown, isCashierDisabled, isDepositDisabled } = useCashierAvailability(5);
    const navigation = useNavigation();
    const isClosed = isCashierDisabled || isDepositDisabled;
    const [isAdmitted, setIsAdmitted] = useState(false);
    if (isKnown && !isClosed && !isAdmitted) setIsAdmitted(true);
    const isRefused = isKnown && isClosed && !isAdmitted;

    useEffect(() => {
      if (isRefused) navigation.replace({ screen: 'CashierUnavailableModal' });
    }, [isRefused]);
    return isRefused ? null : <Screen {...props} />;
  };
