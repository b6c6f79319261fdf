import { LANGUAGE_CHANGE_MAP } from '#/constants/markets';
import { lookup } from '#/constants/table';
import { translateServed } from './i18n';

export interface LanguageOption {
  value: string;
  label: string;
}

/** The languages a player of the country may switch between; most countries have no choice, hence no list. */
export function generateLanguagesList(country?: string): LanguageOption[] | undefined {
  if (!country) return [];
  return lookup(LANGUAGE_CHANGE_MAP, country.toLowerCase())?.map(({ alpha2Code }) => {
    const value = alpha2Code.toLowerCase();
    return { value, label: translateServed(`languages.${value.replace('-', '_')}`) };
  });
}
