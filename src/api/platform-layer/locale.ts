import { extractLocale } from '#/constants/markets';

export interface Locale {
  /** The app language. */
  lang: string;
  /** The legislation id. */
  license: string;
}

/** The query fields by which the platform layer picks the content of a market. */
export function localeParams({ lang, license }: Locale) {
  const [iso2, market] = extractLocale(lang);
  return { iso2, market, license };
}
