import { SEND_ONCE } from '#/api/pipeline/send-once';
import type { FieldType } from '#/constants/app-enums';
import type { OstrixRegistrationType } from '#/constants/auth';
import type { AuthData } from '#/core/auth/types';
import { getLocalisation } from '#/core/localisation/get-localisation';
import { ostrixlayerApi } from '#/core/requests/caches';
import type { AppDispatch } from '#/core/store/store';
import { get, type Localisations, type OstrixResponse, post } from './calls';
import { attributionHeaders } from './install-headers';
import { type Locale, localeParams } from './locale';

/** The registration form as the operator configured it for a market. */
export interface RegistrationConfig {
  customFormType?: 'OSTRIX' | 'REGILY';
  steps: RegistrationStep[];
}

export interface RegistrationStep {
  type: string;
  position: number;
  fields: (RegistrationField | RegistrationFieldGroup)[];
  /** The texts for the app language. */
  localisation?: StepLocalisation;
  marketingConsent?: boolean;
  /** Of a promotion or a banner, alone or in a record. */
  marketingContentId?: string | number | { id: string | number };
  marketingContentType?: 'PROMOTION' | 'BANNER';
}

export interface StepLocalisation {
  name?: string;
  stages?: { body: { name: string; selected?: boolean } }[];
  /** HTML, as are the two members below. */
  description?: string;
  termsDescription?: string;
  marketingConsentInfo?: string;
  ctaLabel?: string;
  marketingConsentLabel?: string;
}

export interface RegistrationField {
  /** The member of the registration data that the field fills. */
  providerFieldName: string;
  type: FieldType;
  displayName?: string;
  placeholder?: Localisations<string>;
  isOptional?: boolean;
  hasValidation?: boolean;
  case?: 'lowercase' | 'uppercase' | 'insensitive';
  cssClassname?: string;
  icon?: string;
  tooltipContent?: Localisations<string>;
  /** Label and value, joined by a colon. */
  options?: string[];
  externalOptionMeta?: Record<string, unknown>;
  isCountryProp?: boolean;
  countryPropMeta?: { preSelectedCountry?: string; disabled?: boolean };
  conditionalRenderMeta?: { countryCode?: string[] };
  thirdPartyVerificationMeta?: Record<string, unknown>;
  policies?: { maskedFieldProps?: { mask?: string } };
}

/** Told from a field by having `isGroup` at all. */
export interface RegistrationFieldGroup {
  isGroup: boolean;
  fields: RegistrationField[];
}

interface RegistrationAnswer extends Omit<RegistrationConfig, 'steps'> {
  steps: (Omit<RegistrationStep, 'localisation'> & { localisation?: Localisations<StepLocalisation> })[];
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
        params: ({ type, ...locale }) => ({ ...localeParams(locale), type }),
        showToastOnNetworkError: false,
      }),
      transformResponse: ({ data }: OstrixResponse<RegistrationAnswer | undefined>) =>
        data
          ? {
              ...data,
              steps: data.steps.map(({ localisation, ...step }) => ({
                ...step,
                localisation: localisation && getLocalisation(localisation),
              })),
            }
          : null,
    }),
    ostrixRegistration: build.mutation<OstrixResponse<AuthData>, RegistrationRequest>({
      query: (registration) => ({
        url: '/registration/player',
        method: 'POST',
        params: localeParams(registration),
        body: registration.payload,
        headers: attributionHeaders(),
        showToastOnNetworkError: false,
        ...SEND_ONCE,
      }),
    }),
    validateField: build.mutation<OstrixResponse, FieldCheck>({
      query: post<FieldCheck>('/registration/validate-field', {
        params: localeParams,
        body: ({ payload }) => payload,
        showToastOnNetworkError: false,
        skipLogger: true,
        // The player waits for the answer, and goes on without it.
        retry: 1,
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
