import { selectCountryByIp } from '#/core/remote-config/selectors';
import { getState } from '#/core/store/store';
import { extractCountryCode } from '#/core/utils/strings';
import { dropCallingCode, isCallingCodeBegun } from './calling-code';
import { CALLING_CODES, firstFilled } from './companions';
import type { FormFieldSpec } from './form-state';
import { string } from './schema';

const filled = (requiredMessage: string): FormFieldSpec => ({
  validationSchema: string().fieldValidation(requiredMessage),
});

const name = (requiredMessage: string): FormFieldSpec => ({
  validationSchema: string().fieldValidation(requiredMessage).min(2, 'errors.minCharsRequired'),
});

export const emailValidation: FormFieldSpec = { validationSchema: string().emailExternalValidation() };

export const phoneValidation: FormFieldSpec = {
  validationSchema: string().phoneValidation().phoneAvailabilityCheck(),
  filterValue(typed, form) {
    const callingCode = extractCountryCode(firstFilled(form, ...CALLING_CODES) ?? '');
    if (isCallingCodeBegun(typed, callingCode)) return typed.trim();
    return dropCallingCode(typed, callingCode).replace(/\D/g, '');
  },
};

const country: FormFieldSpec = {
  /** Where the phone is may only be known some time after the start. */
  get default() {
    return selectCountryByIp(getState());
  },
  validate: (value) => !value && 'errors.countryRequired',
};

const gender: FormFieldSpec = {
  validationSchema: string()
    .fieldValidation('errors.genderRequired')
    .matches(/^(F|M)$/, 'errors.genderInvalid'),
};

const address = filled('errors.addressRequired');
const province = filled('errors.provinceRequired');
const callingCode: FormFieldSpec = { default: '', ...filled('errors.countryCodeRequired') };

/** The checks of whatever forms ask about a player; the forms and the back office name some fields differently. */
export const fieldsValidators = {
  firstName: name('errors.firstNameRequired'),
  lastName: name('errors.lastNameRequired'),
  email: emailValidation,
  emailID: emailValidation,
  password: { validationSchema: string().passwordValidation() },
  country,
  countryCode: country,
  emailAndMobileSubscribed: { default: 'true' },
  dob: { validationSchema: string().dobValidation() },
  bDay: filled('errors.required'),
  bMonth: filled('errors.required'),
  bYear: filled('errors.required'),
  gender,
  sex: gender,
  address,
  address1: address,
  city: {
    validationSchema: string()
      .fieldValidation('errors.cityRequired')
      .matches(/^\D*$/, 'errors.cityShouldContainLetters'),
  },
  zip: { ...filled('errors.zipCodeRequired'), filterValue: (typed) => typed.replace(/[^a-z\d]/gi, '') },
  areaCountryCode: callingCode,
  phoneIsdCode: callingCode,
  phone: phoneValidation,
  phoneNumber: phoneValidation,
  province,
  state: province,
  industry: filled('errors.industryRequired'),
  occupation: filled('errors.occupationRequired'),
} satisfies Record<string, FormFieldSpec>;
