import { StyleSheet, type TextProps } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { FIELD_INSET } from './FieldBox';

interface Props extends TextProps {
  helperText?: string;
  hidden?: boolean;
}

/** The error under a control. While there is none its line stays, so that nothing jumps when one comes. */
export function ErrorHelperText({ helperText, hidden = false, testID, style, ...props }: Props) {
  if (hidden) return null;
  return (
    <Text
      accessibilityLiveRegion="polite"
      {...props}
      testID={testID && `${testID}-error-text`}
      style={[styles.text, !helperText && styles.empty, style]}
    >
      {helperText}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    paddingTop: scale(2),
    paddingHorizontal: FIELD_INSET,
    fontSize: scale(11),
    lineHeight: scale(13),
    color: AppColors.error,
  },
  empty: { height: scale(15) },
});
