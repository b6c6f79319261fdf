import { addDays, format, subYears } from 'date-fns';
import { getLogger } from '#/core/logger/logger';
import { staticFilesApi } from '#/core/requests/static-files';
import { provideService } from '#/core/services';
import { getStore } from '#/core/store/store';
import { type FormFields, initFormData, initFormErrors, validateFormAsync } from './form-state';
import { extractErrorFieldName, extractErrorKey } from './platform-errors';
import { object, string } from './schema';
import { createValidationSchema, validate, validateAsync } from './validate';

const checks = {
  checkIsUniqueEmail: jest.fn(),
  checkUserAvailability: jest.fn(),
  validateField: jest.fn(),
};
provideService('fieldChecks', checks);
beforeEach(() => {
  for (const check of Object.values(checks)) check.mockReset().mockResolvedValue({ status: 'SUCCESS' });
});

const errorOf = async (schema: Parameters<typeof validateAsync>[0], value: unknown, companions = {}) =>
  (await validateAsync(createValidationSchema('field', schema), { field: value, ...companions })).field;

test('a form starts with its defaults, and only a filled field counts as checked', () => {
  const fields: FormFields = { email: {}, subscribed: { default: 'true' }, country: 'FI', hidden: null };
  expect(initFormData(fields)).toEqual({ email: null, subscribed: 'true', country: 'FI', hidden: null });
  expect(initFormErrors(fields)).toEqual({ email: undefined, subscribed: null, country: null });
});

test("a field's own check gives way to its schema; what the form does not hold is not checked", async () => {
  const validate = () => 'errors.own';
  const fields: FormFields = {
    passing: { validate, validationSchema: string().required() },
    failing: { validate, validationSchema: string().required('errors.schema') },
    absent: { validate },
  };
  expect(await validateFormAsync(fields, { passing: 'a', failing: '', unknown: 1 })).toEqual({
    passing: 'errors.own',
    failing: 'errors.schema',
    unknown: null,
  });
});

test.each([
  ['email', string().email(), ' a@b.fi ', undefined],
  ['email', string().email(), 'a@b.f', 'errors.emailInvalid'],
  ['email', string().email(), '  ', 'errors.emailRequired'],
  ['email', string().email(), null, 'errors.emailRequired'],
  ['phone', string().phoneValidation(), '(040) 123-45', undefined],
  ['phone', string().phoneValidation(), '+358', 'errors.phoneNumberInvalid'],
])('%s: %#', async (_, schema, value, expected) => {
  expect(await errorOf(schema, value)).toBe(expected);
});

test.each([
  ['abcdefg1!', undefined],
  ['Abcdefg1', undefined],
  ['abcdefgh', 'errors.passwordContainUpperCase'],
  ['Ab1', 'errors.passwordMinlength'],
  ['Abc defg1', 'errors.passwordContainWhitespace'],
  ['', 'errors.passwordRequired'],
  [undefined, 'errors.passwordRequired'],
  [null, 'errors.passwordInvalid'],
])('password %s', (password, expected) => {
  const schema = object({ password: string().passwordValidation() });
  expect(validate(schema, { password }).password).toBe(expected);
});

test('a player comes of age on the birthday itself', async () => {
  const bornAfter = (days: number) => format(addDays(subYears(new Date(), 18), days), 'yyyy-MM-dd');
  const schema = string().dobValidation();
  expect(await errorOf(schema, bornAfter(0))).toBeUndefined();
  expect(await errorOf(schema, bornAfter(1))).toBe('errors.dob18Required');
  expect(await errorOf(schema, 'soon')).toBeUndefined();
});

test("the operator's own rule for a field goes by the companion's country, else by the market", async () => {
  const zip = {
    length: { ca: { min: 6, max: 7 }, default: { min: 4, max: 5 } },
    pattern: { ca: '/^[A-Z]/' },
  };
  const broken = { pattern: { default: '(' } };
  await getStore().dispatch(
    staticFilesApi.util.upsertQueryData('getMobileAppGlobalConfig', undefined, {
      validation_rules: { zip, city: broken },
    }),
  );
  const check = (form: Record<string, string>) =>
    validateAsync(object({ zip: string().fieldValidation('errors.zipCodeRequired') }), form);
  expect(await check({ zip: '00130' })).toEqual({});
  const { zip: tooLong } = await check({ zip: '001300' });
  expect(tooLong).toEqual({ translation: 'errors.inputInvalid', props: { min: 4, max: 5 } });
  expect(await check({ zip: 'M5H2M9', countryISOCode: 'CA' })).toEqual({});
  expect(await check({ zip: '5H2M9M', countryISOCode: 'CA' })).toEqual({ zip: 'errors.inputInvalid' });

  const logged = jest.spyOn(getLogger(), 'error').mockImplementation();
  const city = object({ city: string().fieldValidation('errors.cityRequired') });
  expect(await validateAsync(city, { city: 'Helsinki' })).toEqual({});
  expect(logged).toHaveBeenCalledTimes(1);
});

test('a back end is asked about what passes here; one that is silent lets the value pass', async () => {
  const email = string().emailExternalValidation();
  checks.checkIsUniqueEmail.mockResolvedValueOnce({ externalId: '7', errorId: 10002 });
  expect(await errorOf(email, 'a@b.fi')).toBe('errors.emailExists');
  checks.checkIsUniqueEmail.mockRejectedValueOnce({ status: 0 });
  expect(await errorOf(email, 'a@b.fi')).toBeUndefined();

  const phone = string().phoneAvailabilityCheck();
  checks.checkUserAvailability.mockResolvedValue({ status: 'FAILURE' });
  expect(await errorOf(phone, '401')).toBeUndefined();
  expect(await errorOf(phone, '401', { phoneIsdCode: 'FI_358' })).toBe('errors.phoneNumberExists');
  expect(checks.checkUserAvailability.mock.calls).toEqual([[{ mobileNumber: '401', mobileIsdCode: '358' }]]);
});

test('the platform layer judges a date and a number in the form it knows', async () => {
  const schema = string().fieldExternalValidation();
  const refusal = {
    status: 400,
    data: { data: { meta: { dob: [{ key: 'player.dob.valid-date-required' }] } } },
  };
  checks.validateField.mockRejectedValueOnce(refusal);
  const dob = createValidationSchema('dob', schema);
  expect(await validateAsync(dob, { dob: '31/12/1990', dobFormat: 'dd/MM/yyyy' })).toEqual({
    dob: 'player.dob.valid-date-required',
  });
  expect(await validateAsync(dob, { dob: '31/02/1990', dobFormat: 'dd/MM/yyyy' })).toEqual({
    dob: 'errors.invalidDateFormat',
  });
  await validateAsync(createValidationSchema('phoneNumber', schema), {
    phoneNumber: '401',
    phoneIsdCode: 'FI_358',
  });
  expect(checks.validateField.mock.calls).toEqual([
    [{ fieldName: 'dob', value: '1990-12-31' }],
    [{ fieldName: 'phoneNumber', value: '+358401' }],
  ]);
});

test.each([
  [
    { meta: { zip: [{ key: 'a.b.invalid-value' }], city: { key: 'a.b.is-required' } } },
    'a.b.is-required',
    'zip',
  ],
  [{ meta: { zip: [{ key: 'a.b.invalid-value' }] } }, 'a.b.invalid-value', 'zip'],
  [{ message: ['Refused'] }, 'Refused', undefined],
  [undefined, undefined, undefined],
])('the reason of a refusal: %#', (data, key, field) => {
  const failure = { status: 400, data: { data } };
  expect(extractErrorKey(failure)).toBe(key);
  expect(extractErrorFieldName(failure)).toBe(field);
});
