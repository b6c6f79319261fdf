import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { HorizontalLogo } from '#/icons/HorizontalLogo';
import { SystemBars } from '#/platform/system-bars';
import { darkStatusBar } from '#/platform/system-bars/styles';
import { ImgIx } from '#/ui/images/ImgIx';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { LoginForm } from './LoginForm';
import { useLoginModalState } from './use-login-modal-state';

export function LoginScreen() {
  const { modalBackground, ...form } = useLoginModalState();
  const frame = useSafeAreaFrame();
  return (
    <ModalLayout testID="LoginScreen-root" trackID="Login" style={styles.screen}>
      {modalBackground ? (
        <View style={styles.background}>
          <ImgIx src={modalBackground} width={frame.width} height={frame.height} thumbnailCoeff={0.1} />
        </View>
      ) : null}
      <KeyboardAwareScrollView
        bottomOffset={scale(130)}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <HorizontalLogo size={scale(30)} style={styles.logo} />
        <LoginForm {...form} />
      </KeyboardAwareScrollView>
      <SystemBars style={darkStatusBar} />
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.backgroundSecondary },
  background: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    paddingVertical: scale(24),
  },
  logo: { marginBottom: scale(32) },
});
