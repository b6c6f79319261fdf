import type { RootState } from '#/core/store/store';

export const selectAuth = (state: RootState) => state.auth;
export const selectAccessToken = (state: RootState) => state.auth.accessToken;
export const selectRefreshToken = (state: RootState) => state.auth.refreshToken;
export const selectUserInfo = (state: RootState) => state.auth.userInfo;
export const selectSessionStartTime = (state: RootState) => state.auth.sessionStartTime;
export const selectPendingRegulatorySteps = (state: RootState) => state.auth.pendingRegulatorySteps;
export const selectIsLoggedIn = ({ auth }: RootState) => Boolean(auth.accessToken) && !auth.isLoading;
