import type { AffiliateData } from '#/api/platform-layer/affiliate-tag';
import type { RegistrationStep } from '#/api/platform-layer/registration';
import { lookup } from '#/constants/table';
import { transformDateFormat } from '#/core/forms/dates';
import { selectStatesList } from '#/core/player/selectors';
import { getState } from '#/core/store/store';
import { extractCountryCode } from '#/core/utils/strings';
import { getAllFields, getBirthDatePattern, getFields, isForCountry } from '../form/field-config';
import type { RegistrationData } from '../form/registration-form';
import { checkIsTestUser } from '../payload/test-user';

const FIELDS = 'FIELDS';

/** What the form holds, as the platform layer takes it. Fails with a translation key for an impossible date. */
export function getFormData(values: RegistrationData, steps: readonly RegistrationStep[]): RegistrationData {
  const { mobileIsdCode, phoneIsdCode, phoneNumber, mobileNumber, dob, state, ...others } = values;
  const country = values.countryCode;
  const hidden = getAllFields(steps)
    .filter((field) => !isForCountry(field, country))
    .map(({ providerFieldName }) => providerFieldName);
  const shown = Object.entries(others).filter(([name]) => !hidden.includes(name));

  const callingCode = extractCountryCode(String(mobileIsdCode || phoneIsdCode || ''));
  const sourceFormat = getBirthDatePattern(steps, country);
  const stateName =
    selectStatesList(String(country))(getState()).find(({ stateCode }) => stateCode === state)?.stateName ??
    state;
  return {
    ...Object.fromEntries(shown),
    ...(callingCode && { mobileIsdCode: callingCode, phoneIsdCode: callingCode }),
    ...(phoneNumber ? { phoneNumber, mobileNumber: phoneNumber } : undefined),
    ...(dob
      ? { dob: sourceFormat ? transformDateFormat({ date: String(dob), sourceFormat }) : dob }
      : undefined),
    ...(stateName && !hidden.includes('state') ? { state: stateName } : undefined),
  };
}

const stepsWithFields = (steps: readonly RegistrationStep[]) => steps.filter(({ type }) => type === FIELDS);

/** Fields that nobody sees: the app fills them in. */
export const getShadowFields = (steps: readonly RegistrationStep[]): string[] =>
  getAllFields(stepsWithFields(steps))
    .filter(({ type }) => type === 'shadow')
    .map(({ providerFieldName }) => providerFieldName);

/** Only names that the app has a value for: an empty one would wipe what the player typed. */
export function getShadowFieldsData(
  names: readonly string[],
  form: RegistrationData,
  { affiliateId, trackerId, bannerId }: AffiliateData,
): RegistrationData {
  const email = String(form.emailID ?? '');
  const values = {
    screenName: email,
    isTestUser: checkIsTestUser(email),
    affiliateId,
    trackerId,
    bannerId: bannerId || '{}',
    channel: 'native',
    subChannel: 'Android',
    mobileNumber: form.phoneNumber,
    phoneNumber: form.mobileNumber,
    mobileIsdCode: form.phoneIsdCode,
    phoneIsdCode: form.mobileIsdCode,
  };
  return Object.fromEntries(
    names.filter((name) => name in values).map((name) => [name, lookup(values, name)]),
  );
}

/** The names that the operator expects from a player of the country. */
export const getOstrixRegistrationFields = (steps: readonly RegistrationStep[], country: unknown): string[] =>
  getAllFields(stepsWithFields(steps))
    .filter((field) => isForCountry(field, country))
    .map(({ providerFieldName }) => providerFieldName);

/** The first step that holds one of the fields. */
export function findStepOf(steps: readonly RegistrationStep[], names: readonly string[]): number | undefined {
  const index = steps.findIndex((step) =>
    getFields(step.fields).some(
      ({ providerFieldName, type }) => type !== 'shadow' && names.includes(providerFieldName),
    ),
  );
  return index < 0 ? undefined : index;
}

/** All that is sent: what the player entered, and over it what the app knows. */
export function buildPayload(
  values: RegistrationData,
  steps: readonly RegistrationStep[],
  affiliate: AffiliateData,
): RegistrationData {
  const form = getFormData(values, steps);
  return { ...form, ...getShadowFieldsData(getShadowFields(steps), form, affiliate) };
}
