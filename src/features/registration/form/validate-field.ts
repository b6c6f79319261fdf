import type { RegistrationField, RegistrationStep } from '#/api/platform-layer/registration';
import {
  getErrorTranslationFromResponseKey,
  OSTRIX_REGISTRATION_INVALID_INPUT_TRANSLATION_MAP,
} from '#/constants/registration-errors';
import { lookup } from '#/constants/table';
import { AppError } from '#/core/errors/app-error';
import { isStillAsked } from '#/core/forms/companions';
import { string } from '#/core/forms/schema';
import { createValidationSchema, type FieldError, validateAsync } from '#/core/forms/validate';
import { selectAppLang } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { getState } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { getCountryIsoCodeFromCallingCode } from '#/core/utils/strings';
import { generateRegexFromFormat } from '../masks/mask';
import { isHalfTyped } from '../masks/template';
import { getBirthDatePattern, transformExternalConfig } from './field-config';
import { type RegistrationData, type RegistrationForm, setError, setValidating } from './registration-form';

const EMAIL_EXISTS = 'errors.emailExists';

const RULES = {
  emailID: () => string().emailExternalValidation().fieldExternalValidation(),
  phoneNumber: () => string().phoneValidation().phoneAvailabilityCheck().fieldExternalValidation(),
};

/**
 * Checks one field and shows what is wrong with it; resolves to the error. An answer counts only for the value that
 * was asked about. An e-mail with an account is no error here: the step then logs its owner in.
 */
export async function validateField(
  form: RegistrationForm,
  steps: readonly RegistrationStep[],
  field: RegistrationField,
): Promise<FieldError> {
  const name = field.providerFieldName;
  const asked = form.data.peek();
  if (field.isOptional && !asked[name]) {
    setError(form, name, null);
    return undefined;
  }
  if (field.isOptional && !field.hasValidation && !isUnfinished(field, asked)) return undefined;

  setValidating(form, name, true);
  let found: FieldError;
  try {
    found = await findError(field, asked, getBirthDatePattern(steps, asked.countryCode));
  } finally {
    setValidating(form, name, false);
  }
  const isKnown = found === EMAIL_EXISTS;
  const error = isKnown ? null : found;
  if (!isStillAsked(name, asked, form.data.peek())) return error;
  if (name === 'emailID') form.isEmailKnown.value = isKnown;
  setError(form, name, error ?? null);
  return error;
}

/** Only fields that are typed over a layout have a sign for what is yet to be typed. */
const isUnfinished = ({ type, providerFieldName }: RegistrationField, data: RegistrationData) =>
  (type === 'pattern' || type === 'date') && isHalfTyped(data[providerFieldName]);

export async function findError(
  field: RegistrationField,
  data: RegistrationData,
  dobFormat: string | undefined,
): Promise<FieldError> {
  const name = field.providerFieldName;
  const invalid =
    lookup(OSTRIX_REGISTRATION_INVALID_INPUT_TRANSLATION_MAP, name)?.inputInvalid ?? 'errors.inputInvalid';
  if (isUnfinished(field, data)) return invalid;

  try {
    const rule = lookup(RULES, name)?.() ?? string().nullable().fieldExternalValidation();
    const expression = findExpression(field, data);
    const schema = expression ? rule.matches(new RegExp(expression), invalid) : rule;
    const companions =
      name === 'phoneNumber' ? { phoneIsdCode: data.phoneIsdCode } : name === 'dob' ? { dobFormat } : {};
    const found = await validateAsync(createValidationSchema(name, schema), {
      [name]: data[name],
      ...companions,
    });
    const error = lookup(found, name);
    return typeof error === 'string' ? getErrorTranslationFromResponseKey(error, name) : error;
  } catch (failure) {
    getLogger().error(new AppError('Error while validating field', 'FieldThirdPartyValidation', failure));
    Toast.error({ message: translate('snackbar.error') });
    return undefined;
  }
}

/** The operator's expression for the field; fields with a layout have at least that one's. */
function findExpression(field: RegistrationField, data: RegistrationData): string | undefined {
  const { matches, format } = transformExternalConfig(field.thirdPartyVerificationMeta);
  const country = String(data.countryCode);
  const key =
    field.providerFieldName === 'phoneNumber'
      ? getCountryIsoCodeFromCallingCode(String(data.phoneIsdCode ?? '')) || selectAppLang(getState())
      : country;
  const own = lookup(matches, key);
  if (own || field.type !== 'pattern') return own ?? matches.DEFAULT;

  const ofCountry = lookup(format, country);
  const layout = ofCountry ?? format.DEFAULT;
  if (!layout) return matches.DEFAULT;
  const expression = generateRegexFromFormat(layout);
  if (ofCountry) reportMissingExpression(field.providerFieldName, expression);
  return expression;
}

const reportMissingExpression = (name: string, expression: string) =>
  getLogger().errorOnce(
    new AppError(
      `[Ostrix Registration] Misconfiguration - format provided, regex missed for ${name} field, custom regex generated /${expression}/`,
      'VexaPatternFieldAdvanced',
    ),
  );

/**
 * Checks all fields of a step at once, the optional ones only where something was entered; what the player changes
 * meanwhile is checked, too.
 */
export async function validateStep(
  form: RegistrationForm,
  steps: readonly RegistrationStep[],
  fields: readonly RegistrationField[],
): Promise<boolean> {
  const data = form.data.peek();
  const checked = fields.filter(
    ({ isOptional, providerFieldName }) => !isOptional || Boolean(data[providerFieldName]),
  );
  const errors = await Promise.all(checked.map((field) => validateField(form, steps, field)));
  const isChanged = fields.some(({ providerFieldName: name }) => form.data.peek()[name] !== data[name]);
  return isChanged ? validateStep(form, steps, fields) : errors.every((error) => !error);
}
