import { type ReactNode, type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { FONT_FAMILY } from '#/ui/theme/font';
import { MAX_FONT_SCALE } from '#/ui/theme/Text';
import { FIELD_FONT_SIZE, FIELD_INSET, FieldBox, LABEL_SPACE } from './FieldBox';

export interface FieldTheme {
  colors?: {
    /** Of the label and the line while the field is active. */
    primary?: string;
    /** Of the label while the field rests. */
    label?: string;
    error?: string;
  };
}

export interface InnerInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  'aria-invalid'?: boolean;
  'aria-describedby'?: string;
}

export interface TextFieldProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  label?: string;
  error?: boolean;
  /** Read out after the label. */
  errorText?: string;
  /** Of the element that shows it. */
  errorID?: string;
  left?: ReactNode;
  right?: ReactNode;
  /** Draws an input of its own, such as a masked one, from the properties that the field would give to its own. */
  render?: (props: InnerInputProps) => ReactNode;
  theme?: FieldTheme;
  textColor?: string;
  underlineColor?: string;
  activeUnderlineColor?: string;
  /** What concerns text goes to the text, all else to the box. */
  style?: StyleProp<TextStyle>;
}

export function TextField({
  label,
  error = false,
  errorText,
  errorID,
  left,
  right,
  render,
  theme,
  textColor = AppColors.textPrimary,
  underlineColor = 'transparent',
  activeUnderlineColor,
  style,
  placeholder,
  onFocus,
  onBlur,
  ...props
}: TextFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  const {
    primary = AppColors.primary,
    label: restingColor = AppColors.labelInactive,
    error: errorColor = AppColors.error,
  } = theme?.colors ?? {};
  const {
    fontSize = FIELD_FONT_SIZE,
    fontWeight,
    lineHeight,
    letterSpacing,
    textAlign,
    ...boxStyle
  } = StyleSheet.flatten(style) ?? {};
  const isRaised = isFocused || Boolean(props.value ?? props.defaultValue);
  const activeColor = isFocused ? primary : restingColor;
  const lineColor = isFocused ? (activeUnderlineColor ?? primary) : underlineColor;

  const input: InnerInputProps = {
    accessibilityLabel: label || placeholder,
    'aria-invalid': error,
    // A phone reads the hint, a browser the element itself.
    accessibilityHint: errorText,
    'aria-describedby': errorText ? errorID : undefined,
    maxFontSizeMultiplier: MAX_FONT_SCALE,
    placeholderTextColor: AppColors.inputPlaceholderTextDark,
    cursorColor: AppColors.inputCursor,
    selectionColor: AppColors.labelInactive,
    ...props,
    // A label that still lies in the field stands where the placeholder would.
    placeholder: label && !isRaised ? undefined : placeholder,
    onFocus: (event) => {
      setIsFocused(true);
      onFocus?.(event);
    },
    onBlur: (event) => {
      setIsFocused(false);
      onBlur?.(event);
    },
    style: [
      styles.input,
      label ? styles.belowLabel : undefined,
      props.multiline && styles.multiline,
      { color: textColor, fontSize, fontWeight, lineHeight, letterSpacing, textAlign },
    ],
  };

  return (
    <FieldBox
      label={label}
      isLabelRaised={isRaised}
      labelColor={error ? errorColor : activeColor}
      lineColor={error ? errorColor : lineColor}
      isFocused={isFocused}
      isDisabled={props.editable === false}
      style={boxStyle}
      right={right}
    >
      {left}
      {render ? render(input) : <TextInput {...input} />}
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    paddingHorizontal: FIELD_INSET,
    paddingVertical: 0,
    fontFamily: FONT_FAMILY,
    includeFontPadding: false,
    // The field's own line or caret shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  belowLabel: { paddingTop: LABEL_SPACE },
  multiline: { paddingVertical: FIELD_INSET, textAlignVertical: 'top' },
});
