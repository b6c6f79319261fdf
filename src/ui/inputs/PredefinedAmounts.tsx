import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

interface Props {
  /** As they are read, such as "€50". */
  amounts: readonly string[];
  /** The chosen one is marked. */
  selected?: string;
  onPress: (index: number) => void;
}

/** Amounts to take with one press, side by side and equally wide. */
export const PredefinedAmounts = ({ amounts, selected, onPress }: Props) => (
  <View style={styles.row}>
    {amounts.map((amount, index) => (
      <Touchable
        key={amount}
        aria-pressed={amount === selected}
        onPress={() => onPress(index)}
        style={[styles.amount, amount === selected && styles.selected]}
      >
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
          {amount}
        </Text>
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scale(6) },
  amount: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scale(4),
    borderWidth: DEFAULT_BORDER_WIDTH,
    borderColor: AppColors.border,
    borderRadius: scale(8),
  },
  selected: { borderColor: AppColors.textPrimary },
  text: { fontSize: scale(14), fontWeight: '600', color: AppColors.textPrimary },
});
