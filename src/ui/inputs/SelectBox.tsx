import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { Text } from '#/ui/theme/Text';
import { FIELD_FONT_SIZE, FIELD_INSET, FieldBox, LABEL_SPACE } from './FieldBox';

export interface PickerOption {
  label: string;
  value: string;
}

interface Props {
  label?: string;
  /** What the player chose; the label floats above it. */
  text?: string;
  isLabelRaised?: boolean;
  hasError: boolean;
  isFocused?: boolean;
  isDisabled?: boolean;
  chevron?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** How a select field looks while its options are closed. */
export const SelectBox = ({
  label,
  text,
  isLabelRaised = Boolean(text),
  hasError,
  isFocused = false,
  isDisabled,
  chevron,
  style,
  children,
}: Props) => (
  <FieldBox
    label={label}
    isLabelRaised={isLabelRaised}
    labelColor={hasError ? AppColors.error : AppColors.labelInactive}
    lineColor={hasError ? AppColors.error : isFocused ? AppColors.labelActive : 'transparent'}
    isFocused={isFocused}
    isDisabled={isDisabled}
    style={[styles.box, style]}
    right={
      <>
        {chevron}
        {children}
      </>
    }
  >
    <Text numberOfLines={1} style={[styles.text, label ? styles.belowLabel : undefined]}>
      {text}
    </Text>
  </FieldBox>
);

const styles = StyleSheet.create({
  box: { paddingRight: FIELD_INSET },
  text: { flex: 1, paddingLeft: FIELD_INSET, fontSize: FIELD_FONT_SIZE, color: AppColors.textPrimary },
  belowLabel: { paddingTop: LABEL_SPACE },
});
