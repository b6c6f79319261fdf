import { useRef } from 'react';
import { rememberLogin } from '#/api/pipeline/login';
import { isOutcomeUnknown } from '#/api/pipeline/send-once';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import { useGetBlacklistedCountriesQuery } from '#/api/static-files/endpoints';
import { OCSE_REGISTRATION_ERROR } from '#/constants/errors';
import { LEGISLATIONS } from '#/constants/legislations';
import { selectFeatureFlags } from '#/core/app-slice/selectors';
import { AppError } from '#/core/errors/app-error';
import { playerNumberOf } from '#/core/events/handlers/player-identity';
import { checkEmailWithBackOffice } from '#/core/forms/remote-checks';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { selectCentralSelfExclusionErrorsConfig } from '#/core/remote-config/selectors';
import type { ApiErrorResult } from '#/core/requests/caches';
import { service } from '#/core/services';
import { useAppSelector } from '#/core/store/hooks';
import { getState } from '#/core/store/store';
import { translate } from '#/core/translation/i18n';
import { showOCSEModalSignal, userInstance } from '#/features/auth/entry';
import { dispatchTrackingRegistrationError } from '#/tracking/dispatchers/errors';
import { finishRegistration } from '../finish-registration';
import { findAccount } from '../lost-answer';
import { mapRegilyToOstrixFormData, prepareRegilyAttributes } from '../payload/identity-page-data';
import { claimAccount, enterNewAccount, type SentRegistration } from '../resume-registration';
import { getShadowFields, getShadowFieldsData } from '../submit/payload';
import { useOstrixRegistration } from '../use-ostrix-registration';
import { useRegistrationConfig } from '../use-registration-config';
import type { RegistrationAnswers } from './messages';
import {
  blockedCitizenship,
  explainFailure,
  getErrorCode,
  type Refusal,
  refusedEmail,
  registrationError,
  takenPhone,
} from './refusals';

/** After so many refused addresses the page ends the form. */
const MAX_EMAIL_FAILURES = 2;

type FormData = ReturnType<typeof mapRegilyToOstrixFormData>;

interface Outcome {
  refusal?: Refusal;
  /** For the time after the page has been answered, because it closes the page. */
  finish?: () => void;
}

/** Checks what the player has filled in on the identity page, and opens the account. */
export function usePageRegistration() {
  const register = useOstrixRegistration();
  const { affiliateData } = useAffiliateTracking();
  const { data: config } = useRegistrationConfig();
  const { data: blocked } = useGetBlacklistedCountriesQuery({ lang: useAppSelector(selectAppLang) });
  /** Nothing until the page has asked about an address. */
  const emailFailures = useRef<number>(undefined);
  /** Sent, but nobody knows what came of it. */
  const unsettled = useRef<SentRegistration>(undefined);

  const findObstacle = async (form: FormData, citizenship = ''): Promise<Refusal | undefined> => {
    // Whoever comes without such a question has given none that the page could read.
    const isEmailKnown = emailFailures.current !== undefined;
    const emailError = isEmailKnown ? await checkEmailWithBackOffice(form.emailID) : 'errors.emailInvalid';
    if (emailError) return refusedEmail(emailError);

    const phone = { mobileNumber: form.phoneNumber ?? '', mobileIsdCode: form.mobileIsdCode };
    const answer = await service('fieldChecks')?.checkUserAvailability(phone);
    if (answer?.status !== 'SUCCESS') return takenPhone();

    const isBlocked = blocked?.blacklist?.some((one) => one.toUpperCase() === citizenship.toUpperCase());
    return isBlocked ? blockedCitizenship() : undefined;
  };

  /** What came of a registration whose answer got lost; nothing when there is no account after all. */
  const settle = async (sent: SentRegistration): Promise<Outcome | undefined> => {
    const id = await findAccount(sent.email);
    unsettled.current = id === undefined ? sent : undefined;
    if (id === null) return undefined;
    if (id) return { finish: () => enterNewAccount(id, sent) };
    return { refusal: registrationError(translate('registration.outcomeUnknown'), 'back') };
  };

  const openAccount = async ({ mapped, consent }: RegistrationAnswers): Promise<Outcome> => {
    const settled = unsettled.current && (await settle(unsettled.current));
    if (settled) return settled;

    const answers = mapRegilyToOstrixFormData(mapped, consent);
    const refusal = await findObstacle(answers, mapped.citizenship);
    if (refusal) return { refusal };

    const { email } = mapped;
    const hidden = getShadowFields(config?.steps ?? []);
    const formData = { ...answers, ...getShadowFieldsData(hidden, answers, affiliateData) };
    const isSameLogin = rememberLogin();
    try {
      const authData = await register(formData, prepareRegilyAttributes(mapped));
      const ecrExternalId = playerNumberOf(authData.userInfo);
      const logIn = () =>
        userInstance().attemptLogin(async (attempt) => {
          if (!isSameLogin()) return false;
          userInstance().loginHandler({ attempt, authData });
          return true;
        });
      return { finish: () => finishRegistration({ formData, ecrExternalId, email, logIn }) };
    } catch (failure) {
      const sent = { formData, email, password: String(mapped.password) };
      const isLost = isOutcomeUnknown(failure as Partial<ApiErrorResult>);
      const outcome = isLost ? await settle(sent) : undefined;
      if (outcome) return outcome;
      if (!isLost && (await claimAccount(sent))) return {};
      throw failure;
    }
  };

  return {
    async checkEmail(email: string): Promise<Refusal | undefined> {
      if (emailFailures.current === undefined) emailFailures.current = 0;
      const error = await checkEmailWithBackOffice(email);
      if (!error) return undefined;
      emailFailures.current += 1;
      const isLast = emailFailures.current >= MAX_EMAIL_FAILURES;
      const refusal = refusedEmail(error, isLast ? 'close' : 'back');
      if (isLast) dispatchTrackingRegistrationError({ errorMessage: refusal.message });
      return refusal;
    },

    async register(answers: RegistrationAnswers): Promise<Outcome> {
      try {
        const outcome = await openAccount(answers);
        if (outcome.refusal) report(outcome.refusal);
        return outcome;
      } catch (failure) {
        if (isNationalSelfExclusion(getErrorCode(failure))) {
          return { finish: showSelfExclusionNotice };
        }
        const refusal = explainFailure(failure);
        report(refusal, failure);
        return { refusal };
      }
    },
  };
}

function report({ message: errorMessage, errorCode }: Refusal, cause?: unknown): void {
  dispatchTrackingRegistrationError({ errorMessage, errorCode });
  getLogger().error(new AppError('Registration failed', 'RegilyRegistrationScreen', cause));
}

const showSelfExclusionNotice = () => {
  showOCSEModalSignal.value = true;
};

/** Only where the app has the notice that explains it. */
function isNationalSelfExclusion(errorCode: number | string | undefined): boolean {
  const state = getState();
  const { registrationErrors = [OCSE_REGISTRATION_ERROR] } =
    selectCentralSelfExclusionErrorsConfig(state) ?? {};
  return (
    selectFeatureFlags(state)?.show_ocse_message === true &&
    selectLegislation(state) === LEGISLATIONS.ONTARIO &&
    registrationErrors.includes(String(errorCode))
  );
}
