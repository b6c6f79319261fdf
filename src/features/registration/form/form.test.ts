import type { RegistrationField, RegistrationStep } from '#/api/platform-layer/registration';
import { registrationDataSignal } from '#/core/events/signals';
import { getLogger } from '#/core/logger/logger';
import { provideService } from '#/core/services';
import { givenAnswers } from '#/core/store/test-support';
import { Toast } from '#/core/toast';
import { buildPayload, findStepOf } from '../submit/payload';
import { readRefusal } from '../submit/refusal';
import { changeValue } from './change-value';
import { getFieldsToRender, transformExternalConfig } from './field-config';
import { changeData, createRegistrationForm, setError } from './registration-form';
import { findError, validateField, validateStep } from './validate-field';

const field = (providerFieldName: string, more: Partial<RegistrationField> = {}): RegistrationField => ({
  providerFieldName,
  type: 'text',
  ...more,
});
const canadian = { conditionalRenderMeta: { countryCode: ['CA'] } };

const country = field('countryCode', {
  type: 'select',
  thirdPartyVerificationMeta: { dependentFields: '["state","dob","phoneNumber","phoneIsdCode"]' },
});
const dob = field('dob', {
  type: 'date',
  thirdPartyVerificationMeta: { 'DEFAULT-format': 'DD/MM/YYYY', 'CA-format': 'YYYY-MM-DD' },
});
const steps: RegistrationStep[] = [
  { type: 'FIELDS', position: 0, fields: [field('emailID'), field('bannerId', { type: 'shadow' })] },
  {
    type: 'FIELDS',
    position: 1,
    fields: [country, { isGroup: false, fields: [dob, field('state', canadian)] }, field('phoneNumber')],
  },
];

const checks = { checkIsUniqueEmail: jest.fn(), checkUserAvailability: jest.fn(), validateField: jest.fn() };
beforeEach(async () => {
  for (const check of Object.values(checks)) check.mockReset().mockResolvedValue({ status: 'SUCCESS' });
  provideService('fieldChecks', checks);
  await givenAnswers({ localisation: { market: 'fi' } });
});

const fill = (data: Record<string, unknown>) => {
  registrationDataSignal.value = {};
  const form = createRegistrationForm();
  changeData(form, data);
  return form;
};

test('a player sees only the fields of their country; a group without any is gone', () => {
  const group = { isGroup: false, fields: [field('state', canadian)] };
  expect(getFieldsToRender([group, field('city'), field('ip', { type: 'shadow' })], 'FI')).toEqual([
    field('city'),
  ]);
  expect(getFieldsToRender([group], 'CA')).toEqual([group]);
  expect(getFieldsToRender([group], undefined)).toEqual([]);
});

test('the rules of a field are read as they come, and a list that is none is left out', () => {
  const meta = { 'FI-format': '99999', 'DEFAULT-regex': '^x$', preferredCountries: '["fi","ee"]', other: 1 };
  expect(transformExternalConfig(meta)).toEqual({
    format: { FI: '99999' },
    matches: { DEFAULT: '^x$' },
    preferredCountries: ['FI', 'EE'],
  });
  expect(transformExternalConfig({ preferredCountries: 'FI' }).preferredCountries).toEqual([]);
});

describe('another country', () => {
  const before = {
    countryCode: 'CA',
    state: 'ON',
    dob: '1990-05-17',
    phoneNumber: '416',
    phoneIsdCode: 'CA_1',
  };

  test('rewrites the date, drops the province and keeps a good number', () => {
    const form = fill(before);
    changeValue(form, steps, country, 'FI');
    expect(form.data.value).toEqual({ ...before, countryCode: 'FI', state: undefined, dob: '17/05/1990' });
  });

  test('drops a date that is not whole, and a wrong number with its calling code', () => {
    const form = fill({ ...before, dob: '1990-0*-**' });
    setError(form, 'phoneNumber', 'errors.phoneNumberInvalid');
    changeValue(form, steps, country, 'FI');
    expect(form.data.value).toEqual({ countryCode: 'FI' });
    expect(form.errors.value.phoneNumber).toBeNull();
  });
});

test.each(['emailID', 'password'])('another %s takes along what was said of the known account', (name) => {
  const hide = jest.spyOn(Toast, 'hide').mockClear();
  const form = fill({ emailID: 'mia@example.com', password: 'Mistaken1!' });
  setError(form, 'emailID', 'errors.emailExists');
  changeValue(form, steps, field(name), 'new');
  expect(form.errors.value.emailID).toBeNull();
  expect(hide).toHaveBeenCalledTimes(1);
});

test('what is kept for a form that is opened again holds no secret', () => {
  fill({ emailID: 'a@b.fi', password: 'Secret1!', secretAnswer: 'blue' });
  expect(registrationDataSignal.value).toEqual({ emailID: 'a@b.fi' });
});

describe('a field', () => {
  const zip = (meta: object) => field('zip', { type: 'pattern', thirdPartyVerificationMeta: { ...meta } });
  test.each([
    ['has the layout of its country', zip({ 'FI-format': '999-999' }), '123-456', undefined],
    ['misses a separator', zip({ 'FI-format': '999-999' }), '123456', 'errors.invalidZipCode'],
    ['has the layout of all countries', zip({ 'DEFAULT-format': '999' }), '12', 'errors.invalidZipCode'],
    ['is half typed', zip({}), '12*', 'errors.invalidZipCode'],
    [
      'is no pattern, so that its layout is no rule',
      field('zip', { thirdPartyVerificationMeta: { 'FI-format': '999' } }),
      '12',
      undefined,
    ],
    ['is typed freely, stars and all', field('zip', { type: 'password' }), 'Abcd*1234', undefined],
    [
      'has no text of its own for a missing value',
      field('nationalId', { thirdPartyVerificationMeta: { 'FI-regex': '^\\d+$' } }),
      '',
      'errors.inputInvalid',
    ],
  ])('that %s', async (_, checked, value, expected) => {
    jest.spyOn(getLogger(), 'errorOnce').mockReturnValue(undefined);
    const data = { countryCode: 'FI', [checked.providerFieldName]: value };
    expect(await findError(checked, data, undefined)).toBe(expected);
  });

  test('with an account behind its e-mail has no error, and a late answer counts for nothing', async () => {
    const form = fill({ emailID: 'mia@example.com' });
    checks.checkIsUniqueEmail.mockResolvedValue({ externalId: '1' });
    expect(await validateField(form, steps, field('emailID'))).toBeNull();
    expect(form.isEmailKnown.value).toBe(true);

    checks.checkIsUniqueEmail.mockResolvedValue({ errorId: 10002 });
    const late = validateField(form, steps, field('emailID'));
    changeValue(form, steps, field('emailID'), 'new@example.com');
    await late;
    expect(form.errors.value.emailID).toBeNull();
  });

  test('that is optional may be left empty, whatever checks it', async () => {
    const form = fill({ city: '' });
    setError(form, 'city', 'errors.cityRequired');
    const city = field('city', { isOptional: true, hasValidation: true });
    expect(await validateField(form, steps, city)).toBeUndefined();
    expect(form.errors.value.city).toBeNull();
  });

  test('of a phone number has no word about the same number in another country', async () => {
    const form = fill({ phoneNumber: '401234567', phoneIsdCode: 'FI_358' });
    checks.checkUserAvailability.mockResolvedValue({ status: 'FAILURE' });
    const late = validateField(form, steps, field('phoneNumber'));
    changeData(form, { phoneIsdCode: 'NO_47' });
    await late;
    expect(form.errors.value.phoneNumber).toBeUndefined();
  });

  test('that changes while its step is checked is checked again', async () => {
    const form = fill({ emailID: 'new@example.com' });
    checks.checkIsUniqueEmail.mockResolvedValue({ errorId: 10002 }).mockImplementationOnce(async () => {
      changeValue(form, steps, field('emailID'), 'new@example');
      return { status: 'SUCCESS' };
    });
    expect(await validateStep(form, steps, [field('emailID')])).toBe(false);
  });
});

test('the payload has the wire formats, and nothing of another country', () => {
  const values = {
    emailID: 'a@b.fi',
    countryCode: 'FI',
    state: 'ON',
    dob: '31/12/1990',
    phoneIsdCode: 'FI_358',
    phoneNumber: '401234567',
  };
  expect(buildPayload(values, steps, { affiliateId: null, trackerId: null })).toEqual({
    emailID: 'a@b.fi',
    countryCode: 'FI',
    dob: '1990-12-31',
    phoneIsdCode: '358',
    mobileIsdCode: '358',
    phoneNumber: '401234567',
    mobileNumber: '401234567',
    bannerId: '{}',
  });
  const noAffiliate = { affiliateId: null, trackerId: null };
  const elsewhere = [
    {
      fields: [
        field('phoneNumber', canadian),
        field('state', canadian),
        field('state', { conditionalRenderMeta: { countryCode: ['IE'] } }),
      ],
    },
  ];
  const irish = {
    emailID: 'a@b.ie ',
    password: ' Secret1! ',
    countryCode: 'IE',
    state: 'Cork ',
    phoneNumber: '416',
    phoneIsdCode: 'CA_1',
  };
  expect(buildPayload(irish, elsewhere, noAffiliate)).toEqual({
    emailID: 'a@b.ie',
    password: ' Secret1! ',
    countryCode: 'IE',
    state: 'Cork',
  });
  const early = buildPayload({ dob: '31/12/1990' }, steps, { affiliateId: null, trackerId: null });
  expect(early.dob).toBe('1990-12-31');
});

test.each([
  [
    { code: 4, meta: { dob: [{ key: 'x.dob.is-required' }], city: [{ key: 'x.y.odd' }] } },
    { dob: 'errors.dobRequired', city: 'errors.inputInvalid' },
    undefined,
  ],
  [{ code: 3, meta: { errorId: 10027 } }, {}, 'errors.duplicateEmail'],
  [{ code: '4', meta: { dob: [{ key: 'x.dob.is-required' }] } }, {}, 'errors.somethingWentWrong'],
  ['<html>', {}, 'errors.somethingWentWrong'],
])('the refusal %j', (data, errors, reason) => {
  const refusal = readRefusal({ status: 400, data: { data } });
  expect([refusal.errors, refusal.reason]).toEqual([errors, reason]);
});

test('a refused field is looked for in groups, too', () => {
  expect([findStepOf(steps, ['dob']), findStepOf(steps, ['bannerId'])]).toEqual([1, undefined]);
});
