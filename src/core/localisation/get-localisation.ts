import { LANGUAGES_CODES } from '#/constants/markets';
import { lookup } from '#/constants/table';
import { getState } from '#/core/store/store';
import { selectAppLang } from './selectors';

const normalise = (key: string) => key.toLowerCase().replace('_', '-');

/** The entry for the app language of a map whose keys are languages or locales ("fr", "en_CA") and "DEFAULT". */
export function getLocalisation<Entry>(entries: Readonly<Record<string, Entry>>): Entry | undefined {
  const language = selectAppLang(getState()).toLowerCase();
  const locale = lookup(LANGUAGES_CODES, language)?.middlewareLocale ?? language;
  const keys = Object.keys(entries).filter((key) => key !== 'DEFAULT');
  const key =
    keys.find((name) => normalise(name) === normalise(locale)) ??
    keys.find((name) => normalise(name) === language) ??
    keys.find((name) => normalise(name).includes(language)) ??
    'DEFAULT';
  return lookup(entries, key);
}
