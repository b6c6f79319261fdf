import type { GamblingPause, LimitPeriod, LimitType } from '#/constants/limits';

export interface LobbyConfig {
  sections: LobbySectionConfig[];
  showLastPlayedGames?: boolean;
  showAllGames?: boolean;
}

export interface LobbySectionConfig {
  id: number | string;
  name: string;
  /** The title that players see. */
  localizedName?: string;
  order: number;
  games: LobbyGameReference[];
  mobileRowCount?: number;
  showSeeAll?: boolean;
  isDisplayedInMenu?: boolean;
}

export interface LobbyGameReference {
  id: number | string;
  positions?: Record<string, number>;
}

export interface LimitsConfig {
  responsible_gambling?: ResponsibleGamblingConfig;
}

export interface ResponsibleGamblingConfig {
  areSettingsEnabled?: boolean;
  arePausesEnabled?: boolean;
  areExistingLimitsAvailable?: boolean;
  settings?: Partial<Record<LimitType, LimitSetting>>;
  pauses?: Partial<Record<GamblingPause, PauseSetting>>;
}

export interface LimitSetting {
  isDefault?: boolean;
  isZeroAllowed?: boolean;
  periods?: Partial<Record<LimitPeriod, { isDefault?: boolean; options?: number[] }>>;
  /** Milliseconds between the pings of a gameplay session. */
  pingIntervalInMs?: number;
}

export interface PauseSetting {
  isDefault?: boolean;
  options?: { value: number; unit: string; isDefault?: boolean }[];
}

/** Only false marks a channel as down. */
export interface ChatAvailabilityConfig {
  isIntercomOperational?: boolean;
  isEmailOperational?: boolean;
}

export interface CountryDetails {
  /** `code` is the calling code. */
  countryList: { iso: string; name: string; code: string }[];
}
