import { StyleSheet, View } from 'react-native';
import { useRealBonusWithCurrencySymbol } from '#/api/player/use-balance';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { Amount } from './Amount';
import { BonusProgressBars } from './BonusProgressBars';

/** The part of the balance that came from bonuses, with what is still to be wagered. */
export function MyBonus() {
  const bonus = useRealBonusWithCurrencySymbol();
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text style={styles.label}>{`${translate('bonus.bonusMoney')}:`}</Text>
        <Amount
          value={bonus}
          height={scale(23)}
          fontSize={scale(15)}
          placeholder={{ width: scale(90), height: scale(22) }}
        />
      </View>
      <BonusProgressBars />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: scale(10) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
  label: { fontSize: scale(14), fontWeight: '600', color: AppColors.textPrimary },
});
