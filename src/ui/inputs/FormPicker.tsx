import { Picker } from '@react-native-picker/picker';
import { type ComponentProps, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FeatherIcon } from '#/icons/FeatherIcon';
import { AppColors } from '#/ui/theme/colors';
import { ErrorHelperText } from './ErrorHelperText';
import { LineActivityIndicator } from './LineActivityIndicator';
import { type PickerOption, SelectBox } from './SelectBox';

const CHEVRON_COLOR = AppColors.textPrimary;
const EMPTY_OPTION: PickerOption = { label: '', value: '' };

type SystemPickerProps = Omit<
  ComponentProps<typeof Picker<string>>,
  'selectedValue' | 'onValueChange' | 'onFocus' | 'onBlur' | 'style' | 'placeholder' | 'testID'
>;

interface Props extends SystemPickerProps {
  /** Floats above the chosen option; an empty text leaves the field without one. */
  label: string;
  items: readonly PickerOption[];
  value?: string | null;
  onValueChange?: (value: string) => void;
  onClose?: () => void;
  /** The entry for no choice; an empty record leaves it out. */
  placeholder?: Partial<PickerOption>;
  helperText?: string;
  /** For fields of a group, which shows their errors itself. */
  hideHelperText?: boolean;
  isValidating?: boolean;
  customSelectStyles?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A select field that opens the system's own list of options. */
export function FormPicker({
  label,
  items,
  value,
  onValueChange,
  onClose,
  placeholder = EMPTY_OPTION,
  helperText,
  hideHelperText,
  isValidating = false,
  customSelectStyles,
  containerStyle,
  testID,
  ...picker
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const emptyOption = placeholder.label === undefined ? [] : [{ ...EMPTY_OPTION, ...placeholder }];
  const options = [...emptyOption, ...items];
  const selected = options.find((option) => option.value === (value ?? ''));

  return (
    <View testID={testID} style={[styles.container, containerStyle]}>
      <SelectBox
        label={label}
        text={selected?.label}
        hasError={Boolean(helperText)}
        isFocused={isOpen}
        isDisabled={picker.enabled === false}
        style={customSelectStyles}
        chevron={
          <FeatherIcon testID="form-picker-icon" name="chevron-down" size={18} color={CHEVRON_COLOR} />
        }
      >
        <Picker
          accessibilityLabel={label || placeholder.label}
          {...picker}
          testID="form-picker"
          selectedValue={value ?? ''}
          onValueChange={(chosen) => {
            // Android also reports the option that it starts with.
            if (chosen !== (value ?? '')) onValueChange?.(chosen);
          }}
          onFocus={() => setIsOpen(true)}
          onBlur={() => {
            setIsOpen(false);
            onClose?.();
          }}
          style={styles.picker}
        >
          {options.map((option) => (
            <Picker.Item key={option.value} {...option} />
          ))}
        </Picker>
      </SelectBox>
      {isValidating && <LineActivityIndicator />}
      <ErrorHelperText testID={testID} helperText={helperText} hidden={hideHelperText} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, minHeight: 'auto' },
  picker: {
    ...StyleSheet.absoluteFill,
    width: '100%',
    height: '100%',
    // The system's field is only pressed, not seen; a screen reader passes over what is wholly transparent.
    opacity: 0.01,
  },
});
