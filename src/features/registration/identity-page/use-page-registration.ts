import { useRef } from 'react';
import { useGetBlacklistedCountriesQuery } from '#/api/static-files/endpoints';
import { OCSE_REGISTRATION_ERROR } from '#/constants/errors';
import { LEGISLATIONS } from '#/constants/legislations';
import { selectFeatureFlags } from '#/core/app-slice/selectors';
import { AppError } from '#/core/errors/app-error';
import { checkEmailWithBackOffice } from '#/core/forms/remote-checks';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { selectCentralSelfExclusionErrorsConfig } from '#/core/remote-config/selectors';
import type { ApiErrorResult } from '#/core/requests/caches';
import { service } from '#/core/services';
import { useAppSelector } from '#/core/store/hooks';
import { getState } from '#/core/store/store';
import { stripNonNumeric } from '#/core/utils/strings';
import { showOCSEModalSignal, userInstance } from '#/features/auth/entry';
import { dispatchTrackingRegistrationError } from '#/tracking/dispatchers/errors';
import { finishRegistration } from '../finish-registration';
import { findAccount, isOutcomeUnknown } from '../lost-answer';
import { mapRegilyToOstrixFormData, prepareRegilyAttributes } from '../payload/identity-page-data';
import { useOstrixRegistration } from '../use-ostrix-registration';
import type { RegistrationAnswers } from './messages';
import {
  blockedCitizenship,
  explainFailure,
  getErrorCode,
  type Refusal,
  refusedEmail,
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
  const { data: blocked } = useGetBlacklistedCountriesQuery({ lang: useAppSelector(selectAppLang) });
  /** Nothing until the page has asked about an address. */
  const emailFailures = useRef<number>(undefined);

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

  const openAccount = async ({ mapped, consent }: RegistrationAnswers): Promise<Outcome> => {
    const formData = mapRegilyToOstrixFormData(mapped, consent);
    const refusal = await findObstacle(formData, mapped.citizenship);
    if (refusal) return { refusal };

    const { email } = mapped;
    const finish = (id: string, logIn: () => boolean | Promise<boolean>) => ({
      finish: () => finishRegistration({ formData, ecrExternalId: stripNonNumeric(id), email, logIn }),
    });
    try {
      const authData = await register(formData, prepareRegilyAttributes(mapped));
      return finish(String(authData.userInfo?.user?.id ?? ''), () => {
        userInstance().loginHandler({ authData });
        return true;
      });
    } catch (failure) {
      const id = isOutcomeUnknown(failure as ApiErrorResult) ? await findAccount(email) : undefined;
      if (!id) throw failure;
      const creds = { email, password: String(mapped.password) };
      return finish(id, async () => (await userInstance().login({ creds, skipToastErrMsg: true })).isSuccess);
    }
  };

  return {
    async checkEmail(email: string): Promise<Refusal | undefined> {
      emailFailures.current ??= 0;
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
