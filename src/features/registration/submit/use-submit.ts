import { StackActions } from '@react-navigation/native';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import type { RegistrationConfig } from '#/api/platform-layer/registration';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { afterNavigation } from '#/core/navigation/root-navigation';
import { useNavigation } from '#/core/navigation/use-navigation';
import { Toast } from '#/core/toast';
import { translate, translateServed } from '#/core/translation/i18n';
import { type LoginAttempt, userInstance } from '#/features/auth/entry';
import { dispatchTrackingRegistrationError } from '#/tracking/dispatchers/errors';
import { type RegistrationData, setErrors, useRegistrationForm } from '../form/registration-form';
import { explainLostAnswer, type Outcome, type Registration } from '../open-account';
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
    const payload = buildPayload(form.data.peek(), config.steps, affiliateData);
    logPayload(config, payload);
    return form.accounts.openOnce(describe(payload), attempt, () => openAccount(payload));
  };

  return {
    submit: () => userInstance().attemptLogin((attempt) => register(attempt).then(goOn, showRefusal)),
    /** True when there is nothing more to do. Comes before any check: a new account makes its own phone a taken one. */
    resumeLost: () =>
      userInstance().attemptLogin(async (attempt) => {
        const resumed = await form.accounts.resume(attempt);
        if (resumed) await goOn(resumed);
        return resumed !== undefined;
      }),
  };
}

async function goOn({ enter, reason }: Outcome): Promise<void> {
  if (reason) explainLostAnswer(reason);
  await enter?.();
}

/** Whoever wanted no offers is asked once more how they may come. */
const describe = (payload: RegistrationData): Registration => ({
  formData: payload,
  email: String(payload.emailID),
  password: String(payload.password),
  redirects:
    String(payload.emailAndMobileSubscribed) === 'true'
      ? []
      : [{ screen: 'PostRegistrationOptOutModal' } as const],
});
