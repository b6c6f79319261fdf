import { FieldTypesEnum } from '#/constants/app-enums';
import { fieldsValidators } from '#/core/forms/fields-validators';
import type { FormFieldDescriptor } from '#/core/forms/form-description';
import type { FormFields } from '#/core/forms/form-state';
import type { UserProfile } from '#/core/requests/records';
import { formatCountryCallingCode } from '#/core/utils/strings';

const { TEXT, SELECT, PHONE, FIELD_GROUP } = FieldTypesEnum;

const text = (name: string, label: string): FormFieldDescriptor => ({
  component: TEXT,
  id: name,
  name,
  label,
});

/** Asked in Canada only. */
const select = (name: string, label: string): FormFieldDescriptor => ({
  component: SELECT,
  id: name,
  name,
  label,
  optionsProp: name,
  restrictions: { enabledForCountry: ['ca'] },
});

const group = (name: string, ...fields: FormFieldDescriptor[]): FormFieldDescriptor => ({
  component: FIELD_GROUP,
  id: name,
  name,
  fields,
});

export const userDetails: FormFieldDescriptor = {
  component: 'page',
  id: 'confirm-details',
  name: 'Confirm Details',
  fields: [
    group('fullName', text('firstName', 'labels.firstName'), text('lastName', 'labels.lastName')),
    text('address', 'labels.streetAddress'),
    group('cityZip', text('city', 'labels.city'), text('zip', 'labels.zipCode')),
    select('province', 'labels.province'),
    select('industry', 'labels.industry'),
    select('occupation', 'labels.occupation'),
    { component: PHONE, id: 'phone', name: 'phone', label: 'labels.phoneNumber' },
  ],
};

export type Details = Record<
  | 'firstName'
  | 'lastName'
  | 'address'
  | 'city'
  | 'zip'
  | 'province'
  | 'industry'
  | 'occupation'
  | 'countryISOCode'
  | 'phone'
  | 'areaCountryCode',
  string
>;

export function prepareFormData(profile: UserProfile | undefined): Details {
  const { countryCode, mobileIsdCode, phoneIsdCode, mobileNumber, phoneNumber } = profile ?? {};
  const root = mobileIsdCode || phoneIsdCode || '';
  return {
    firstName: profile?.firstName ?? '',
    lastName: profile?.lastName ?? '',
    address: profile?.address1 ?? '',
    city: profile?.city ?? '',
    zip: profile?.zip ?? '',
    province: profile?.state ?? '',
    industry: profile?.industry ?? '',
    occupation: profile?.occupation ?? '',
    countryISOCode: countryCode ?? '',
    phone: mobileNumber || phoneNumber || '',
    areaCountryCode: formatCountryCallingCode({ cca2: countryCode, idd: { root } }) || root,
  };
}

/** The names under which the fields keep their values, those in rows included. */
export const namesOf = (fields: readonly FormFieldDescriptor[] = []): string[] =>
  fields.flatMap((field) => (field.fields ? namesOf(field.fields) : field.name));

/** A field that is not shown keeps its value and has no checks that could hold the player up. */
export function fieldsOf(details: Details, shown: readonly string[]): FormFields<keyof Details> {
  const entries = Object.entries(details).map(([name, value]) => {
    const isChecked = shown.includes(name) || name === 'areaCountryCode';
    const checks = fieldsValidators[name as keyof typeof fieldsValidators];
    return [name, isChecked && checks ? { ...checks, default: value } : value];
  });
  return Object.fromEntries(entries);
}
