/** Its faces are part of the Android package, one for each weight (see the font plugin in app.config.ts). */
export const FONT_FAMILY = 'Bitter';
