import type { RegistrationField, RegistrationStep } from '#/api/platform-layer/registration';
import { AppError } from '#/core/errors/app-error';
import { transformDateFormat } from '#/core/forms/dates';
import type { ErrorMap } from '#/core/forms/validate';
import { getLogger } from '#/core/logger/logger';
import { Toast } from '#/core/toast';
import { getAllFields, getFormat, toDatePattern } from './field-config';
import { changeData, type RegistrationData, type RegistrationForm, setErrors } from './registration-form';

/**
 * Writes what the player typed or chose, by default as the field's own value; with the country goes what was entered
 * for the one before.
 */
export function changeValue(
  form: RegistrationForm,
  steps: readonly RegistrationStep[],
  field: RegistrationField,
  typed: unknown,
  name = field.providerFieldName,
): void {
  const value = typeof typed === 'string' ? transformTextByCase(field.case, typed) : typed;
  const data = form.data.peek();
  if (value === data[name]) return;

  const dependents = name === 'countryCode' ? readDependents(field) : [];
  const errors = form.errors.peek();
  changeData(form, { ...followCountry(dependents, steps, data, errors, value), [name]: value });
  // What was said of a known address and its password does not hold for another one of either.
  const isRetry = ['emailID', 'password'].includes(name) && errors.emailID === 'errors.emailExists';
  if (isRetry) Toast.hide();
  const outdated = [name, ...dependents, ...(isRetry ? ['emailID'] : [])];
  setErrors(form, Object.fromEntries(outdated.map((one) => [one, null])));
}

export function transformTextByCase(rule: RegistrationField['case'], text: string): string {
  if (rule === 'lowercase') return text.toLowerCase();
  return rule === 'uppercase' ? text.toUpperCase() : text;
}

function readDependents({ thirdPartyVerificationMeta }: RegistrationField): string[] {
  const dependantFieldsString = thirdPartyVerificationMeta?.dependentFields;
  if (!dependantFieldsString) return [];
  try {
    const names: unknown = JSON.parse(String(dependantFieldsString));
    return Array.isArray(names) ? names.map(String) : [];
  } catch (error) {
    const message = '[OstrixRegistration] Could not parse dependentFields data';
    getLogger().error(new AppError(message, 'UseVexaInputFieldStateError'), { error, dependantFieldsString });
    return [];
  }
}

/** The new values of what depends on the country; a calling code does so without being a field. */
function followCountry(
  dependents: readonly string[],
  steps: readonly RegistrationStep[],
  data: RegistrationData,
  errors: ErrorMap,
  country: unknown,
): RegistrationData {
  const fields = getAllFields(steps);
  const changes = dependents
    .filter((name) => data[name])
    .map((name): RegistrationData => {
      const field = fields.find(({ providerFieldName }) => providerFieldName === name);
      if (field?.type === 'date' || (field && name === 'dob')) {
        return { [name]: convertDate(field, data, country) };
      }
      if (name !== 'phoneNumber' && name !== 'phoneIsdCode') return { [name]: undefined };
      // A good number may be a foreign one; without a number the calling code follows the country.
      const isKept = Boolean(data.phoneNumber) && !errors.phoneNumber;
      return isKept ? {} : { phoneNumber: undefined, phoneIsdCode: undefined };
    });
  return Object.assign({}, ...changes);
}

/** The same day in the new country's layout; a day that is not whole yet has to be typed again. */
function convertDate(field: RegistrationField, data: RegistrationData, country: unknown): unknown {
  const date = data[field.providerFieldName];
  const sourceFormat = toDatePattern(getFormat(field, data.countryCode));
  const targetFormat = toDatePattern(getFormat(field, country));
  if (sourceFormat === targetFormat) return date;
  try {
    return transformDateFormat({ date: String(date), sourceFormat, targetFormat });
  } catch {
    return undefined;
  }
}
