/*
 * Lets the player pick a bonus and opens the cashier with it. The choice is local state that
 * starts with the bonus of the route and travels on as a navigation parameter. Tracking runs
 * beside it: opening is reported on mount, closing either by the button or, as abandoned, on
 * unmount, and a shared ref keeps the unmount quiet after the button.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { Easing, SlideInDown } from 'react-native-reanimated';
import type { Bonus } from '#/api/platform-layer/bonus';
import { useDepositBonuses } from '#/api/platform-layer/use-rewards';
import { EventBonusWalletCloseAction as Reason } from '#/constants/tracking';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { translate } from '#/core/translation/i18n';
import {
  dispatchTrackingBonusWalletClose,
  dispatchTrackingBonusWalletOpen,
} from '#/tracking/dispatchers/modals';
import { Button } from '#/ui/buttons/Button';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { scale } from '#/ui/theme/sizes';
import { BonusChoice } from './BonusChoice';

/** "Ease out" of the third power, as a curve because the browser animates no other function. */
const entering = SlideInDown.duration(900).easing(Easing.bezier(0.22, 0.61, 0.36, 1));

/** Before the cashier: with which bonus, if any, the player wants to deposit. */
export function BonusSelectionScreen({ route }: { route: { params?: { bonus?: Bonus } } }) {
  // The route gives only the first value; a later change of the parameter does not move the
  // choice.
  const [selected, select] = useState(route.params?.bonus);
  const { data: bonuses } = useDepositBonuses();
  // A ref and not state: the cleanup below belongs to the first render and would see only the
  // state of that render.
  const isCloseReported = useRef(false);

  useEffect(() => {
    dispatchTrackingBonusWalletOpen();
    return () => {
      if (!isCloseReported.current) dispatchTrackingBonusWalletClose(Reason.Abandoned, '');
    };
  }, []);

  // The flag is set before navigating, so a cleanup that runs because this screen goes away does
  // not report the player as having abandoned it.
  const goOn = () => {
    isCloseReported.current = true;
    RootNavigation.navigate('OstrixCashierStack', {
      screen: 'OstrixCashierModal',
      params: { bonus: selected },
    });
    // The reason follows the code: a bonus without one is reported as a deposit without bonus.
    const bonusCode = selected?.bonusCode ?? '';
    dispatchTrackingBonusWalletClose(
      bonusCode ? Reason.DepositWithBonus : Reason.DepositWithoutBonus,
      bonusCode,
    );
  };

  return (
    <ModalLayout>
      <ScrollView contentContainerStyle={styles.list}>
        <BonusChoice bonuses={bonuses} selected={selected} onSelect={select} />
      </ScrollView>
      <View style={styles.footer}>
        <Animated.View entering={entering}>
          <Button color="accent" title={translate('labels.continue')} onPress={goOn} />
        </Animated.View>
      </View>
    </ModalLayout>
  );
}

/**
 * The footer lies over the list, so the list needs its large bottom padding for the last tile to
 * scroll clear of the button.
 */
const styles = StyleSheet.create({
  list: { padding: scale(10), paddingBottom: scale(70) },
  footer: { position: 'absolute', left: scale(10), right: scale(10), bottom: scale(5) },
});
