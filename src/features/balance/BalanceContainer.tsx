import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Touchable } from '#/ui/buttons/Touchable';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { Amount } from './Amount';

interface Props {
  label?: string;
  /** The formatted amount; absent while it is being fetched. */
  balance?: string;
  showBonusButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The balance on a card, mostly with the way to the player's bonuses. */
export function BalanceContainer({ label, balance, showBonusButton = true, style }: Props) {
  const navigation = useNavigation();
  return (
    <View style={[styles.card, style]}>
      <LinearGradient style={StyleSheet.absoluteFill} />
      <Text style={styles.label}>{label || translate('generic.yourBalance', 'Your balance')}</Text>
      <View style={styles.row}>
        <Amount
          value={balance}
          height={scale(38)}
          fontSize={scale(27)}
          placeholder={{ width: scale(150), height: scale(38) }}
        />
        {showBonusButton && balance !== undefined && (
          <Touchable
            accessibilityRole="link"
            onPress={() => navigation.navigate('AccountStack', { screen: 'BonusesModal' })}
            style={styles.bonuses}
          >
            <Text style={styles.link}>{translate('navigation.viewBonus')}</Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: scale(110),
    justifyContent: 'center',
    gap: scale(4),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
  },
  label: { fontSize: scale(14), fontWeight: '600', color: AppColors.textPrimary },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scale(12) },
  bonuses: { minHeight: 44, justifyContent: 'center' },
  link: {
    fontSize: scale(14),
    fontWeight: '700',
    textDecorationLine: 'underline',
    color: AppColors.textPrimary,
  },
});
