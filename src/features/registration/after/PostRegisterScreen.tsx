import { ScrollView, StyleSheet, View } from 'react-native';
import { useWelcomeOfferBonus } from '#/api/platform-layer/use-rewards';
import { useGoBackAndNavigate } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { withDpWdAvailabilityCheck } from '#/features/cashier/entry';
import { Button } from '#/ui/buttons/Button';
import { BonusCard } from '#/ui/cards/BonusCard';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { Skeleton } from '#/ui/skeletons/Skeleton';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { PostRegisterHeader } from './PostRegisterHeader';

const DepositButton = withDpWdAvailabilityCheck(Button);

/** A new player's first screen: the bonus that waits for them, and the way to the first deposit. */
export function PostRegisterScreen() {
  const goBackAndNavigate = useGoBackAndNavigate();
  const { data: bonus, isFetching } = useWelcomeOfferBonus();

  return (
    <ModalLayout testID="PostRegisterScreen-root" trackID="BriteRegisterDepositInfo">
      <ScrollView>
        <PostRegisterHeader />
        <View style={styles.offer}>
          {isFetching ? <Skeleton width="100%" height={scale(300)} /> : bonus && <BonusCard bonus={bonus} />}
          <DepositButton
            testID="PostRegisterScreen-bonus-btn"
            title={translate('generic.depositWithBonusBtn')}
            color="accent"
            size="lg"
            disabled={isFetching || !bonus}
            onPress={() => goBackAndNavigate({ screen: 'CashierRouterModal', params: { bonus } })}
          />
        </View>
        <View style={styles.plain}>
          <DepositButton
            testID="PostRegisterScreen-plain-btn"
            title={translate('generic.depositWithoutBonusBtn')}
            type="outline"
            size="lg"
            disabled={isFetching}
            onPress={() => goBackAndNavigate({ screen: 'CashierRouterModal' })}
          />
        </View>
      </ScrollView>
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  offer: { gap: scale(16), paddingVertical: scale(20), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING },
  plain: {
    paddingVertical: scale(16),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    backgroundColor: alpha(AppColors.overlay, 0.1),
  },
});
