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
  /** By limit type. */
  settings?: Record<string, LimitSetting>;
  /** By pause type. */
  pauses?: Record<string, PauseSetting>;
}

export interface LimitSetting {
  isDefault?: boolean;
  isZeroAllowed?: boolean;
  /** By period, from "daily" to "lifetime". */
  periods?: Record<string, { isDefault?: boolean; options?: number[] }>;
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
