import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const OptionsListVariant = { Horizontal: 'horizontal', Vertical: 'vertical' } as const;
type Variant = (typeof OptionsListVariant)[keyof typeof OptionsListVariant];

export interface Option {
  title: string;
  checked: boolean;
  onPress: () => void;
}

interface Props {
  options: readonly Option[];
  variant?: Variant;
}

/** One choice among few. What is chosen is for the caller to say. */
export function OptionsList({ options, variant = OptionsListVariant.Vertical }: Props) {
  const isRow = variant === OptionsListVariant.Horizontal;
  return (
    <View role="radiogroup" style={isRow ? styles.row : styles.column}>
      {options.map(({ title, checked, onPress }) => (
        <Touchable
          key={title}
          role="radio"
          aria-checked={checked}
          onPress={onPress}
          style={[styles.option, !isRow && styles.framed]}
        >
          <View style={[styles.ring, checked && styles.checkedRing]}>
            {checked && <View style={styles.dot} />}
          </View>
          <Text style={styles.title}>{title}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const RING = scale(20);
const DOT = scale(10);

const styles = StyleSheet.create({
  column: { gap: scale(10) },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scale(20) },
  option: { flexDirection: 'row', alignItems: 'center', gap: scale(10), minHeight: 44 },
  framed: {
    paddingHorizontal: scale(14),
    paddingVertical: scale(10),
    borderWidth: DEFAULT_BORDER_WIDTH,
    borderColor: AppColors.border,
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  ring: {
    width: RING,
    height: RING,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: AppColors.midGray,
    borderRadius: RING / 2,
  },
  checkedRing: { borderColor: AppColors.textPrimary },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: AppColors.textPrimary },
  title: { flexShrink: 1, fontSize: scale(14), lineHeight: scale(20), color: AppColors.textPrimary },
});
