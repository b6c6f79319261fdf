import { useRef, useState } from 'react';
import { registrationApi } from '#/api/back-office/registration';
import { isOutcomeUnknown } from '#/api/pipeline/send-once';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import { termsApi } from '#/api/platform-layer/terms';
import { useTnc } from '#/api/platform-layer/use-terms';
import { AppError } from '#/core/errors/app-error';
import type { FormValues, useForm } from '#/core/forms/use-form';
import { getLogger } from '#/core/logger/logger';
import type { ApiErrorResult } from '#/core/requests/caches';
import { useAppDispatch } from '#/core/store/hooks';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { extractCountryCode } from '#/core/utils/strings';
import { type LegacyFormData, prepareRegistrationFormData } from '../payload/legacy-form';
import {
  claimAccount,
  enterNewAccount,
  resumeRegistration,
  type SentRegistration,
} from '../resume-registration';
import { composeBirthDate } from './birthday';
import { useSignup } from './signup-context';

/** Opens the account in the back office, once for each press, and lets the player in. */
export function useJoin({ submit }: Pick<ReturnType<typeof useForm<string>>, 'submit'>) {
  const dispatch = useAppDispatch();
  const { step1Data } = useSignup();
  const { affiliateData } = useAffiliateTracking();
  const tnc = useTnc().currentData?.id;
  /** Sent, but nobody knows what came of it. */
  const unsettled = useRef<SentRegistration>(undefined);
  const [isBusy, setIsBusy] = useState(false);

  const acknowledgeTerms = async () => {
    if (tnc === undefined) return;
    try {
      await dispatch(termsApi.endpoints.acknowledgeTnc.initiate({ tnc }, { track: false })).unwrap();
    } catch (failure) {
      getLogger().error(new AppError('Could not accept TNC', 'AcknowledgeTncError', failure));
    }
  };

  /** False when there is no account after all. */
  const resume = async (sent: SentRegistration): Promise<boolean> => {
    const isThere = await resumeRegistration(sent);
    unsettled.current = isThere === undefined ? sent : undefined;
    if (isThere) acknowledgeTerms();
    return isThere !== false;
  };

  const openAccount = async (sent: SentRegistration) => {
    const { status, ecrExternalID } = await dispatch(
      registrationApi.endpoints.registration.initiate(sent.formData, { track: false }),
    ).unwrap();
    if (status !== 'SUCCESS' || !ecrExternalID) {
      Toast.error({ message: translate('errors.somethingWentWrong') });
    } else if (await enterNewAccount(ecrExternalID, sent)) {
      acknowledgeTerms();
    }
  };

  const register = async (values: FormValues<string>) => {
    const filled = { ...step1Data.peek(), ...values } as unknown as LegacyFormData;
    const areaCountryCode = extractCountryCode(filled.areaCountryCode);
    const formData = prepareRegistrationFormData(
      { ...filled, areaCountryCode, dob: composeBirthDate(values) },
      affiliateData,
    );
    const sent = { formData, email: formData.emailID, password: formData.password };
    try {
      await openAccount(sent);
    } catch (failure) {
      getLogger().error(new AppError('Registration error', 'RegistrationError', failure));
      if (!isOutcomeUnknown(failure as ApiErrorResult)) {
        if (await claimAccount(sent)) acknowledgeTerms();
        return;
      }
      if (await resume(sent)) return;
      const message = translate('errors.errorOccurredTryAgain');
      Toast.error({ title: translate('errors.networkError'), message });
    }
  };

  return {
    isBusy,
    async join() {
      // First of all, because a new account makes its own phone number a taken one.
      if (unsettled.current) {
        setIsBusy(true);
        const isSettled = await resume(unsettled.current);
        setIsBusy(false);
        if (isSettled) return;
      }
      await submit(register);
    },
  };
}
