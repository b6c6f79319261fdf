import { StyleSheet } from 'react-native';
import { selectMarket } from '#/core/localisation/selectors';
import { service } from '#/core/services';
import { useAppSelector } from '#/core/store/hooks';
import { ContactUs } from '#/features/support/entry';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';

/** Help by chat, for the players of some markets. */
export function ContactUsWithMarketCheck({ enabledForMarkets }: { enabledForMarkets: readonly string[] }) {
  const market = useAppSelector(selectMarket);
  if (!enabledForMarkets.includes(market)) return null;
  return (
    <Touchable onPress={() => service('support')?.openChat()} style={styles.frame}>
      <ContactUs isEmailVisible={false} color={AppColors.textPrimary} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: {
    padding: scale(12),
    borderWidth: 1,
    borderColor: AppColors.border,
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
});
