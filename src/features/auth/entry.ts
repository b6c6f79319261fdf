export type { LoginAttempt } from './login/login-attempt';
export {
  isNationalSelfExclusion,
  showOCSEModalSignal,
} from './login/login-errors';
export { accountStackSettingsMFAGroup } from './second-factor-settings/mfa-group';
export { startAuth, userInstance } from './user';
