import type { ValueOf } from '#/constants/table';
import { AppColors, alpha } from '#/ui/theme/colors';

/** Where pots and amounts are shown. */
export const ThrillTechDisplayVariant = { Default: 'default', Game: 'game' } as const;
export type ThrillTechDisplayVariant = ValueOf<typeof ThrillTechDisplayVariant>;

export const ThrillTechWinnersDisplayVariant = { Widget: 'widget', Feed: 'feed' } as const;
export type ThrillTechWinnersDisplayVariant = ValueOf<typeof ThrillTechWinnersDisplayVariant>;

export const ThrillTechOptInCTAVariant = {
  Widget: 'widget',
  TNC: 'tnc',
  WinnersFeed: 'winnersFeed',
} as const;
export type ThrillTechOptInCTAVariant = ValueOf<typeof ThrillTechOptInCTAVariant>;

export const ThrillTechNotificationVariant = {
  Login: 'login',
  OptIn: 'optIn',
  OptOut: 'optOut',
  Win: 'win',
  Unavailable: 'unavailable',
  BonusMoney: 'bonusMoney',
} as const;
export type ThrillTechNotificationVariant = ValueOf<typeof ThrillTechNotificationVariant>;

export const ThrillTechPotVariant = { Mega: 'mega', Major: 'major', Minor: 'minor', Mini: 'mini' } as const;
export type ThrillTechPotVariant = ValueOf<typeof ThrillTechPotVariant>;

export const THRILLTECH_UI_SETTINGS = {
  BACKGROUND_IMAGE: '/thrill-tech/jackpot-ticker.jpg',
  WIN_IMAGE: '/thrill-tech/coins.png',
  MEGA_IMAGE: '/thrill-tech/mega.png',
  MAJOR_IMAGE: '/thrill-tech/major.png',
  MINOR_IMAGE: '/thrill-tech/minor.png',
  MINI_IMAGE: '/thrill-tech/mini.png',
  /** While the service is not connected. */
  DISABLED_COLOR: alpha(AppColors.white, 0.5),
  CURRENCY_FORMAT: '%u %n',
} as const;
