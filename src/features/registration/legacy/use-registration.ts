import { registrationApi } from '#/api/back-office/registration';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import { useTnc } from '#/api/platform-layer/use-terms';
import { acknowledgeTerms } from '#/api/player/acknowledge-terms';
import { AppError } from '#/core/errors/app-error';
import type { FormValues } from '#/core/forms/use-form';
import { getLogger } from '#/core/logger/logger';
import { staticFilesApi } from '#/core/requests/static-files';
import { getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { extractCountryCode } from '#/core/utils/strings';
import { explainLostAnswer, type OpenedAccount, type Registration } from '../open-account';
import { type LegacyFormData, prepareRegistrationFormData } from '../payload/legacy-form';
import { composeBirthDate } from './birthday';
import { useSignup } from './signup-context';

/** Makes the registration with the back office of what both steps hold. */
export function useRegistration() {
  const { step1Data } = useSignup();
  const { affiliateData } = useAffiliateTracking();
  const tnc = useTnc().currentData?.id;

  return async (values: FormValues<string>): Promise<Registration> => {
    await loadCurrencies();
    const filled = { ...step1Data.peek(), ...values } as unknown as LegacyFormData;
    const areaCountryCode = extractCountryCode(filled.areaCountryCode);
    const formData = prepareRegistrationFormData(
      { ...filled, areaCountryCode, dob: composeBirthDate(values) },
      affiliateData,
    );
    return {
      formData,
      email: formData.emailID,
      password: formData.password,
      send: () => send(formData),
      // The player has been told by the check of the answer.
      onRefused: report,
      onNoAnswer(reason) {
        report(reason);
        explainLostAnswer(reason);
      },
      onJoined() {
        if (tnc === undefined) return;
        acknowledgeTerms(tnc).catch((failure) =>
          getLogger().error(new AppError('Could not accept TNC', 'AcknowledgeTncError', failure)),
        );
      },
    };
  };
}

/** The account keeps the currency that it begins with. */
const loadCurrencies = () =>
  getStore().dispatch(
    staticFilesApi.endpoints.getAvailableCurrencies.initiate(undefined, { subscribe: false }),
  );

async function send(formData: object): Promise<OpenedAccount> {
  const { status, ecrExternalID } = await getStore()
    .dispatch(registrationApi.endpoints.registration.initiate(formData, { track: false }))
    .unwrap();
  if (status === 'SUCCESS' && ecrExternalID) return { ecrExternalId: ecrExternalID };
  Toast.error({ message: translate('errors.somethingWentWrong') });
  throw new Error('The answer names no account');
}

const report = (cause: unknown) =>
  getLogger().error(new AppError('Registration error', 'RegistrationError', cause));
