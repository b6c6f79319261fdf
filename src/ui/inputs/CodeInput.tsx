import { useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { ErrorHelperText } from './ErrorHelperText';

interface Props {
  codeLength?: number;
  /** The digits so far. */
  value: string;
  onChange: (code: string) => void;
  /** Called when the player comes back to a code that was refused. */
  resetError?: () => void;
  errorDescription?: string;
  /** Read out in place of the boxes. */
  label: string;
  testID?: string;
}

/**
 * A code from a message, a box for each digit. The boxes are drawn; one field beneath them takes what is typed, pasted
 * or filled in by the phone, so that every keyboard works.
 */
export function CodeInput({
  codeLength = 4,
  value,
  onChange,
  resetError,
  errorDescription = '',
  label,
  testID,
}: Props) {
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const hasError = errorDescription !== '';
  const active = Math.min(value.length, codeLength - 1);

  return (
    <View>
      {/* Only a way to the field, which screen readers find by itself. */}
      <Pressable accessible={false} tabIndex={-1} onPress={() => field.current?.focus()}>
        <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.row}>
          {Array.from({ length: codeLength }, (_, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a box is known by its place.
              key={index}
              style={[styles.box, isFocused && index === active && styles.active, hasError && styles.wrong]}
            >
              <Text style={[styles.digit, !value[index] && styles.missing]}>{value[index] ?? '_'}</Text>
            </View>
          ))}
        </View>
        <TextInput
          ref={field}
          testID={testID}
          accessibilityLabel={label}
          aria-invalid={hasError}
          autoFocus
          caretHidden
          value={value}
          maxLength={codeLength}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          importantForAutofill="yes"
          onChangeText={(text) => {
            if (hasError) resetError?.();
            onChange(text.replace(/\D/g, '').slice(0, codeLength));
          }}
          onFocus={() => {
            setIsFocused(true);
            if (hasError) resetError?.();
          }}
          onBlur={() => setIsFocused(false)}
          style={styles.field}
        />
      </Pressable>
      <ErrorHelperText testID={testID} helperText={errorDescription} style={styles.error} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: scale(8) },
  box: {
    flexShrink: 1,
    width: scale(46),
    height: Math.max(44, scale(54)),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: DEFAULT_BORDER_WIDTH,
    borderColor: AppColors.border,
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.lightGray,
  },
  active: { borderColor: AppColors.textPrimary },
  wrong: { borderColor: AppColors.error },
  digit: { fontSize: scale(22), fontWeight: '700', color: AppColors.textPrimary },
  missing: { color: AppColors.midGray },
  // Over the boxes, for the phone's own menu and its offer to fill in the code.
  field: {
    ...StyleSheet.absoluteFill,
    opacity: 0.01,
    color: 'transparent',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  error: { textAlign: 'center' },
});
