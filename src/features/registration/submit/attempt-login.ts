import { PLATFORM_ERROR_TRANSLATION_MAP } from '#/constants/error-translations';
import { lookup } from '#/constants/table';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { service } from '#/core/services';
import { Toast } from '#/core/toast';
import { translate, translateServed } from '#/core/translation/i18n';
import { voidFn } from '#/core/utils/timing';
import { type LoginAttempt, userInstance } from '#/features/auth/entry';
import { type RegistrationForm, setError } from '../form/registration-form';

/** Whoever has an account already and knows its password is let in. */
export async function attemptLogin(form: RegistrationForm, attempt: LoginAttempt): Promise<undefined> {
  const { emailID, password } = form.data.peek();
  if (!emailID || !password) return;
  const email = String(emailID);
  /** Another address or password is not what the answer speaks of. */
  const isStillTyped = () => {
    const typed = form.data.peek();
    return typed.emailID === emailID && typed.password === password;
  };
  try {
    const { isSuccess, errorMsg } = await userInstance().login({
      creds: { email, password: String(password) },
      skipToastErrMsg: true,
      isRegistrationFlow: true,
      attempt,
    });
    if (!isSuccess && isStillTyped()) explain(form, email, errorMsg);
  } catch (failure) {
    const message = '[Registration flow] Error while attempting login';
    getLogger().error(new AppError(message, 'AttemptLogin', failure));
    offerChat('errors.errorOccurredTryAgain');
  }
}

const PASSWORD_REFUSED = ['regLoginErrors.forgotPassword', 'regLoginErrors.credentialsMismatch'];
const FIELD_ERRORS: Readonly<Record<string, string>> = {
  'errors.emailInvalid': 'emailID',
  'errors.passwordInvalid': 'password',
};

function explain(form: RegistrationForm, email: string, reason: string | undefined): void {
  if (!reason || reason === 'errors.authenticationError') return;
  const field = lookup(FIELD_ERRORS, reason);
  if (field) setError(form, field, reason);
  else if (PASSWORD_REFUSED.includes(reason)) {
    setError(form, 'emailID', 'errors.emailExists');
    offerNewPassword(email);
  } else offerChat(reason);
}

const UNTIL_CLOSED = {
  duration: -1,
  onClose: voidFn,
  messageStyle: { textDecorationLine: 'underline' },
} as const;

const offerNewPassword = (email: string) =>
  Toast.error({
    ...UNTIL_CLOSED,
    title: translate('regLoginErrors.forgotPassword'),
    message: translate('login.forgotPassword'),
    onPress: () =>
      RootNavigation.navigate('ForgottenPasswordModal', { screen: 'ForgotPasswordStep1', params: { email } }),
  });

const offerChat = (reason: string) =>
  Toast.error({
    ...UNTIL_CLOSED,
    title: translateServed(reason),
    message: translate('labels.chatWithUs'),
    onPress: () => service('support')?.openChat({ errorCode: findErrorCode(reason) }),
  });

/** Support knows the reason by its code. */
const findErrorCode = (reason: string) =>
  Object.entries(PLATFORM_ERROR_TRANSLATION_MAP.regLoginErrors).find(([, key]) => key === reason)?.[0];
