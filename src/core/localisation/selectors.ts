import { createSelector } from '@reduxjs/toolkit';
import { extractLocale, LANGUAGES_CODES } from '#/constants/markets';
import { lookup } from '#/constants/table';
import { selectAppLanguageSetting, selectIsLanguageSwitcherWanted } from '#/core/app-slice/selectors';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { selectUserProfile } from '#/core/player/selectors';
import { coreClientApi } from '#/core/requests/core-endpoints';
import type { UserLocalisationPayload, UserProfile } from '#/core/requests/records';
import type { RootState } from '#/core/store/store';
import { getDefaultLanguage, getLanguage } from './languages';

export const selectAppLanguageSwitcherSetting = (state: RootState) =>
  !selectIsLoggedIn(state) && selectIsLanguageSwitcherWanted(state);

export const selectBOUserLanguage = (state: RootState) => {
  const language = selectUserProfile(state)?.language;
  return Object.values(LANGUAGES_CODES).find(({ psLocale }) => psLocale === language);
};

/** Also names the cache entry under which the answer is found, so everyone asks with this record. */
export function getUserLocalisationPayload(profile: UserProfile | undefined): UserLocalisationPayload {
  if (!profile) return {};
  const { countryCode, state, language, jurisdiction } = profile;
  return {
    country: countryCode,
    countryRegion: countryCode ? state || 'MISSING' : undefined,
    language,
    jurisdiction,
  };
}

const selectLocalisationEntry = createSelector([selectUserProfile], (profile) =>
  coreClientApi.endpoints.getUserLocalisation.select(getUserLocalisationPayload(profile)),
);
/** Unknown again after a change of player until the answer for the new profile is here. */
const selectUserLocalisation = (state: RootState) => selectLocalisationEntry(state)(state).data;

export const selectIsUserLocalisationReady = (state: RootState) => Boolean(selectUserLocalisation(state));
export const selectMarket = (state: RootState) => selectUserLocalisation(state)?.market || 'unknown';
export const selectLegislation = (state: RootState) => selectUserLocalisation(state)?.license ?? 'curacao';

export const selectAppLang = (state: RootState) =>
  getLanguage(
    selectUserLocalisation(state)?.market,
    selectAppLanguageSetting(state),
    selectBOUserLanguage(state),
  ) || 'unknown';

/** @public */
export const selectIso2 = (state: RootState) => extractLocale(selectAppLang(state))[0];

export const selectLocalisationParams = (state: RootState) =>
  lookup(LANGUAGES_CODES, selectAppLang(state).toLowerCase()) ?? getDefaultLanguage();

/** For the platform's own date formats. Most of the world, which has no country here, writes the day first. */
export const selectDateLocale = (state: RootState) =>
  selectLocalisationParams(state).middlewareLocale.replace('_ROW', '_GB').replace('_', '-');
