/*
 * Covers the screen with a dimmed area that goes back when pressed, and sets a sheet with the
 * caller's content at the lower edge. The sheet rises with the keyboard, less the part that
 * hiddenByKeyboard allows to be covered. ToastHost comes last in the tree, so that notices are
 * drawn above the sheet.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { KeyboardStickyView } from 'react-native-keyboard-controller';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEFAULT_ANIMATION_DURATION } from '#/constants/animations';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { ToastHost } from '#/ui/toast/ToastHost';

/**
 * Built once on load, not at each render. The sheet stays unseen for 400 ms and then fades in; the
 * dimmed area does not wait for it.
 */
const entering = FadeIn.delay(400).duration(DEFAULT_ANIMATION_DURATION);

interface Props {
  /** How much of the sheet may stay behind the keyboard. */
  hiddenByKeyboard?: number;
  testID: string;
  children: ReactNode;
}

/** Lies over a running game, dimmed around it; a touch beside the sheet closes it. */
export function PaymentSheet({ hiddenByKeyboard = 0, testID, children }: Props) {
  const { goBack } = useNavigation();
  // The lower inset is padding inside the sheet, so its background reaches the screen's edge while
  // the buttons keep clear of it.
  const insets = useSafeAreaInsets();
  // With 155 allowed to be hidden, a keyboard 300 high lifts the sheet by 145; with the default of
  // 0 it lifts it by the full 300.
  return (
    <View testID={testID} style={styles.screen}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('labels.close')}
        onPress={goBack}
        style={styles.dimmer}
      />
      <KeyboardStickyView offset={{ opened: hiddenByKeyboard }}>
        <Animated.View
          entering={entering}
          style={[styles.sheet, { paddingBottom: insets.bottom + scale(15) }]}
        >
          {children}
        </Animated.View>
      </KeyboardStickyView>
      <ToastHost inset={insets.top + scale(10)} />
    </View>
  );
}

/**
 * The dimmer fills the whole screen but comes before the sheet in the tree, so a touch on the
 * sheet does not reach it and close the screen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  dimmer: { ...StyleSheet.absoluteFill, backgroundColor: AppColors.overlay },
  sheet: {
    gap: scale(12),
    paddingTop: scale(15),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    borderTopLeftRadius: scale(16),
    borderTopRightRadius: scale(16),
    backgroundColor: AppColors.background,
  },
});
