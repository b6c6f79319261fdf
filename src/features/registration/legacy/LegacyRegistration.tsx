import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { withAnimation } from '#/ui/animations/with-animation';
import { ScreenStack, type StackScreens } from '#/ui/navigation/ScreenStack';
import { useHeldLeave } from '#/ui/steps/use-held-leave';
import { ConfirmRegistrationExitScreen } from '../ConfirmRegistrationExitScreen';
import { SignupStep1 } from './SignupStep1';
import { SignupStep2 } from './SignupStep2';
import { createSignup, SignupContext } from './signup-context';

const SCREENS: StackScreens<{ SignupStep1: undefined; SignupStep2: undefined }> = {
  SignupStep1: { title: 'registration.headerStepOne', screen: SignupStep1 },
  SignupStep2: { title: 'registration.headerStepTwo', screen: SignupStep2 },
};

/** The form in two steps, for markets without one of their own. */
export function LegacyRegistration() {
  const [signup] = useState(createSignup);
  const { isAsking, stay, leave } = useHeldLeave(true);
  return (
    <SignupContext value={signup}>
      <View style={styles.screen}>
        <ScreenStack screens={SCREENS} />
        {isAsking &&
          withAnimation(<ConfirmRegistrationExitScreen onClosePress={leave} onDismissPress={stay} />, {
            style: StyleSheet.absoluteFill,
          })}
      </View>
    </SignupContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
