import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useTotalBalance } from '#/api/player/use-balance';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useBalanceConfig } from '#/core/static-config/hooks';
import { MMKVStorage } from '#/core/storage/stores';
import { translate } from '#/core/translation/i18n';
import { nextTick } from '#/core/utils/timing';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { useLowBalanceNotificationThreshold } from './use-low-balance-notification-threshold';

const NAME = 'LowBalanceNotification';
const SHOW_DELAY = 1000;
const CASHIER_DELAY = 300;

/** Offers a deposit, once for each start, when the player's money runs low. */
export function BalanceNotificationWatcher() {
  const [balance] = useTotalBalance();
  const threshold = useLowBalanceNotificationThreshold();
  const { notificationDuration = 0 } = useBalanceConfig().data ?? {};
  const isFocused = useIsFocused();
  const showing = useRef<ReturnType<typeof nextTick>>(undefined);
  const hiding = useRef<ReturnType<typeof nextTick>>(undefined);

  useEffect(() => {
    if (!isFocused || !balance || !(threshold > 0) || balance > threshold) return;
    if (MMKVStorage.getBoolean('is_balance_notification_shown')) return;
    MMKVStorage.set('is_balance_notification_shown', true);
    showing.current = nextTick(() => {
      showing.current = undefined;
      showNotice();
    }, SHOW_DELAY);
    hiding.current = nextTick(() => ConfirmationModal.hide(NAME), notificationDuration);
  }, [isFocused, balance, notificationDuration, threshold]);

  // The notice belongs to the lobby: it must not cover a game. Whoever left before it came sees it in the next one.
  useEffect(() => {
    if (!isFocused) return;
    return () => {
      clearTimeout(hiding.current);
      if (showing.current) MMKVStorage.remove('is_balance_notification_shown');
      else ConfirmationModal.hide(NAME);
      clearTimeout(showing.current);
      showing.current = undefined;
    };
  }, [isFocused]);

  return null;
}

function showNotice(): void {
  ConfirmationModal.show({
    name: NAME,
    headerContent: <Text style={styles.text}>{translate('balance.lowBalance')}</Text>,
    buttons: [
      {
        title: translate('navigation.deposit'),
        onPress: () =>
          nextTick(
            () => RootNavigation.navigate('CashierRouterModal', { offerBonusSelectionModal: true }),
            CASHIER_DELAY,
          ),
      },
      { title: translate('labels.close') },
    ],
  });
}

const styles = StyleSheet.create({
  text: { marginHorizontal: scale(20), fontSize: scale(16), fontWeight: '600', textAlign: 'center' },
});
