import { useIsBriteAuthFlow } from '#/core/remote-config/brite-auth-flow';
import { lazyScreen } from '#/ui/navigation/lazy-screen';

const PasswordLogin = lazyScreen(async () => (await import('#/features/auth/login/LoginScreen')).LoginScreen);
const BankLogin = lazyScreen(
  async () => (await import('#/features/brite/welcome/BritePreAuthScreen')).BritePreLoginScreen,
);

/** Whoever asks for the login gets the one of the market. */
export const LoginByAuthFlow = () => (useIsBriteAuthFlow().isBriteLogin ? <BankLogin /> : <PasswordLogin />);
