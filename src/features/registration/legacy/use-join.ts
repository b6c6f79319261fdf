import { registrationApi } from '#/api/back-office/registration';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import type { Terms } from '#/api/platform-layer/terms';
import { useTnc } from '#/api/platform-layer/use-terms';
import { acknowledgeTerms } from '#/api/player/acknowledge-terms';
import { AppError } from '#/core/errors/app-error';
import type { FormValues, useForm } from '#/core/forms/use-form';
import { usePress } from '#/core/hooks/use-press';
import { getLogger } from '#/core/logger/logger';
import { rememberPlace } from '#/core/navigation/root-navigation';
import { staticFilesApi } from '#/core/requests/static-files';
import { getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { extractCountryCode } from '#/core/utils/strings';
import { type LoginAttempt, userInstance } from '#/features/auth/entry';
import { explainLostAnswer, type OpenedAccount, type Outcome } from '../open-account';
import { type LegacyFormData, prepareRegistrationFormData } from '../payload/legacy-form';
import { composeBirthDate } from './birthday';
import { useSignup } from './signup-context';

/** Opens the account in the back office, once for each press, and lets the player in. */
export function useJoin({ submit }: Pick<ReturnType<typeof useForm<string>>, 'submit'>) {
  const { step1Data, accounts } = useSignup();
  const { affiliateData } = useAffiliateTracking();
  const tnc = useTnc().currentData?.id;

  const register = async (values: FormValues<string>, attempt: LoginAttempt) => {
    const filled = { ...step1Data.peek(), ...values } as unknown as LegacyFormData;
    const areaCountryCode = extractCountryCode(filled.areaCountryCode);
    const formData = prepareRegistrationFormData(
      { ...filled, areaCountryCode, dob: composeBirthDate(values) },
      affiliateData,
    );
    const registration = { formData, email: formData.emailID, password: formData.password };
    await accounts
      .openOnce(registration, attempt, () => send(formData))
      .then((outcome) => goOn(outcome, tnc), logRefusal);
  };

  const [join, isBusy] = usePress(() =>
    userInstance().attemptLogin(async (attempt) => {
      const isHere = rememberPlace();
      // First of all, because a new account makes its own phone number a taken one.
      const resumed = await accounts.resume(attempt);
      if (resumed) return goOn(resumed, tnc);
      await submit(async (values) => {
        await loadCurrencies();
        if (isHere()) await register(values, attempt);
      });
    }),
  );
  return { join, isBusy };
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

async function goOn({ enter, reason }: Outcome, tnc: Terms['id'] | undefined): Promise<void> {
  if (reason) explainLostAnswer(reason);
  if (!(await enter?.()) || tnc === undefined) return;
  acknowledgeTerms(tnc).catch((failure) =>
    getLogger().error(new AppError('Could not accept TNC', 'AcknowledgeTncError', failure)),
  );
}

/** The player has been told by the check of the answer. */
const logRefusal = (failure: unknown) =>
  getLogger().error(new AppError('Registration error', 'RegistrationError', failure));
