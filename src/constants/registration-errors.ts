import { lookup } from './table';
import type { TranslationKey } from './translation-keys';

type ValidationTexts = Readonly<Record<string, TranslationKey>>;

/** What a failed check of the platform layer says under a registration field: field, then validation code. */
export const OSTRIX_REGISTRATION_ERROR_TRANSLATION_MAP = {
  firstName: field('errors.firstNameRequired', {
    'minimum-character-length-not-met': 'errors.firstNameMinCharsRequired',
    'maximum-character-length-exceeded': 'errors.firstNameMaxCharsExceeded',
    'contains-special-characters': 'errors.firstNameInvalid',
  }),
  lastName: field('errors.lastNameRequired', {
    'minimum-character-length-not-met': 'errors.lastNameMinCharsRequired',
    'maximum-character-length-exceeded': 'errors.lastNameMaxCharsExceeded',
  }),
  emailID: field('errors.emailRequired', {
    'invalid-email': 'errors.emailInvalid',
  }),
  password: field('errors.passwordRequired', {
    'invalid-value': 'errors.passwordInvalid',
    'minimum-character-length-not-met': 'errors.passwordMinlength',
    'contains-whitespace': 'errors.passwordContainWhitespace',
    'contains-lowercase': 'errors.passwordContainLowerCase',
    'should-contain-uppercase-letters': 'errors.passwordContainUpperCase',
    'special-characters-required': 'errors.passwordRequireSymbol',
    'number-required': 'errors.passwordRequireNumber',
  }),
  countryCode: field('errors.countryRequired', {
    'minimum-character-length-not-met': 'errors.countryRequired',
  }),
  dob: field('errors.dobRequired', {
    'valid-date-required': 'errors.invalidDateFormat',
    'minimum-value-clause-breached': 'errors.dob18Required',
    'invalid-future-date': 'errors.futureDate',
  }),
  sex: field('errors.genderRequired', {
    'unknown-option': 'errors.genderInvalid',
  }),
  address1: field('errors.addressRequired', {
    'minimum-character-length-not-met': 'errors.addressRequired',
  }),
  city: field('errors.cityRequired', {
    'should-contain-only-letters': 'errors.cityShouldContainLetters',
  }),
  zip: field('errors.zipCodeRequired', {
    'minimum-character-length-not-met': 'errors.zipCodeMinLength',
    'invalid-value': 'errors.invalidZipCode',
  }),
  phoneIsdCode: field('errors.countryCodeRequired'),
  phoneNumber: field('errors.phoneNumberRequired', {
    'minimum-character-length-not-met': 'errors.phoneNumberMinLength',
    'maximum-character-length-exceeded': 'errors.phoneNumberMaxLength',
    'contains-invalid-characters': 'errors.phoneNumberInvalid',
    'invalid-phone-number': 'errors.phoneNumberInvalid',
  }),
  state: field('errors.provinceRequired'),
  default: field('errors.inputRequired', {
    'minimum-character-length-not-met': 'errors.minCharsRequiredGeneric',
    'maximum-character-length-exceeded': 'errors.maxCharsExceededGeneric',
    'should-contain-only-letters': 'errors.shouldContainOnlyLetters',
    default: 'errors.inputInvalid',
  }),
} satisfies Record<string, ValidationTexts>;

/** What a value says that does not match the pattern configured for its field. */
export const OSTRIX_REGISTRATION_INVALID_INPUT_TRANSLATION_MAP = {
  firstName: { inputInvalid: 'errors.firstNameInvalid' },
  lastName: { inputInvalid: 'errors.lastNameInvalid' },
  emailID: { inputInvalid: 'errors.emailInvalid' },
  password: { inputInvalid: 'errors.passwordInvalid' },
  dob: { inputInvalid: 'errors.invalidDate' },
  sex: { inputInvalid: 'errors.genderInvalid' },
  zip: { inputInvalid: 'errors.invalidZipCode' },
  phoneNumber: { inputInvalid: 'errors.phoneNumberInvalid' },
} satisfies Record<string, { inputInvalid: TranslationKey }>;

/**
 * The translation key for a validation key such as "player.email.is-required", whose third part is the code.
 * A key without a third part comes from the app's own checks and is the translation key already.
 */
export function getErrorTranslationFromResponseKey(
  validationKey: string | undefined,
  field: string,
): string | undefined {
  const validation = validationKey?.split('.')[2];
  if (!validation) return validationKey;
  const texts: Readonly<Record<string, ValidationTexts>> = OSTRIX_REGISTRATION_ERROR_TRANSLATION_MAP;
  return (
    lookup(lookup(texts, field), validation) ?? lookup(texts.default, validation) ?? 'errors.inputInvalid'
  );
}

/** The platform layer has three codes for a value that is not there. */
function field(missing: TranslationKey, others: ValidationTexts = {}): ValidationTexts {
  return {
    'is-required': missing,
    'is-empty': missing,
    'value-for-property-was-not-found': missing,
    ...others,
  };
}
