import { StackActions, useNavigation } from '@react-navigation/native';
import { isOutcomeUnknown } from '#/api/pipeline/send-once';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import type { RegistrationConfig } from '#/api/platform-layer/registration';
import { AppError } from '#/core/errors/app-error';
import { playerNumberOf } from '#/core/events/handlers/player-identity';
import { getLogger } from '#/core/logger/logger';
import { afterNavigation } from '#/core/navigation/root-navigation';
import type { ApiErrorResult } from '#/core/requests/caches';
import { setSignalValue } from '#/core/signals';
import { Toast } from '#/core/toast';
import { translate, translateServed } from '#/core/translation/i18n';
import { type LoginAttempt, userInstance } from '#/features/auth/entry';
import { dispatchTrackingRegistrationError } from '#/tracking/dispatchers/errors';
import { finishRegistration } from '../finish-registration';
import { type RegistrationData, setErrors, useRegistrationForm } from '../form/registration-form';
import { claimAccount, resumeRegistration } from '../resume-registration';
import { getStepRoute } from '../steps/step-routes';
import { useOstrixRegistration } from '../use-ostrix-registration';
import { buildPayload, findStepOf } from './payload';
import { logPayload } from './payload-log';
import { readRefusal } from './refusal';

/** Sends the form once and goes on with what came of it. */
export function useSubmit(config: RegistrationConfig) {
  const form = useRegistrationForm();
  const navigation = useNavigation();
  const openAccount = useOstrixRegistration();
  const { affiliateData } = useAffiliateTracking();

  /** Nothing is sent twice on a guess. False when there is no account after all. */
  const resume = async (payload: RegistrationData): Promise<boolean> => {
    const isThere = await resumeRegistration(describe(payload));
    setSignalValue(form.isOutcomeUnknown, isThere === undefined);
    return isThere !== false;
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

  const register = async (attempt: LoginAttempt) => {
    let payload: RegistrationData | undefined;
    try {
      payload = buildPayload(form.data.peek(), config.steps, affiliateData);
      logPayload(config, payload);
      const authData = await openAccount(payload);
      if (attempt.isOver()) return;
      await finishRegistration({
        ...describe(payload),
        ecrExternalId: playerNumberOf(authData.userInfo),
        logIn() {
          userInstance().loginHandler({ attempt, authData });
          return true;
        },
      });
    } catch (failure) {
      if (!payload) return showRefusal(failure);
      if (!isOutcomeUnknown(failure as Partial<ApiErrorResult>)) {
        if (!(await claimAccount(describe(payload)))) await showRefusal(failure);
      } else if (!(await resume(payload))) {
        const message = translate('errors.errorOccurredTryAgain');
        Toast.error({ title: translate('errors.networkError'), message });
      }
    }
  };

  return {
    submit: () => userInstance().attemptLogin(register),
    /** True when there is nothing more to do. Comes before any check: a new account makes its own phone a taken one. */
    resumeLost: async () =>
      form.isOutcomeUnknown.peek() &&
      (await resume(buildPayload(form.data.peek(), config.steps, affiliateData))),
  };
}

/** Whoever wanted no offers is asked once more how they may come. */
const describe = (payload: RegistrationData) => ({
  formData: payload,
  email: String(payload.emailID),
  password: String(payload.password),
  redirects:
    String(payload.emailAndMobileSubscribed) === 'true'
      ? []
      : [{ screen: 'PostRegistrationOptOutModal' } as const],
});
