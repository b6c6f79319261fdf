import {
  COUNTRY_CODES,
  DEFAULT_APP_LANGUAGE,
  LANGUAGES_CODES,
  type LocalisationParams,
} from '#/constants/markets';

export const getDefaultLanguage = (): LocalisationParams => LANGUAGES_CODES[DEFAULT_APP_LANGUAGE];

/**
 * The app language of a market. Only Canada leaves a choice: there the language of the player's back-office
 * profile decides, then the one chosen in the app, then the market itself.
 */
export function getLanguage(
  market: string | undefined,
  languageSetting: string | undefined,
  backOfficeLanguage: LocalisationParams | undefined,
): string | undefined {
  if (market === 'ab') return LANGUAGES_CODES.ca.alpha2Code;
  if (market === COUNTRY_CODES.ca || market?.includes('-')) {
    return backOfficeLanguage?.alpha2Code ?? (languageSetting || market);
  }
  return market;
}
