import { type ComponentType, useEffect, useState } from 'react';
import { openPaymentsSignal } from '#/core/navigation/open-payments';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useSignalValue } from '#/core/signals';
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
    // Whoever has gone on to a provider's page while the answer was awaited may be paying there.
    const isPaying = useSignalValue(openPaymentsSignal).length > 1;
    if (isKnown && (!isClosed || isPaying) && !isAdmitted) setIsAdmitted(true);
    const isRefused = isKnown && isClosed && !isAdmitted;

    useEffect(() => {
      if (isRefused) navigation.replace({ screen: 'CashierUnavailableModal' });
    }, [isRefused]);
    return isRefused ? null : <Screen {...props} />;
  };
