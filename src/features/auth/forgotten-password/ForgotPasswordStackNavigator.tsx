import { ScreenStack, type StackScreens } from '#/ui/navigation/ScreenStack';
import type { ForgottenPasswordRoutes } from '../routes';
import { ForgotPasswordStep1 } from './ForgotPasswordStep1';
import { ForgotPasswordStep2 } from './ForgotPasswordStep2';

const SCREENS: StackScreens<ForgottenPasswordRoutes> = {
  ForgotPasswordStep1: { title: 'login.forgotPassword', screen: ForgotPasswordStep1 },
  ForgotPasswordStep2: { title: 'recoverPassword.emailStepSuccessHeader', screen: ForgotPasswordStep2 },
};

/** The new password itself is set outside the app, through the link that the player gets. */
export const ForgotPasswordStackNavigator = () => <ScreenStack screens={SCREENS} />;
