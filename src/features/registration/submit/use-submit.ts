import { StackActions, useNavigation } from '@react-navigation/native';
import { rememberLogin } from '#/api/pipeline/login';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import type { RegistrationConfig } from '#/api/platform-layer/registration';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { afterNavigation } from '#/core/navigation/root-navigation';
import type { ApiErrorResult } from '#/core/requests/caches';
import { Toast } from '#/core/toast';
import { translate, translateServed } from '#/core/translation/i18n';
import { stripNonNumeric } from '#/core/utils/strings';
import { voidFn } from '#/core/utils/timing';
import { userInstance } from '#/features/auth/entry';
import { dispatchTrackingRegistrationError } from '#/tracking/dispatchers/errors';
import { finishRegistration } from '../finish-registration';
import { type RegistrationData, setErrors, useRegistrationForm } from '../form/registration-form';
import { findAccount, isOutcomeUnknown } from '../lost-answer';
import { getStepRoute } from '../steps/step-routes';
import { useOstrixRegistration } from '../use-ostrix-registration';
import { buildPayload, findStepOf } from './payload';
import { logPayload } from './payload-log';
import { readRefusal } from './refusal';

/** Sends the form once and goes on with what came of it. */
export function useSubmit(config: RegistrationConfig): () => Promise<void> {
  const form = useRegistrationForm();
  const navigation = useNavigation();
  const register = useOstrixRegistration();
  const { affiliateData } = useAffiliateTracking();

  const finish = (formData: RegistrationData, id: string, logIn: () => boolean | Promise<boolean>) =>
    finishRegistration({
      formData,
      ecrExternalId: stripNonNumeric(id),
      email: String(formData.emailID),
      redirects:
        String(formData.emailAndMobileSubscribed) === 'true'
          ? []
          : [{ screen: 'PostRegistrationOptOutModal' }],
      logIn,
    });

  /** After a lost answer: goes on with the account if it is there. False when there is none, so that it can be sent. */
  const resume = async (payload: RegistrationData): Promise<boolean> => {
    const email = String(payload.emailID);
    const id = await findAccount(email);
    form.isOutcomeUnknown.value = id === undefined;
    if (id === undefined) {
      const message = translate('registration.outcomeUnknown');
      Toast.error({ title: translate('errors.networkError'), message, duration: -1, onClose: voidFn });
      return true;
    }
    if (id === null) return false;
    const creds = { email, password: String(payload.password) };
    await finish(payload, id, async () => {
      return (await userInstance().login({ creds, skipToastErrMsg: true })).isSuccess;
    });
    return true;
  };

  /** Single fields say what is wrong with them, where the player finds them. */
  const showRefusal = async (failure: unknown) => {
    const { code, errors, reason } = readRefusal(failure);
    const names = Object.keys(errors);
    setErrors(form, errors);
    const step = findStepOf(config.steps, names);
    if (step !== undefined && step < config.steps.length - 1) {
      await afterNavigation(() => navigation.dispatch(StackActions.popTo(getStepRoute(step))));
    }
    const isHidden = names.length > 0 && step === undefined;
    const message = translateServed(isHidden ? 'errors.somethingWentWrong' : reason);
    Toast.error({ title: translate('registration.errorHeader'), message });

    const errorMessage = message || translate('errors.somethingWentWrong');
    dispatchTrackingRegistrationError({ errorMessage, errorCode: code }, { regStep: config.steps.length });
    getLogger().error(new AppError('Registration failed', 'VexaSubmitButton'), {
      code,
      fields: names,
      reason,
    });
  };

  return async () => {
    const isSameLogin = rememberLogin();
    let payload: RegistrationData | undefined;
    try {
      payload = buildPayload(form.data.peek(), config.steps, affiliateData);
      if (form.isOutcomeUnknown.peek() && (await resume(payload))) return;
      logPayload(config, payload);
      const authData = await register(payload);
      if (!isSameLogin()) return;
      await finish(payload, String(authData.userInfo?.user?.id ?? ''), () => {
        userInstance().loginHandler({ authData });
        return true;
      });
    } catch (failure) {
      if (!payload || !isOutcomeUnknown(failure as Partial<ApiErrorResult>)) return showRefusal(failure);
      if (await resume(payload)) return;
      const message = translate('errors.errorOccurredTryAgain');
      Toast.error({ title: translate('errors.networkError'), message });
    }
  };
}
