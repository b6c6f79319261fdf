import { getAnswerErrorTranslationKey, getErrorTranslationKey } from './error-translations';
import { getErrorTranslationFromResponseKey } from './registration-errors';

test.each([
  [100161, 'auth', 'errors.credentialsMismatch'],
  ['100161', 'auth', 'errors.credentialsMismatch'],
  [100161, 'regLoginErrors', 'regLoginErrors.forgotPassword'],
  [' Changes take effect in 1 day ', 'limits', 'limits.pendingRequest'],
  ['Changes take effect in 1 day', 'limits', undefined],
  ['toString', 'limits', undefined],
  [40017, 'profileVerification', 'errors.profileVerificationMaxLimitReached'],
  [100290, 'profileVerification', 'errors.profileVerificationMaxLimitReached'],
  [100157, undefined, 'errors.unexpected'],
  [100173, undefined, 'errors.pnpCoolOff'],
  ['Unauthorized', undefined, 'errors.otpSessionExpired'],
] as const)('code %p of area %p reads %p', (code, group, key) => {
  expect(getErrorTranslationKey(code, group)).toBe(key);
});

test('the first known code wins', () => {
  expect(getErrorTranslationKey([undefined, 42, 'Unauthorized', 100157], 'auth')).toBe('errors.unauthorized');
});

test('an answer is read in the area of its endpoint before any other', () => {
  expect(getAnswerErrorTranslationKey([100164])).toBe('errors.credentialsMismatch');
  expect(getAnswerErrorTranslationKey([100164], 'documentVerification')).toBe(
    'errors.fileUploadInvalidRequest',
  );
  expect(getAnswerErrorTranslationKey([100187])).toBe('errors.unauthorized');
  expect(getAnswerErrorTranslationKey([100187], 'cashier')).toBe('errors.unauthorized');
  expect(getAnswerErrorTranslationKey([100187], 'documentVerification')).toBe(
    'errors.fileUploadSessionExpired',
  );
  expect(getAnswerErrorTranslationKey([11003], 'documentVerification')).toBe('errors.accountLockedDueToRG');
  expect(getAnswerErrorTranslationKey([1, 'no such text'])).toBeUndefined();
});

test.each([
  ['player.phone.is-empty', 'phoneIsdCode', 'errors.countryCodeRequired'],
  ['player.zip.invalid-value', 'zip', 'errors.invalidZipCode'],
  ['player.email.invalid-value', 'emailID', 'errors.inputInvalid'],
  ['player.address.minimum-character-length-not-met', 'address2', 'errors.minCharsRequiredGeneric'],
  ['errors.emailExists', 'emailID', 'errors.emailExists'],
  [undefined, 'emailID', undefined],
])('validation key %p under %s reads %p', (validationKey, field, key) => {
  expect(getErrorTranslationFromResponseKey(validationKey, field)).toBe(key);
});
