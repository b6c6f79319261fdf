import type { AffiliateData } from '#/api/platform-layer/affiliate-tag';
import type { RegistrationStep } from '#/api/platform-layer/registration';
import { lookup } from '#/constants/table';
import { transformDateFormat } from '#/core/forms/dates';
import { getLogger } from '#/core/logger/logger';
import { selectStatesList } from '#/core/player/selectors';
import { getState } from '#/core/store/store';
import { extractCountryCode } from '#/core/utils/strings';
import { getAllFields, getBirthDatePattern, getFields, isForCountry } from '../form/field-config';
import type { RegistrationData } from '../form/registration-form';
import { checkIsTestUser } from '../payload/test-user';

const FIELDS = 'FIELDS';

/** What the form holds, as the platform layer takes it. Fails with a translation key for an impossible date. */
export function getFormData(values: RegistrationData, steps: readonly RegistrationStep[]): RegistrationData {
  const country = values.countryCode;
  const { mobileIsdCode, phoneIsdCode, phoneNumber, mobileNumber, dob, state, ...others } =
    Object.fromEntries(
      Object.entries(values)
        .filter(([name]) => !isHidden(name, steps, country))
        .map(([name, value]) => [name, name === 'password' ? value : trim(value)]),
    );

  // It goes with the number, also where it is no field of its own.
  const callingCode = isHidden('phoneNumber', steps, country)
    ? ''
    : extractCountryCode(String(mobileIsdCode || phoneIsdCode || ''));
  const sourceFormat = getBirthDatePattern(steps, country);
  const stateName =
    selectStatesList(String(country))(getState()).find(({ stateCode }) => stateCode === state)?.stateName ??
    state;
  return {
    ...others,
    ...(callingCode && { mobileIsdCode: callingCode, phoneIsdCode: callingCode }),
    ...(phoneNumber ? { phoneNumber, mobileNumber: phoneNumber } : undefined),
    ...(dob
      ? { dob: sourceFormat ? transformDateFormat({ date: String(dob), sourceFormat }) : dob }
      : undefined),
    ...(stateName ? { state: stateName } : undefined),
  };
}

/** The checks read a text without the blank that keyboards add after a suggestion; the account must have the same. */
const trim = (value: unknown) => (typeof value === 'string' ? value.trim() : value);

/** A property may have a field for each group of countries. */
function isHidden(name: string, steps: readonly RegistrationStep[], country: unknown): boolean {
  const fields = getAllFields(steps).filter(({ providerFieldName }) => providerFieldName === name);
  return fields.length > 0 && !fields.some((field) => isForCountry(field, country));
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
  for (const name of names) {
    if (name in values || name in form) continue;
    getLogger().warn(`Ostrix Registration encountered unexpected shadow field - ${name}`);
  }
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
