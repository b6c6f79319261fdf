import { StackActions } from '@react-navigation/native';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import type { RegistrationConfig } from '#/api/platform-layer/registration';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { afterNavigation } from '#/core/navigation/root-navigation';
import { useNavigation } from '#/core/navigation/use-navigation';
import { Toast } from '#/core/toast';
import { translate, translateServed } from '#/core/translation/i18n';
import { dispatchTrackingRegistrationError } from '#/tracking/dispatchers/errors';
import { setErrors, useRegistrationForm } from '../form/registration-form';
import { explainLostAnswer, isFormOpen, type Registration } from '../open-account';
import { getStepRoute } from '../steps/step-routes';
import { useOstrixRegistration } from '../use-ostrix-registration';
import { buildPayload, findStepOf } from './payload';
import { readRefusal } from './refusal';

/** Makes the registration with the platform layer of what all steps hold. */
export function useRegistration(config: RegistrationConfig) {
  const form = useRegistrationForm();
  const navigation = useNavigation();
  const openAccount = useOstrixRegistration();
  const { affiliateData } = useAffiliateTracking();

  const report = (errorMessage: string, details: { code?: number | string; [detail: string]: unknown }) => {
    dispatchTrackingRegistrationError(
      { errorMessage, errorCode: details.code },
      { regStep: config.steps.length },
    );
    getLogger().error(new AppError('Registration failed', 'VexaSubmitButton'), details);
  };

  /** Single fields say what is wrong with them, where the player finds them. */
  const onRefused = async (failure: unknown) => {
    const { code, errors, reason } = readRefusal(failure);
    const names = Object.keys(errors);
    setErrors(form, errors);
    const step = findStepOf(config.steps, names);
    const isHidden = names.length > 0 && step === undefined;
    const message = translateServed(isHidden ? 'errors.somethingWentWrong' : reason);
    report(message || translate('errors.somethingWentWrong'), { code, fields: names, reason });

    if (!isFormOpen()) return;
    if (step !== undefined) await afterNavigation(() => returnTo(step));
    Toast.error({ title: translate('registration.errorHeader'), message });
  };

  /** The player may have gone back by themselves, even further. */
  const returnTo = (step: number) => {
    const openSteps = navigation.getState()?.routes.length ?? 0;
    if (step < openSteps - 1) navigation.dispatch(StackActions.popTo(getStepRoute(step)));
  };

  const prepare = async (): Promise<Registration> => {
    const payload = buildPayload(form.data.peek(), config.steps, affiliateData);
    return {
      formData: payload,
      email: String(payload.emailID),
      password: String(payload.password),
      // Whoever wanted no offers is asked once more how they may come.
      redirects:
        String(payload.emailAndMobileSubscribed) === 'true'
          ? []
          : [{ screen: 'PostRegistrationOptOutModal' }],
      send: () => openAccount(payload),
      onRefused,
      onNoAnswer(reason) {
        report(translate(reason), { reason });
        explainLostAnswer(reason);
      },
    };
  };
  /** Nothing for an impossible date, say, of which the player is told. */
  return () =>
    prepare().catch(async (failure): Promise<undefined> => {
      await onRefused(failure);
    });
}
