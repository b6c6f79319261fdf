import { useEffect, useEffectEvent } from 'react';
import { useDepositBonuses } from '#/api/platform-layer/use-rewards';
import { isPaymentOpen } from '#/core/navigation/open-payments';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useIsBriteAuthFlow } from '#/core/remote-config/brite-auth-flow';
import { WaitingScreen } from '#/ui/loader/WaitingScreen';
import { returnToPayment } from '#/ui/outside-pages/use-guarded-leave';
import { type CashierRequest, chooseCashier } from './choose-cashier';
import { useCashierAvailability } from './use-cashier-availability';

/**
 * Gives way to the right cashier as soon as that is known, to the one that is open already if there is one.
 */
export function CashierRouterScreen({ route }: { route: { params?: CashierRequest } }) {
  const { isKnown, isCashierDisabled, isDepositDisabled } = useCashierAvailability(60);
  const bonuses = useDepositBonuses();
  const { isBriteAuthFlow } = useIsBriteAuthFlow();
  const target = chooseCashier(route.params ?? {}, {
    isAvailabilityKnown: isKnown,
    isCashierDisabled,
    isDepositDisabled,
    isBriteAuthFlow,
    depositBonuses: bonuses.isFetching ? undefined : (bonuses.data ?? []),
  });

  const { replace } = useNavigation();
  const isDecided = target !== undefined;
  const leadOn = useEffectEvent(() => {
    if (isPaymentOpen()) returnToPayment();
    else if (target) replace(target);
  });
  useEffect(() => leadOn(), [isDecided]);

  return <WaitingScreen />;
}
