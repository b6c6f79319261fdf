import { APP_DISTRIBUTOR } from '#/core/config/distributor';
import { imageSource } from '#/core/remote-config/app-config';
import { bottomNavigation } from '#/core/remote-config/types';
import {
  country,
  flag,
  layer,
  layered,
  list,
  number,
  record,
  type Served,
  scalar,
  table,
  tableBy,
  text,
} from '#/core/served/shapes';

export type AppStatus = 'LOADING' | 'LOCKED' | 'MAINTENANCE' | 'UNAVAILABLE' | 'OUTDATED' | 'READY';

/** On or off, or a range of app versions for which it is on. */
const versionSwitch = scalar;
export type VersionSwitch = Served<typeof versionSwitch>;

const infoModal = record({
  enabled: versionSwitch,
  tenant: text,
  thumbnail: imageSource,
  title: text,
  description: text,
  buttonTitle: text,
  buttonAction: text,
  htmlContent: text,
});
export type InfoModalConfig = Served<typeof infoModal>;

export const loggerConfig = layered(
  record({
    /** By log level: messages that contain one of these texts are not sent. */
    log_exceptions: table(list(text)),
  }),
);

/** Lengths and patterns are given by country or dialling code, plus "default". */
const validationRule = record({
  length: tableBy(country, record({ min: number, max: number })),
  pattern: tableBy(country, text),
  errorMessages: record({ minLength: text, maxLength: text, invalidInput: text }),
});

const settings = {
  feature_flags: table(versionSwitch),
  current_version: text,
  google_play_url: text,
  zip_download_url: text,
  apk_download_url: text,
  /** SHA-256 of the package itself, also when it comes in an archive. Without it nothing is installed. */
  apk_sha256: text,
  /** The misspelling is the file's. */
  minium_application_version: text,
  maintenance_mode: versionSwitch,
  country_availability: versionSwitch,
  force_clear_storage: versionSwitch,
  custom_lock_screen: record({
    tenant: text,
    enabled: versionSwitch,
    title: text,
    description: text,
    buttonTitle: text,
    buttonAction: text,
  }),
  info_modal: infoModal,
  navMenuWithButtons: bottomNavigation,
  geo_config: record({ allowedCountries: list(country), blockedCountries: list(country) }),
  in_app_review_config: record({
    android_enabled: flag,
    remind_later_interval_days: number,
    no_interval_days: number,
  }),
  rewards_section_height: number,
  brite_sitename: text,
  logger_config: loggerConfig,
  /** By form field path. */
  validation_rules: table(validationRule),
  appsflyer_disabled_events: list(text),
};
/** The mobile app's own configuration, merged from its global, per-language, test and device layers. */
export const mobileAppConfig = layered(record(settings));
export type MobileAppConfig = Served<typeof mobileAppConfig>;

/** A file of it may hold a section for the platform and one for each distributor. */
export const mobileAppConfigFile = layer(
  record({ ...settings, android: mobileAppConfig, [APP_DISTRIBUTOR]: mobileAppConfig }),
);
