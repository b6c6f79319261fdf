import { useRef, useState } from 'react';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import { useGetBlacklistedCountriesQuery } from '#/api/static-files/endpoints';
import { AppError } from '#/core/errors/app-error';
import { checkEmailWithBackOffice, checkPhoneWithBackOffice } from '#/core/forms/remote-checks';
import { selectAppLang } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { isNationalSelfExclusion } from '#/features/auth/entry';
import { dispatchTrackingRegistrationError } from '#/tracking/dispatchers/errors';
import { createAccountOpener, isFormOpen, type Registration } from '../open-account';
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

/** Nothing is in the way of the player, or this is. */
type Reply = (refusal?: Refusal) => void;

/** Checks what the player has filled in on the identity page, and opens the account. */
export function usePageRegistration(onExcluded: () => void) {
  const openAccount = useOstrixRegistration();
  const { affiliateData } = useAffiliateTracking();
  const { data: config } = useRegistrationConfig();
  const { data: blocked } = useGetBlacklistedCountriesQuery({ lang: useAppSelector(selectAppLang) });
  const [accounts] = useState(createAccountOpener);
  const isEmailAsked = useRef(false);
  const emailFailures = useRef(0);

  const findObstacle = async (
    form: ReturnType<typeof mapRegilyToOstrixFormData>,
    citizenship = '',
  ): Promise<Refusal | undefined> => {
    // Whoever comes without such a question has given none that the page could read.
    const emailError = isEmailAsked.current
      ? await checkEmailWithBackOffice(form.emailID)
      : 'errors.emailInvalid';
    if (emailError) return refusedEmail(emailError);
    if (await checkPhoneWithBackOffice(form.phoneNumber, { parent: form })) return takenPhone();

    const isBlocked = blocked?.blacklist?.some((one) => one.toUpperCase() === citizenship.toUpperCase());
    return isBlocked ? blockedCitizenship() : undefined;
  };

  const prepare = async (
    { mapped, consent }: RegistrationAnswers,
    reply: Reply,
    refuse: (refusal: Refusal) => void,
  ): Promise<Registration | undefined> => {
    const answers = mapRegilyToOstrixFormData(mapped, consent);
    const obstacle = await findObstacle(answers, mapped.citizenship);
    if (obstacle) {
      refuse(obstacle);
      return undefined;
    }
    const hidden = getShadowFieldsData(getShadowFields(config?.steps ?? []), answers, affiliateData);
    const formData = { ...answers, ...hidden };
    return {
      formData,
      email: answers.emailID,
      password: String(mapped.password),
      send: () => openAccount(formData, prepareRegilyAttributes(mapped)),
      onRefused(failure) {
        if (isNationalSelfExclusion(getErrorCode(failure), 'registrationErrors')) {
          reply();
          // The notice closes whatever is open, which by then may be a game.
          if (isFormOpen()) onExcluded();
        } else refuse({ ...explainFailure(failure), cause: failure });
      },
      onNoAnswer: (reason) => refuse(registrationError(translate(reason), 'back')),
      // It closes the page.
      onOpened: reply,
    };
  };

  return {
    accounts,
    /** Only the first reply counts. */
    async register(answers: RegistrationAnswers, reply: Reply): Promise<void> {
      const refuse = (refusal: Refusal) => {
        report(refusal);
        reply(refusal);
      };
      // The page is all steps in one, and the player may read the terms above it.
      await accounts.press(
        () =>
          prepare(answers, reply, refuse).catch((failure): undefined => {
            refuse({ ...explainFailure(failure), cause: failure });
          }),
        () => true,
      );
      // Whoever began a login meanwhile and closed it again still has the page before them.
      if (!accounts.isBusy.peek())
        reply(registrationError(translate('errors.errorOccurredTryAgain'), 'back'));
    },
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

function report({ message: errorMessage, errorCode, cause }: Refusal): void {
  dispatchTrackingRegistrationError({ errorMessage, errorCode });
  getLogger().error(new AppError('Registration failed', 'RegilyRegistrationScreen', cause));
}
