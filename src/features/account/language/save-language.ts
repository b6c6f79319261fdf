import { profileApi } from '#/api/back-office/profile';
import { extractLocale, LANGUAGES_CODES } from '#/constants/markets';
import { lookup } from '#/constants/table';
import { setAppLanguageSetting } from '#/core/app-slice/slice';
import { AppError } from '#/core/errors/app-error';
import { selectAppLang } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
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

  const { updateUserProfile } = profileApi.endpoints;
  const { error } = await getStore().dispatch(
    updateUserProfile.initiate({ language: psLocale }, { track: false }),
  );
  if (error) {
    const message = 'Could not update user profile (from <LanguageSelector>)';
    getLogger().error(new AppError(message, 'UpdateUserProfileError', error));
    Toast.error({ message: translate('snackbar.error') });
  } else {
    Toast.success({ message: translate('snackbar.success') });
  }
  return !error;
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
