import type {
  RegistrationField,
  RegistrationFieldGroup,
  RegistrationStep,
  StepLocalisation,
} from '../../src/api/platform-layer/registration';

interface Rule {
  name: string;
  isMet(value: string): boolean;
}

const matches = (name: string, pattern: RegExp): Rule => ({ name, isMet: (value) => pattern.test(value) });
const required = matches('is-required', /\S/);
const atLeast = (length: number): Rule => ({
  name: 'minimum-character-length-not-met',
  isMet: (value) => value.length >= length,
});

const isOfAge = (date: string) => {
  const birthday = new Date(date);
  birthday.setFullYear(birthday.getFullYear() + 18);
  return birthday.getTime() <= Date.now();
};

/** What the platform layer checks by itself, before and at the submission. */
export const fieldRules: Record<string, Rule[]> = {
  emailID: [required, matches('invalid-email', /^[^\s@]+@[^\s@]+\.[^\s@]+$/)],
  password: [
    required,
    atLeast(8),
    matches('contains-whitespace', /^\S*$/),
    matches('number-required', /\d/),
    matches('should-contain-uppercase-letters', /\p{Lu}/u),
  ],
  firstName: [required, atLeast(2)],
  lastName: [required, atLeast(2)],
  countryCode: [required],
  dob: [required, { name: 'minimum-value-clause-breached', isMet: isOfAge }],
};

const field = (
  providerFieldName: string,
  displayName: string,
  type: RegistrationField['type'] = 'text',
  more: Partial<RegistrationField> = {},
): RegistrationField => ({
  providerFieldName,
  displayName,
  type,
  placeholder: { DEFAULT: displayName },
  ...more,
});

const group = (...fields: RegistrationField[]): RegistrationFieldGroup => ({ isGroup: true, fields });
const half = { cssClassname: 'fb-50' };

interface Step extends Omit<RegistrationStep, 'localisation'> {
  localisation: Record<string, StepLocalisation>;
}

const stages = ['Account', 'About you', 'Address'];

const step = (
  position: number,
  fields: RegistrationStep['fields'],
  more: Partial<RegistrationStep> = {},
  texts: StepLocalisation = {},
): Step => ({
  type: 'FIELDS',
  position,
  fields,
  ...more,
  localisation: {
    DEFAULT: {
      name: stages[position],
      stages: stages.map((name, index) => ({ body: { name, selected: index <= position } })),
      ...texts,
    },
  },
});

const shadows = ['screenName', 'channel', 'subChannel', 'affiliateId', 'trackerId', 'bannerId'];

/** Ontario also asks for the province and for what the player does for a living. */
export const registrationSteps = (isOntario: boolean): Step[] => [
  step(
    0,
    [
      field('emailID', 'E-mail', 'text', { case: 'lowercase' }),
      field('password', 'Password', 'password'),
      ...shadows.map((name) => field(name, name, 'shadow')),
    ],
    { marketingContentType: 'PROMOTION', marketingContentId: '501' },
  ),
  step(1, [
    group(field('firstName', 'First name', 'text', half), field('lastName', 'Last name', 'text', half)),
    field('dob', 'Date of birth', 'pattern', {
      thirdPartyVerificationMeta: { 'DEFAULT-format': 'DD/MM/YYYY' },
    }),
    group(
      field('phoneIsdCode', 'Code', 'select', {
        cssClassname: 'fb-40',
        externalOptionMeta: { phoneIsdCode: {} },
      }),
      field('phoneNumber', 'Phone number', 'number', { cssClassname: 'fb-60' }),
    ),
  ]),
  step(
    2,
    [
      field('countryCode', 'Country', 'select', {
        externalOptionMeta: { countryCode: {} },
        isCountryProp: true,
        countryPropMeta: isOntario ? { preSelectedCountry: 'CA', disabled: true } : {},
      }),
      ...(isOntario
        ? [
            field('state', 'Province', 'select', { externalOptionMeta: { state: {} } }),
            field('occupation', 'Occupation'),
          ]
        : []),
      field('address1', 'Street and number'),
      group(field('zip', 'Postcode', 'text', half), field('city', 'Town', 'text', half)),
    ],
    { marketingConsent: true },
    {
      termsDescription: '<p>By joining you accept our terms and conditions.</p>',
      marketingConsentLabel: 'Send me offers',
    },
  ),
];
