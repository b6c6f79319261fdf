import { changeProfile } from '#/api/player/change-profile';
import { extractLocale, LANGUAGES_CODES } from '#/constants/markets';
import { lookup } from '#/constants/table';
import { setAppLanguageSetting } from '#/core/app-slice/slice';
import { selectAppLang } from '#/core/localisation/selectors';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';

/** The texts of the new language are loaded first; the notice comes after them. */
const TOAST_DELAY = 700;

/** Gives whether the language holds now. */
export type SaveLanguage = (language: string) => Promise<boolean>;

export const saveLanguageOfPlayer: SaveLanguage = async (language) => {
  const psLocale = lookup(LANGUAGES_CODES, language)?.psLocale;
  if (!psLocale || language === selectAppLang(getState())) return true;

  const isSaved = await changeProfile({ language: psLocale });
  if (isSaved) Toast.success({ message: translate('snackbar.success') });
  return isSaved;
};

export const saveLanguageOfPhone: SaveLanguage = async (language) => {
  if (changeLanguageOfPhone(language)) {
    Toast.success({ message: translate('snackbar.success'), delay: TOAST_DELAY });
  }
  return true;
};

/** Nothing changes, and false is given, where both languages have the same texts. */
export function changeLanguageOfPhone(language: string): boolean {
  const [from, to] = [selectAppLang(getState()), language].map((one) => extractLocale(one).join('_'));
  if (from === to) return false;
  getStore().dispatch(setAppLanguageSetting(language));
  return true;
}
