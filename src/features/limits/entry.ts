export { LimitSkeleton } from './after-registration/LimitSkeleton';
export { limitValidator } from './after-registration/limit-validator';
export {
  POST_REGISTER_LIMIT_OPTIONS,
  type PostRegisterLimitOption,
} from './after-registration/post-register-options';
export { useRgLimitValues, useUserLimitValues } from './after-registration/use-limit-values';
export { accountStackSettingsGamblingLimitsGroup } from './limits-group';
export { setLimits } from './model/set-limits';
export { useActiveLimits } from './model/use-limits';
export { LimitsNotification } from './notice/LimitsNotification';
export { accountStackSettingsGamblingPausesGroup } from './pauses/pauses-group';
export { useGameSessionTracking } from './play-time/use-game-session-tracking';
