import { useRef, useState } from 'react';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import { useGetBlacklistedCountriesQuery } from '#/api/static-files/endpoints';
import { AppError } from '#/core/errors/app-error';
import { checkEmailWithBackOffice, checkPhoneWithBackOffice } from '#/core/forms/remote-checks';
import { usePress } from '#/core/hooks/use-press';
import { selectAppLang } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import {
  isNationalSelfExclusion,
  type LoginAttempt,
  showOCSEModalSignal,
  userInstance,
} from '#/features/auth/entry';
import { dispatchTrackingRegistrationError } from '#/tracking/dispatchers/errors';
import { createAccountOpener, type Outcome } from '../open-account';
import {
  type IdentityPageData,
  mapRegilyToOstrixFormData,
  type PepConsent,
  prepareRegilyAttributes,
} from '../payload/identity-page-data';
import { getShadowFields, getShadowFieldsData } from '../submit/payload';
import { useOstrixRegistration } from '../use-ostrix-registration';
import { useRegistrationConfig } from '../use-registration-config';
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

export interface RegistrationAnswers {
  mapped: IdentityPageData;
  consent?: PepConsent;
}

type FormData = ReturnType<typeof mapRegilyToOstrixFormData>;

interface Verdict {
  refusal?: Refusal;
  /** For the time after the page has been answered, because it closes the page. */
  finish?: () => unknown;
}

/** Checks what the player has filled in on the identity page, and opens the account. */
export function usePageRegistration() {
  const openAccount = useOstrixRegistration();
  const { affiliateData } = useAffiliateTracking();
  const { data: config } = useRegistrationConfig();
  const { data: blocked } = useGetBlacklistedCountriesQuery({ lang: useAppSelector(selectAppLang) });
  const [accounts] = useState(createAccountOpener);
  const isEmailAsked = useRef(false);
  const emailFailures = useRef(0);

  const findObstacle = async (form: FormData, citizenship = ''): Promise<Refusal | undefined> => {
    // Whoever comes without such a question has given none that the page could read.
    const emailError = isEmailAsked.current
      ? await checkEmailWithBackOffice(form.emailID)
      : 'errors.emailInvalid';
    if (emailError) return refusedEmail(emailError);
    if (await checkPhoneWithBackOffice(form.phoneNumber, { parent: form })) return takenPhone();

    const isBlocked = blocked?.blacklist?.some((one) => one.toUpperCase() === citizenship.toUpperCase());
    return isBlocked ? blockedCitizenship() : undefined;
  };

  const open = async ({ mapped, consent }: RegistrationAnswers, attempt: LoginAttempt): Promise<Verdict> => {
    const resumed = await accounts.resume(attempt);
    if (resumed) return toVerdict(resumed);

    const answers = mapRegilyToOstrixFormData(mapped, consent);
    const refusal = await findObstacle(answers, mapped.citizenship);
    if (refusal || attempt.isOver()) return { refusal };

    const hidden = getShadowFields(config?.steps ?? []);
    const formData = { ...answers, ...getShadowFieldsData(hidden, answers, affiliateData) };
    const registration = { formData, email: mapped.email, password: String(mapped.password) };
    return toVerdict(
      await accounts.openOnce(registration, attempt, () =>
        openAccount(formData, prepareRegilyAttributes(mapped)),
      ),
    );
  };

  const [register] = usePress((answers: RegistrationAnswers, reply: (refusal?: Refusal) => void) =>
    userInstance().attemptLogin(async (attempt) => {
      const { refusal, finish } = await open(answers, attempt).catch(readFailure);
      if (refusal) report(refusal);
      reply(refusal);
      await finish?.();
    }),
  );

  return {
    register,
    async checkEmail(email: string): Promise<Refusal | undefined> {
      isEmailAsked.current = true;
      const error = await checkEmailWithBackOffice(email);
      if (!error) return undefined;
      emailFailures.current += 1;
      const isLast = emailFailures.current >= MAX_EMAIL_FAILURES;
      const refusal = refusedEmail(error, isLast ? 'close' : 'back');
      if (isLast) dispatchTrackingRegistrationError({ errorMessage: refusal.message });
      return refusal;
    },
  };
}

/** After a lost answer the player can try again. */
const toVerdict = ({ enter, reason }: Outcome): Verdict => ({
  finish: enter,
  refusal: reason && registrationError(translate(reason), 'back'),
});

function readFailure(failure: unknown): Verdict {
  if (isNationalSelfExclusion(getErrorCode(failure), 'registrationErrors')) {
    return {
      finish() {
        showOCSEModalSignal.value = true;
      },
    };
  }
  return { refusal: { ...explainFailure(failure), cause: failure } };
}

function report({ message: errorMessage, errorCode, cause }: Refusal): void {
  dispatchTrackingRegistrationError({ errorMessage, errorCode });
  getLogger().error(new AppError('Registration failed', 'RegilyRegistrationScreen', cause));
}
