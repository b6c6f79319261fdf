import type { FieldType } from '#/constants/app-enums';
import type { OstrixRegistrationType } from '#/constants/auth';
import { getLocalisation } from '#/core/localisation/get-localisation';
import { ostrixlayerApi } from '#/core/requests/caches';
import { served } from '#/core/served/read-served';
import {
  anything,
  country,
  either,
  flag,
  id,
  list,
  number,
  record,
  type Served,
  type Shape,
  table,
  text,
  word,
} from '#/core/served/shapes';
import type { AppDispatch } from '#/core/store/store';
import { isPlainRecord } from '#/core/utils/objects';
import { get, type OstrixResponse, post } from './calls';
import { attributionHeaders } from './install-headers';
import { type Locale, localeParams } from './locale';
import { type LoginAnswer, readLogin } from './sessions';

const registrationField = record(
  {
    /** The member of the registration data that the field fills. */
    providerFieldName: text,
    type: word<FieldType>(),
    displayName: text,
    placeholder: table(text),
    isOptional: flag,
    hasValidation: flag,
    case: word<'lowercase' | 'uppercase' | 'insensitive'>(),
    cssClassname: text,
    icon: text,
    tooltipContent: table(text),
    /** Label and value, joined by a colon. */
    options: list(text),
    externalOptionMeta: table(anything),
    isCountryProp: flag,
    countryPropMeta: record({ preSelectedCountry: country, disabled: flag }),
    conditionalRenderMeta: record({ countryCode: list(country) }),
    thirdPartyVerificationMeta: table(anything),
    policies: record({ maskedFieldProps: record({ mask: text }) }),
  },
  ['providerFieldName', 'type'],
);
export type RegistrationField = Served<typeof registrationField>;

const fieldGroup = record({ isGroup: anything, fields: list(registrationField) }, ['isGroup', 'fields']);
export type FieldGroup = Served<typeof fieldGroup>;

/** A group is told from a field by having `isGroup` at all; whoever writes every member gives a field a null there. */
const stepEntry: Shape<FieldGroup | RegistrationField> = (value, reading) => {
  if (isPlainRecord(value) && value.isGroup === null && !value.fields) {
    const { isGroup, ...field } = value;
    return registrationField(field, reading);
  }
  return either(fieldGroup, registrationField)(value, reading);
};

const stepLocalisation = record({
  name: text,
  stages: list(record({ body: record({ name: text, selected: flag }, ['name']) }, ['body'])),
  /** HTML, as are the two members below. */
  description: text,
  termsDescription: text,
  marketingConsentInfo: text,
  ctaLabel: text,
  marketingConsentLabel: text,
});
export type StepLocalisation = Served<typeof stepLocalisation>;

const registrationStep = record({
  type: text,
  position: number,
  fields: list(stepEntry),
  localisation: table(stepLocalisation),
  marketingConsent: flag,
  /** Of a promotion or a banner, alone or in a record. */
  marketingContentId: either(id, record({ id }, ['id'])),
  marketingContentType: word<'PROMOTION' | 'BANNER'>(),
});

export interface RegistrationStep extends Omit<Served<typeof registrationStep>, 'localisation' | 'fields'> {
  /** None where a step only has terms, say. */
  fields: (FieldGroup | RegistrationField)[];
  /** The texts for the app language. */
  localisation?: StepLocalisation;
}

const registrationConfig = record({ customFormType: text, steps: list(registrationStep) });

/** The registration form as the operator configured it for a market. */
export interface RegistrationConfig {
  customFormType?: string;
  steps: RegistrationStep[];
}

interface RegistrationRequest extends Locale {
  payload: {
    type: OstrixRegistrationType;
    data: Record<string, unknown>;
    attributes?: Record<string, unknown>;
  };
}

interface FieldCheck extends Locale {
  payload: { fieldName: string; value: unknown };
}

export const registrationApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getRegistrationConfig: build.query<RegistrationConfig | null, Locale & { type: OstrixRegistrationType }>({
      query: get('/registration/configuration', {
        patience: 'long',
        params: ({ type, ...locale }) => ({ ...localeParams(locale), type }),
        showToastOnNetworkError: false,
      }),
      transformResponse({ data }: OstrixResponse, meta) {
        if (!data) return null;
        const { steps = [], customFormType } = served(registrationConfig)(data, meta);
        return {
          customFormType,
          steps: steps.map(({ localisation, fields = [], ...step }) => ({
            ...step,
            fields,
            localisation: localisation && getLocalisation(localisation),
          })),
        };
      },
    }),
    ostrixRegistration: build.mutation<LoginAnswer, RegistrationRequest>({
      query: (registration) => ({
        url: '/registration/player',
        method: 'POST',
        params: localeParams(registration),
        body: registration.payload,
        headers: attributionHeaders(),
        showToastOnNetworkError: false,
        patience: 'once',
      }),
      transformResponse: readLogin,
    }),
    validateField: build.mutation<OstrixResponse, FieldCheck>({
      query: post<FieldCheck>('/registration/validate-field', {
        params: localeParams,
        body: ({ payload }) => payload,
        patience: 'short',
        skipLogger: true,
      }),
    }),
  }),
});

/**
 * Asks the platform layer about one value of the form; rejects with its answer when it refuses the value. Nothing is
 * remembered: the cache would keep what the player typed.
 */
export const validateField = (check: FieldCheck) => (dispatch: AppDispatch) =>
  dispatch(registrationApi.endpoints.validateField.initiate(check, { track: false })).unwrap();

export const { useGetRegistrationConfigQuery } = registrationApi;
