import { useState } from 'react';
import { ScreenStack, type StackScreens } from '#/ui/navigation/ScreenStack';
import { ClosureHandler } from '../ClosureHandler';
import { SignupStep1 } from './SignupStep1';
import { SignupStep2 } from './SignupStep2';
import { createSignup, SignupContext } from './signup-context';

const SCREENS: StackScreens<{ SignupStep1: undefined; SignupStep2: undefined }> = {
  SignupStep1: { title: 'registration.headerStepOne', screen: SignupStep1 },
  SignupStep2: { title: 'registration.headerStepTwo', screen: SignupStep2 },
};

/** The form in two steps, for markets without one of their own. */
export function SignupStackWithClosureHandler() {
  const [signup] = useState(createSignup);
  return (
    <SignupContext value={signup}>
      <ClosureHandler accounts={signup.accounts}>
        <ScreenStack screens={SCREENS} />
      </ClosureHandler>
    </SignupContext>
  );
}
