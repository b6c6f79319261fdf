export { getErrorDescriptionContent } from './error-description';
export type { LoginAttempt } from './login/login-attempt';
export {
  getErrorMessage,
  isNationalSelfExclusion,
  loginErrorHandler,
  mapOstrixErrorMessage,
  showOCSEModalSignal,
} from './login/login-errors';
export { accountStackSettingsMFAGroup } from './second-factor-settings/mfa-group';
export { startAuth, User, userInstance } from './user';
