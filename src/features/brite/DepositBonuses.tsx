import { StyleSheet, View } from 'react-native';
import type { Bonus } from '#/api/platform-layer/bonus';
import { translate } from '#/core/translation/i18n';
import { BonusChoice } from '#/features/cashier/entry';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

interface Props {
  bonuses: readonly Bonus[] | undefined;
  selected: Bonus | undefined;
  onSelect: (bonus: Bonus | undefined) => void;
}

/** The bonuses to choose from for a payment by bank, where there are any. */
export const DepositBonuses = ({ bonuses, ...choice }: Props) =>
  bonuses?.length ? (
    <View style={styles.bonuses}>
      <Text accessibilityRole="header" style={styles.title}>
        {translate('bonus.availableBonusTitle')}
      </Text>
      <BonusChoice bonuses={bonuses} {...choice} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  bonuses: { gap: scale(10) },
  title: { fontSize: scale(18), fontWeight: '700', color: AppColors.textPrimary },
});
