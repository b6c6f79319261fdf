import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useDepositBonuses } from '#/api/platform-layer/use-rewards';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useIsBriteAuthFlow } from '#/core/remote-config/brite-auth-flow';
import { translate } from '#/core/translation/i18n';
import { Loader } from '#/ui/loader/Loader';
import { AppColors } from '#/ui/theme/colors';
import { type CashierRequest, chooseCashier } from './choose-cashier';
import { useCashierAvailability } from './use-cashier-availability';

/** Gives way to the right cashier as soon as that is known. Until then a touch gives up waiting. */
export function CashierRouterScreen({ route }: { route: { params?: CashierRequest } }) {
  const { isKnown, isCashierDisabled } = useCashierAvailability(60);
  const bonuses = useDepositBonuses();
  const { isBriteAuthFlow } = useIsBriteAuthFlow();
  const target = chooseCashier(route.params ?? {}, {
    isAvailabilityKnown: isKnown,
    isCashierDisabled,
    isBriteAuthFlow,
    depositBonuses: bonuses.isFetching ? undefined : (bonuses.data ?? []),
  });

  const isDecided = target !== undefined;
  useEffect(() => {
    if (target) RootNavigation.replace(target);
  }, [isDecided]);

  return (
    <Pressable
      accessibilityLabel={translate('labels.close')}
      onPress={() => RootNavigation.goBack()}
      style={styles.dimmer}
    >
      <Loader />
    </Pressable>
  );
}

const styles = StyleSheet.create({ dimmer: { flex: 1, backgroundColor: AppColors.overlay } });
