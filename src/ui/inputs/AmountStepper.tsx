import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Button } from '#/ui/buttons/Button';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { ErrorHelperText } from './ErrorHelperText';
import { FormInput } from './FormInput';

interface Props {
  /** As it is read, such as "€50"; what is typed comes back as it stands in the field. */
  value: string;
  onChangeText: (text: string) => void;
  onDecrease: () => void;
  onIncrease: () => void;
  errorText?: string;
  testID?: string;
}

/** An amount to type, or to reach in steps. Which steps and which amounts there are is for the caller to say. */
export const AmountStepper = ({
  value,
  onChangeText,
  onDecrease,
  onIncrease,
  errorText = '',
  testID,
}: Props) => (
  <View>
    <View style={styles.row}>
      <Button
        color="secondary"
        accessibilityLabel={`${translate('labels.amount')} −`}
        buttonStyle={styles.button}
        onPress={onDecrease}
      >
        <BrandIcon name="Minus" size={scale(20)} color={AppColors.textPrimary} />
      </Button>
      <FormInput
        testID={testID}
        accessibilityLabel={translate('labels.amount')}
        value={value}
        error={errorText !== ''}
        hideHelperText
        keyboardType="number-pad"
        activeUnderlineColor="transparent"
        onChangeText={onChangeText}
        style={styles.field}
      />
      <Button
        color="secondary"
        accessibilityLabel={`${translate('labels.amount')} +`}
        buttonStyle={styles.button}
        onPress={onIncrease}
      >
        <BrandIcon name="Plus" size={scale(20)} color={AppColors.textPrimary} />
      </Button>
    </View>
    <ErrorHelperText helperText={errorText} style={styles.error} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  button: { width: Math.max(44, scale(48)), height: Math.max(44, scale(48)), borderRadius: scale(13) },
  field: { fontSize: scale(20), fontWeight: '700', textAlign: 'center' },
  error: { textAlign: 'center' },
});
