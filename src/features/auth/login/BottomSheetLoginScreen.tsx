import BottomSheet, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { useNavigation } from '#/core/navigation/use-navigation';
import { nextTick } from '#/core/utils/timing';
import { SheetBackdrop } from '#/ui/modals/SheetBackdrop';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, moderateScale, scale } from '#/ui/theme/sizes';
import { ToastHost } from '#/ui/toast/ToastHost';
import { LoginForm } from './LoginForm';
import { useLoginModalState } from './use-login-modal-state';

const ANIMATION_DURATION = 300;
const AFTER_LOGIN_DURATION = 150;

const FORM_HEIGHT = 290;
const FIT_TO_PLAY_HEIGHT = 60;
const TERMS_HEIGHT = 40;

/** The login form over whatever the player was looking at. */
export function BottomSheetLoginScreen() {
  const { modalBackground, ...form } = useLoginModalState();
  const { isConfirmFitToPlayRequired, isTncRequired } = form;
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const sheet = useRef<BottomSheet>(null);
  const isLeaving = useRef(false);

  const isKeyboardShown = useKeyboardState(({ isVisible }) => isVisible);
  useEffect(() => {
    sheet.current?.snapToIndex(isKeyboardShown ? 1 : 0);
  }, [isKeyboardShown]);

  useEffect(
    () =>
      eventBus.on(EventBusEvents.successfulLogin, () =>
        sheet.current?.close({ duration: AFTER_LOGIN_DURATION }),
      ),
    [],
  );

  const lastIndex = useRef(-1);
  /** A sheet that was lowered ends the typing; one that has only just risen may already have a field in use. */
  const onSettled = (index: number) => {
    if (index < 1 && index < lastIndex.current) Keyboard.dismiss();
    lastIndex.current = index;
  };

  /** The form's own handler leaves this route, so that closing the sheet must not do it, too. */
  const leaveFor = (open: () => unknown) => async () => {
    isLeaving.current = true;
    sheet.current?.close();
    nextTick(open, ANIMATION_DURATION);
  };

  const height =
    FORM_HEIGHT + (isConfirmFitToPlayRequired ? FIT_TO_PLAY_HEIGHT : 0) + (isTncRequired ? TERMS_HEIGHT : 0);

  return (
    <View testID="BottomSheetLoginScreen-root" style={styles.screen}>
      <BottomSheet
        ref={sheet}
        accessible={false}
        snapPoints={[moderateScale(insets.bottom + height), '75%', '95%']}
        animationConfigs={{ duration: ANIMATION_DURATION }}
        enableDynamicSizing={false}
        enablePanDownToClose
        topInset={insets.top}
        backdropComponent={SheetBackdrop}
        backgroundStyle={styles.background}
        handleIndicatorStyle={styles.handle}
        onChange={onSettled}
        onClose={() => isLeaving.current || navigation.goBack()}
      >
        <BottomSheetScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <LoginForm
            {...form}
            onSignupButtonPress={leaveFor(form.onSignupButtonPress)}
            onForgottenPasswordButtonPress={leaveFor(form.onForgottenPasswordButtonPress)}
          />
        </BottomSheetScrollView>
      </BottomSheet>
      <ToastHost inset={insets.top + scale(10)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  background: { backgroundColor: AppColors.backgroundSecondary },
  handle: { backgroundColor: alpha(AppColors.white, 0.2) },
  content: { paddingHorizontal: DEFAULT_HORIZONTAL_PADDING },
});
