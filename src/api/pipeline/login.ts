import { OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY } from '#/constants/app';
import { selectAccessToken, selectUserInfo } from '#/core/auth/selectors';
import type { BaseQueryArgs } from '#/core/requests/caches';
import { type LogoutOptions, service } from '#/core/services';
import { getState } from '#/core/store/store';
import { voidFn } from '#/core/utils/timing';

/**
 * An answer may arrive after its player logged out and another logged in. The returned test tells whether the
 * login of this moment still holds; a refreshed token does not end it.
 */
export function rememberLogin(): () => boolean {
  const current = () => {
    const state = getState();
    return { userInfo: selectUserInfo(state), hasToken: Boolean(selectAccessToken(state)) };
  };
  const { userInfo, hasToken } = current();

  return () => {
    const now = current();
    return now.userInfo === userInfo && now.hasToken === hasToken;
  };
}

/** Such a token is not the player's: its refusal neither refreshes nor ends the player's login. */
export const bringsOwnToken = ({ headers }: BaseQueryArgs) =>
  headers !== undefined && OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY in headers;

let logout: Promise<void> | undefined;

/** Ends the login once, however many of its calls are refused at the same time. */
export function endLogin(reason: LogoutOptions['reason']): Promise<void> {
  logout ??= Promise.resolve(service('user')?.logout({ reason }))
    .catch(voidFn)
    .finally(() => {
      logout = undefined;
    });
  return logout;
}
