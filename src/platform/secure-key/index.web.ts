/** A browser has no key store. */
export const getSecureKey = (_name: string): string | undefined => undefined;
