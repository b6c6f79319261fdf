import { useEffect, useRef, useState } from 'react';
import { Modal, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dismissKeyboard, nextTick } from '#/core/utils/timing';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { ErrorHelperText } from './ErrorHelperText';
import { LineActivityIndicator } from './LineActivityIndicator';
import { PickerList } from './PickerList';
import { type PickerOption, SelectBox } from './SelectBox';

const ICON_COLOR = AppColors.textPrimary;

interface Props {
  items?: readonly PickerOption[];
  value?: string | null;
  onSelect: (value: string) => void;
  /** Runs whenever the list closes, after the choice if there was one. */
  onClose: () => void;
  placeholder?: string;
  helperText?: string;
  hideHelperText?: boolean;
  isValidating?: boolean;
  disabled?: boolean;
  inputStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A select field for long lists, which opens over the whole screen. */
export function FormPickerWithSearch({
  items = [],
  value,
  onSelect,
  onClose,
  placeholder,
  helperText,
  hideHelperText,
  isValidating = false,
  disabled = false,
  inputStyle,
  testID,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const text = items.find((option) => option.value === value)?.label;

  const close = () => {
    onClose();
    setIsOpen(false);
    dismissKeyboard();
  };
  const latestClose = useRef(close);
  useEffect(() => {
    latestClose.current = close;
  });
  const select = (chosen: string) => {
    onSelect(chosen);
    // Closing validates the field, so the form has to know the value by then.
    nextTick(() => latestClose.current());
  };

  return (
    <View testID={testID} style={styles.container}>
      <Touchable
        accessibilityLabel={[placeholder, text, helperText].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
      >
        <SelectBox
          label={placeholder}
          text={text}
          isLabelRaised={Boolean(value)}
          hasError={Boolean(helperText)}
          isDisabled={disabled}
          style={inputStyle}
          chevron={
            !disabled && <BrandIcon name="Chevron-Down" size={scale(20)} color={ICON_COLOR} aria-hidden />
          }
        />
      </Touchable>
      {isValidating && <LineActivityIndicator />}
      <ErrorHelperText testID={testID} helperText={helperText} hidden={hideHelperText} />
      <Modal
        visible={isOpen}
        animationType="slide"
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={close}
      >
        <PickerList items={items} value={value} onSelect={select} onClose={close} />
      </Modal>
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1, minHeight: 'auto' } });
