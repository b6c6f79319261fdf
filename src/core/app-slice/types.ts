import type { ImageSource } from '#/core/remote-config/app-config';
import type { BottomNavEntry } from '#/core/remote-config/types';

export type AppStatus = 'LOADING' | 'LOCKED' | 'MAINTENANCE' | 'UNAVAILABLE' | 'OUTDATED' | 'READY';

/** On or off, or a range of app versions for which it is on. */
export type VersionSwitch = boolean | number | string | null;

/** The mobile app's own configuration, merged from its global, per-language, test and device layers. */
export interface MobileAppConfig {
  feature_flags?: Record<string, VersionSwitch>;
  current_version?: string;
  google_play_url?: string;
  zip_download_url?: string;
  apk_download_url?: string;
  /** SHA-256 of the package itself, also when it comes in an archive. Without it nothing is installed. */
  apk_sha256?: string;
  /** The misspelling is the file's. */
  minium_application_version?: string;
  maintenance_mode?: VersionSwitch;
  country_availability?: VersionSwitch;
  force_clear_storage?: VersionSwitch;
  custom_lock_screen?: CustomLockScreenConfig;
  info_modal?: InfoModalConfig;
  navMenuWithButtons?: { loggedOut?: BottomNavEntry[] };
  geo_config?: { allowedCountries?: string[]; blockedCountries?: string[] };
  in_app_review_config?: {
    android_enabled?: boolean;
    remind_later_interval_days?: number;
    no_interval_days?: number;
  };
  rewards_section_height?: number;
  brite_sitename?: string;
  logger_config?: LoggerConfig;
  /** By form field path. */
  validation_rules?: Record<string, ValidationRule>;
  appsflyer_disabled_events?: string[];
}

export interface CustomLockScreenConfig {
  tenant?: string;
  enabled?: VersionSwitch;
  title?: string;
  description?: string;
  buttonTitle?: string;
  buttonAction?: string;
}

export interface InfoModalConfig {
  enabled?: VersionSwitch;
  tenant?: string;
  thumbnail?: ImageSource;
  title?: string;
  description?: string;
  buttonTitle?: string;
  buttonAction?: string;
  htmlContent?: string;
}

export interface LoggerConfig {
  /** By log level: messages that contain one of these texts are not sent. */
  log_exceptions?: Record<string, string[]>;
}

/** Lengths and patterns are given by lower-case country or dialling code, plus "default". */
export interface ValidationRule {
  length?: Record<string, { min?: number; max?: number }>;
  pattern?: Record<string, string>;
  errorMessages?: { minLength?: string; maxLength?: string; invalidInput?: string };
}
