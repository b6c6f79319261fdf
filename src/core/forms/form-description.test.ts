import type { Schema } from 'yup';
import { getLogger } from '#/core/logger/logger';
import {
  type FormFieldDescriptor,
  generateSchema,
  getFormFields,
  normalizeFormFields,
} from './form-description';
import { initFormData, validateFormAsync } from './form-state';
import { createValidationSchema, validate } from './validate';

const text = (id: string, more: Partial<FormFieldDescriptor> = {}): FormFieldDescriptor => ({
  component: 'text',
  id,
  name: id,
  validationType: 'string',
  ...more,
});

test('the fields of groups take part in their order; one without a kind of value does not', () => {
  const fields = [
    text('name', {
      component: 'field_group',
      validationType: 'custom',
      fields: [text('firstName'), text('lastName')],
    }),
    text('note', { validationType: 'prose' }),
    text('pet'),
  ];
  expect(Object.keys(generateSchema(fields).fields)).toEqual(['firstName', 'lastName', 'pet']);
  expect(initFormData(getFormFields(fields))).toEqual({ firstName: null, lastName: null, pet: null });
});

test('a described rule is run as written, without touching the description or reaching beyond the checks', () => {
  const warn = jest.spyOn(getLogger(), 'warn').mockImplementation();
  const validations = Object.freeze([
    { type: 'matches', params: Object.freeze(['^[A-Z]+$', 'errors.own']) as unknown[] },
    { type: 'constructor', params: ['alert(1)'] },
    { type: 'cast' },
  ]) as unknown as FormFieldDescriptor['validations'];
  const { code } = generateSchema([text('code', { validations })]).fields;
  const errorOf = (value: string) =>
    validate(createValidationSchema('code', code as unknown as Schema), { code: value }).code;
  expect([errorOf('ABC'), errorOf('abc')]).toEqual([undefined, 'errors.own']);

  const broken = { type: 'matches' } as unknown as FormFieldDescriptor['validations'];
  expect(generateSchema([text('zip', { validations: broken })]).fields).toHaveProperty('zip');
  expect(warn).toHaveBeenCalledWith('Errors in validations config creation');
});

test.each([
  ['CA', ['name', 'province']],
  ['fi', ['name']],
  [undefined, ['name']],
])('fields for players in %s', (enabledForCountry, expected) => {
  const page = {
    ...text('page'),
    fields: [text('name'), text('province', { restrictions: { enabledForCountry: ['ca'] } })],
  };
  expect(normalizeFormFields(page, { enabledForCountry }).fields?.map(({ id }) => id)).toEqual(expected);
});

test.each([
  ['firstName', 'A', 'errors.minCharsRequired'],
  ['city', 'Sector 7', 'errors.cityShouldContainLetters'],
  ['city', 'Saint-Étienne', null],
  ['gender', 'f', 'errors.genderInvalid'],
  ['country', '', 'errors.countryRequired'],
])('%s "%s"', async (id, value, expected) => {
  expect((await validateFormAsync(getFormFields([text(id)]), { [id]: value }))[id]).toBe(expected);
});

test('only letters and digits reach a post code, only digits a phone number', () => {
  const { zip, phone } = getFormFields([text('zip'), text('phone')]);
  expect(zip?.filterValue?.('m5h-2M9 é', {})).toBe('m5h2M9');
  const india = { areaCountryCode: 'IN_91' };
  const typed = ['(040) 123-45', '+91 98765 43210', '+9', '+91', '9198'];
  expect(typed.map((text) => phone?.filterValue?.(text, india))).toEqual([
    '04012345',
    '9876543210',
    '+9',
    '',
    '9198',
  ]);
});
