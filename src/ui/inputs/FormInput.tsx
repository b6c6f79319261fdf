import { useId } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { ErrorHelperText } from './ErrorHelperText';
import { LineActivityIndicator } from './LineActivityIndicator';
import { type FieldTheme, TextField, type TextFieldProps } from './TextField';

const formInputTheme: FieldTheme = { colors: { primary: AppColors.labelActive } };

export interface FormInputProps extends TextFieldProps {
  /** The translated error; empty means none. */
  helperText?: string;
  helperTextStyle?: StyleProp<TextStyle>;
  /** For fields of a group, which shows their errors itself. */
  hideHelperText?: boolean;
  isValidating?: boolean;
  indicatorStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export function FormInput({
  helperText,
  helperTextStyle,
  hideHelperText,
  isValidating = false,
  indicatorStyle,
  containerStyle,
  theme,
  testID,
  errorID,
  ...field
}: FormInputProps) {
  const ownErrorID = useId();
  return (
    <View testID={testID && `${testID}-container`} style={[styles.container, containerStyle]}>
      <TextField
        testID={testID}
        theme={{ ...formInputTheme, ...theme }}
        errorText={helperText}
        errorID={errorID ?? ownErrorID}
        {...field}
      />
      {isValidating && <LineActivityIndicator style={indicatorStyle} />}
      <ErrorHelperText
        nativeID={ownErrorID}
        testID={testID}
        helperText={helperText}
        hidden={hideHelperText}
        style={helperTextStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1, minHeight: 'auto' } });
