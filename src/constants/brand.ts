export const BRAND_PASCALCASE: string = 'Zevlora';
export const BRAND_LOWERCASE: string = 'zevlora';
