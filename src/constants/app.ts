import { OSTRIX_LAYER_CONTENT_VARIABLES as PLACEHOLDERS } from 'fe-constants/app';
import { BRAND_LOWERCASE } from './brand';

export * from 'fe-constants/app';

export const APPS_FLYER_ID_HEADER = 'X-APPS-FLYER-ID';
export const APP_ID_HEADER = 'X-APP-ID';
export const FIREBASE_APP_ID_HEADER = 'X-FIREBASE-APP-ID';
export const FIREBASE_INSTANCE_ID_HEADER = 'X-FIREBASE-INSTANCE-ID';

/** What the platform layer asks the app to do with changed terms and conditions. */
export const SHOW = 'SHOW';
export const SHOW_AND_CONFIRM = 'SHOW_AND_CONFIRM';
export const ACCEPT_SILENTLY = 'ACCEPT_SILENTLY';
export const DO_NOTHING = 'DO_NOTHING';

export const CLIENT_TIMEZONE = Intl.DateTimeFormat().resolvedOptions().timeZone;

/** Each placeholder of platform-layer content with the translation key whose text replaces it. */
export const OSTRIX_LAYER_CONTENT_VARIABLES = {
  [PLACEHOLDERS.BRAND_NAME]: `brand.${BRAND_LOWERCASE}`,
  [PLACEHOLDERS.BRAND_URL]: `brand.${BRAND_LOWERCASE}Url`,
  [PLACEHOLDERS.BRAND_LOWERCASE_URL]: `brand.${BRAND_LOWERCASE}LowercaseUrl`,
} as const;
