import { createSelector } from '@reduxjs/toolkit';
import { extractLocale, LANGUAGES_CODES } from '#/constants/markets';
import { lookup } from '#/constants/table';
import { selectAppLanguageSetting, selectIsLanguageSwitcherWanted } from '#/core/app-slice/selectors';
import { coreBackOfficeApi, coreClientApi } from '#/core/requests/core-endpoints';
import type { CountryState, UserLocalisationPayload, UserProfile } from '#/core/requests/records';
import type { RootState } from '#/core/store/store';
import { getDefaultLanguage, getLanguage } from './languages';

export const selectAuth = (state: RootState) => state.auth;
export const selectAccessToken = (state: RootState) => state.auth.accessToken;
export const selectRefreshToken = (state: RootState) => state.auth.refreshToken;
export const selectUserInfo = (state: RootState) => state.auth.userInfo;
export const selectSessionStartTime = (state: RootState) => state.auth.sessionStartTime;
export const selectPendingRegulatorySteps = (state: RootState) => state.auth.pendingRegulatorySteps;
export const selectIsLoggedIn = ({ auth }: RootState) => Boolean(auth.accessToken) && !auth.isLoading;

export const selectAppLanguageSwitcherSetting = (state: RootState) =>
  !selectIsLoggedIn(state) && selectIsLanguageSwitcherWanted(state);

const selectProfileEntry = coreBackOfficeApi.endpoints.userProfile.select();
export const selectUserProfile = (state: RootState) => selectProfileEntry(state).data;
export const selectUserBOJurisdiction = (state: RootState) => selectUserProfile(state)?.jurisdiction;

export const selectBOUserLanguage = (state: RootState) => {
  const language = selectUserProfile(state)?.language;
  return Object.values(LANGUAGES_CODES).find(({ psLocale }) => psLocale === language);
};

export const selectAccountCreatedDate = (state: RootState) => {
  const createdTime = selectUserProfile(state)?.createdTime;
  return createdTime ? Number(createdTime) : undefined;
};

const NO_STATES: CountryState[] = [];

/** The states of a country as far as a screen has asked for them. */
export const selectStatesList = (countryCode: string) => {
  const selectEntry = coreBackOfficeApi.endpoints.getStates.select({ countryCode });
  return (state: RootState) => selectEntry(state).data?.stateDetails ?? NO_STATES;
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

export const selectIso2 = (state: RootState) => extractLocale(selectAppLang(state))[0];

export const selectLocalisationParams = (state: RootState) =>
  lookup(LANGUAGES_CODES, selectAppLang(state).toLowerCase()) ?? getDefaultLanguage();
