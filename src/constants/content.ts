import { mirror, type ValueOf } from './table';

export * from 'fe-constants/content';

// A content tag is a key, a colon and a value, such as "display:web-only".
export const OSTRIXLAYER_TARGET_KEY = 'authentication';
export const OSTRIXLAYER_DISPLAY_TAG_KEY = 'display';
export const OSTRIXLAYER_DISPLAY_TAG_VALUES = {
  WEB_ONLY: 'web-only',
  APP_ONLY: 'app-only',
  BOTH: 'both',
} as const;

/** Types of the player dashboard's blocks. */
export const DashboardResourceTypes = {
  Shortcut: 'SHORTCUTS',
  Dynamic: 'DYNAMIC',
  LastPlayed: 'LAST_PLAYED',
  Reward: 'REWARD',
  InstantBonus: 'INSTANT_BONUS',
  GAMES: 'GAMES',
  Promotions: 'PROMOTION',
  Raffles: 'RAFFLES',
  Prize: 'PRIZE',
  AllTimeHighs: 'ALL_TIME_HIGHS',
  NotificationsArea: 'NOTIFICATIONS_AREA',
  HallOfFame: 'HALL_OF_FAME',
  Tournament: 'TOURNAMENT',
  JackpotWidget: 'DEFAULT_JACKPOT_WIDGET',
  JackpotWinners: 'LATEST_WINNERS_FEED',
} as const;
export type DashboardResourceType = ValueOf<typeof DashboardResourceTypes>;

/** Components that the items of the dashboard's notification area name. */
export const DashboardNotificationComponents = {
  PendingWithdrawals: 'PENDING_WITHDRAWALS_COMPONENT',
  Limits: 'LIMITS_COMPONENT',
  KYC: 'KYC_COMPONENT',
  CommunicationPreferences: 'SUBSCRIPTIONS_COMPONENT',
} as const;

/** Socket messages that bring a notification up to date. */
export const OstrixNotificationUpdateEvents = mirror(
  'PendingWithdrawalsUpdateEvent',
  'RgLimitsUpdateEvent',
  'KycVerificationUpdateEvent',
  'CommsPreferencesUpdateEvent',
);
