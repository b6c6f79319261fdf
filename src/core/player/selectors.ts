import { KAHNAWAKE } from '#/constants/legislations';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import type { CountryState } from '#/core/requests/records';
import type { RootState } from '#/core/store/store';

const selectProfileEntry = coreBackOfficeApi.endpoints.userProfile.select();
export const selectUserProfile = (state: RootState) => selectProfileEntry(state).data;
export const selectUserBOJurisdiction = (state: RootState) => selectUserProfile(state)?.jurisdiction;
/** Where a deposit limit of zero stops all deposits; elsewhere it stands for none. */
export const selectIsZeroDepositLimitValid = (state: RootState) =>
  selectUserBOJurisdiction(state)?.toLowerCase() === KAHNAWAKE;

export const selectAccountCreatedDate = (state: RootState) =>
  selectUserProfile(state)?.createdTime || undefined;

const NO_STATES: CountryState[] = [];

/** The states of a country as far as a screen has asked for them. */
export const selectStatesList = (countryCode: string) => {
  const selectEntry = coreBackOfficeApi.endpoints.getStates.select({ countryCode });
  return (state: RootState) => selectEntry(state).data?.stateDetails ?? NO_STATES;
};
