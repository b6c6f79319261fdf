export const BRAND_PASCALCASE = 'Zevlora';
export const BRAND_LOWERCASE = 'zevlora';
