import { mirror, type ValueOf } from './table';

export const AUTH_FLOW_TYPES = {
  CUSTOM: 'custom',
  CUSTOM_V2: 'custom-v2',
  REGILY: 'regily',
  BRITE: 'brite',
} as const;
export type AuthFlowType = ValueOf<typeof AUTH_FLOW_TYPES>;

export const ACCOUNT_VERIFICATION_METHOD = {
  EMAIL: 'email',
  CHANGE_EMAIL: 'changeEmail',
  SMS: 'sms',
  CHANGE_SMS: 'changeSms',
  EMAIL_OR_SMS: 'emailOrSms',
} as const;
export type AccountVerificationMethod = ValueOf<typeof ACCOUNT_VERIFICATION_METHOD>;

export const ACCOUNT_VERIFICATION_STATUS = {
  INIT: 'INIT',
  SUCCESS: 'SUCCESS',
  NOT_INTIATED: 'NOT_INTIATED',
  CHANNEL_NOT_VERIFIED: 'CHANNEL_NOT_VERIFIED',
  CHANNEL_VERIFIED: 100286,
} as const;

/** The kind of registration form asked of the platform layer. */
export const OSTRIX_REGISTRATION_TYPES = mirror('DEFAULT', 'ONTARIO');
export type OstrixRegistrationType = keyof typeof OSTRIX_REGISTRATION_TYPES;

/** The ways to join that the platform layer can configure for a market. */
export const OSTRIX_REGISTRATION_FORM_TYPES = mirror('OSTRIX', 'REGILY');
export type AppRegistrationFormType = keyof typeof OSTRIX_REGISTRATION_FORM_TYPES | 'LEGACY' | 'BRITE';
