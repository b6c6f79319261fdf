/** A slug: everything but letters, digits, ":", "_" and "." becomes a single "-". */
export function urlSafe(text: unknown): string {
  if (typeof text !== 'string') return '';
  return text
    .replace(/[^a-z\d:_.]+/gi, '-')
    .replace(/^-|-$/g, '')
    .toLowerCase();
}

export const getImgSlugFromGameName = (name: string | null | undefined) =>
  urlSafe(name?.toLowerCase().replace(/[':]/g, ''));

/** Puts a text on one line and drops its blank lines. */
export const normalizeString = (text: string) =>
  text
    .split(/\r\n|\n|\r/)
    .filter((line) => line.trim())
    .join(' ');

/** One pass: an element that becomes empty through a removal stays, and so do cells, which keep a table's columns. */
export function removeEmptyTagsFromString(html: string): string;
export function removeEmptyTagsFromString(html: string | null | undefined): string | undefined;
export function removeEmptyTagsFromString(html: string | null | undefined) {
  return html?.replace(
    /<p(?:\s[^<>]*)?>(?:\s|&nbsp;)*<\/p>|<(?!t[dh]\b)([a-z][\w-]*)(?:\s[^<>]*)?><\/\1>|<><\/>/gi,
    '',
  );
}

export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** @public */
export const removeTrailingDot = (text: string) => text.replace(/\.$/, '');

export function stripNonNumeric(text: string): string;
export function stripNonNumeric(text: string | null | undefined): string | undefined;
export function stripNonNumeric(text: string | null | undefined) {
  return text?.replace(/\D/g, '');
}

/** The number that the digits of a text write; signs and separators do not count. */
export const getNumber = (text: string | null | undefined) => Number(stripNonNumeric(text));

export const isStringValidInteger = (value: unknown): value is string =>
  typeof value === 'string' && value.trim() !== '' && Number.isInteger(Number(value));

/** The phone country field of registration and profile forms, as in "FI_358". */
export function formatCountryCallingCode(country: { cca2?: string; idd?: { root?: string } }): string {
  const { cca2, idd } = country;
  return cca2 && idd?.root ? `${cca2}_${idd.root.replace('+', '')}` : '';
}

export const getCountryIsoCodeFromCallingCode = (callingCode: string | null | undefined) =>
  callingCode?.split('_')[0] ?? '';

/** The dialling code alone: "358" of "FI_358"; a bare code stays as it is. */
export const extractCountryCode = (code: string) => /_(\d+)/.exec(code)?.[1] ?? code;
