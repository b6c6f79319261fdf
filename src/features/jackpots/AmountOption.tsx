import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors, alpha, BrandPalette } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { type ContributionItem, useThrillTech } from './use-thrill-tech';

interface Props {
  option: ContributionItem;
  isSelected: boolean;
  isCurrentContribution: boolean;
  onPress: () => void;
}

/** The second part of a key such as "stake_2". */
export const getMultiplier = (key: string): number => Number(key.split('_')[1]) || 1;

/** One stake that a player can take part with. */
export function AmountOption({ option, isSelected, isCurrentContribution, onPress }: Props) {
  const { currencySymbol } = useThrillTech();
  const multiplier = getMultiplier(option.key);
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.option, isSelected && styles.selected]}
    >
      <View style={styles.texts}>
        <Text style={styles.amount}>{formatCurrency(option.value, currencySymbol)}</Text>
        <Text style={styles.chances}>
          {multiplier === 1
            ? translate('thrillTech.chance', { multiplier })
            : translate('thrillTech.chances', { multiplier })}
        </Text>
      </View>
      {isCurrentContribution && <BrandIcon name="Check-Small" color={BrandPalette.green} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: Math.max(44, scale(44)),
    paddingHorizontal: scale(15),
    paddingVertical: scale(5),
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: alpha(AppColors.main, 0.3),
  },
  selected: { borderColor: BrandPalette.green, backgroundColor: alpha(AppColors.main, 0.6) },
  texts: { flex: 1 },
  amount: { fontSize: scale(15), fontWeight: '800', color: AppColors.white },
  chances: { fontSize: scale(11), color: AppColors.white },
});
