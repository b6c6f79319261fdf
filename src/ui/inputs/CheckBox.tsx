import { StyleSheet, View } from 'react-native';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

interface Props {
  label: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  testID?: string;
}

/** A box with its label; a press on either ticks it. */
export const CheckBox = ({ label, checked, onChange, testID }: Props) => (
  <Touchable
    testID={testID}
    accessibilityRole="checkbox"
    aria-checked={checked}
    accessibilityLabel={label}
    onPress={() => onChange(!checked)}
    style={styles.row}
  >
    <View style={[styles.box, checked && styles.ticked]}>
      {checked && <BrandIcon name="Check-Small" size={scale(18)} color={AppColors.white} aria-hidden />}
    </View>
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: scale(10) },
  box: {
    width: scale(20),
    height: scale(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: scale(4),
    borderColor: AppColors.textPrimary,
  },
  ticked: { backgroundColor: AppColors.black },
  label: {
    flex: 1,
    fontSize: scale(12),
    lineHeight: scale(17),
    fontWeight: '600',
    color: AppColors.textPrimary,
  },
});
