import { COUNTRY_REGION_LANGUAGE_MAP, LANGUAGES_CODES, type PsLocaleCode } from '#/constants/markets';
import { lookup } from '#/constants/table';
import { getDefaultLanguage } from '#/core/localisation/languages';

/** The back-office language of a player who lives there. */
export function getRegistrationLang(country: string, province = ''): PsLocaleCode {
  const regions: Readonly<Record<string, Readonly<Record<string, string>>>> = COUNTRY_REGION_LANGUAGE_MAP;
  const home = country.toLowerCase();
  const market = lookup(lookup(regions, home), province.toLowerCase()) ?? home;
  return (lookup(LANGUAGES_CODES, market) ?? getDefaultLanguage()).psLocale;
}
