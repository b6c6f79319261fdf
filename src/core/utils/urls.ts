/** Joins path parts with single slashes, keeps the "//" after a scheme and drops one trailing slash. */
export function normalizePath(...parts: string[]): string {
  const path = parts
    .join('/')
    .replace(/\\+/g, '/')
    .replace(/:\/{2,}|\/{2,}/g, (run) => (run.startsWith(':') ? '://' : '/'));
  return path.length > 1 ? path.replace(/\/$/, '') : path;
}

export function removeDomainFromUrl(url: string): string;
export function removeDomainFromUrl(url: string | null | undefined): string | undefined;
export function removeDomainFromUrl(url: string | null | undefined) {
  return url?.replace(/^[a-z][a-z\d+.-]*:\/\/[^/?]*/i, '');
}

/** "/fr-ca/casino" becomes "/casino"; a query right after the language stays. */
export const removeLanguageFromUrl = (path: string) =>
  path.replace(/^\/?[a-z]{2}(-[a-z]{2})?(\/|(?=\?)|$)/i, '/');

/** Cuts the address at its affiliate tag, later parameters included. */
export const removeBtagFromUrl = (url: string) => url.replace(/[?&]btag=.*$/s, '');

export const removeTrailingSlash = (text: string) => (text.length > 1 ? text.replace(/\/+$/, '') : text);

export const removeHttpsPrefix = (text: string) => text.trim().replace(/^https?:\/\//i, '');

/** Upper-case schemes do not count. */
export const isUrlAbsolute = (text: string) => /^[a-z][a-z\d+.-]*:/.test(text);
