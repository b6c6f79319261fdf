export type { LoginAttempt } from './login/login-attempt';
export {
  isNationalSelfExclusion,
  loginErrorHandler,
  showOCSEModalSignal,
} from './login/login-errors';
export { accountStackSettingsMFAGroup } from './second-factor-settings/mfa-group';
export { startAuth, User, userInstance } from './user';
