export const BRAND_PASCALCASE: string = 'Zevlora';
export const BRAND_LOWERCASE: string = 'zevlora';
/** Also of what the phone itself draws for the app, such as push messages. */
export const BRAND_COLOR = '#FBCD2B';
