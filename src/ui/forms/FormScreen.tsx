import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView, KeyboardStickyView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { formStyles } from './form-styles';

interface Props {
  testID?: string;
  /** Reports to tracking when the screen opens and closes. */
  trackID?: string;
  /** Spans the screen's width above the form and scrolls with it. */
  banner?: ReactNode;
  /** What the form is about, above its fields. */
  intro?: string;
  /** Stays in sight below the fields, and above the keyboard. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The page of a form inside a stack: the field that is typed into is never under the keyboard. */
export function FormScreen({ testID, trackID, banner, intro, footer, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalLayout testID={testID} trackID={trackID}>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        bottomOffset={scale(footer ? 96 : 24)}
        style={styles.scroll}
      >
        {banner}
        <View style={styles.content}>
          {intro ? <Text style={formStyles.text}>{intro}</Text> : null}
          {children}
        </View>
      </KeyboardAwareScrollView>
      {footer && (
        <KeyboardStickyView offset={{ opened: bottom }}>
          <View style={styles.footer}>{footer}</View>
        </KeyboardStickyView>
      )}
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { gap: scale(16), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(24) },
  footer: {
    gap: scale(8),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    paddingVertical: scale(12),
    backgroundColor: AppColors.background,
  },
});
