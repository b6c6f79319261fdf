import { type AxiosInstance, type AxiosResponse, isAxiosError } from 'axios';
import { OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY } from '#/constants/app';
import { selectAccessToken } from '#/core/auth/selectors';
import { service } from '#/core/services';
import { getState } from '#/core/store/store';
import { isDecision } from './decision';
import { rememberLogin } from './login';

/** Hides an expired access token from the caller: refreshes it and sends the refused request once more. */
export async function withRefreshTokenInterceptor(
  request: Promise<AxiosResponse>,
  client: AxiosInstance,
): Promise<AxiosResponse> {
  const isSameLogin = rememberLogin();
  try {
    return await request;
  } catch (failure) {
    const refused = isAxiosError(failure) && failure.response?.status === 401 ? failure.config : undefined;
    const token = refused?.headers.get(OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY);
    if (!refused || !token || !isSameLogin()) throw failure;

    // A refusal that comes late is about a token that has been renewed since.
    const newest = selectAccessToken(getState());
    const accessToken = token === `Bearer ${newest}` ? await renewToken() : newest;
    if (!accessToken || !isSameLogin()) throw failure;

    refused.headers.set(OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY, `Bearer ${accessToken}`);
    return client.request(refused);
  }
}

/** Nothing when the renewal is refused: that ends the login. A lost answer ends none, and the next call renews again. */
async function renewToken(): Promise<string | undefined> {
  try {
    return (await service('user')?.refreshToken())?.accessToken;
  } catch (failure) {
    if (isLost(failure)) throw NOT_SENT;
  }
}

/** To the caller it is as if there had been no network: certainly nothing has taken effect. */
const NOT_SENT = { isAxiosError: true };

function isLost(failure: unknown): boolean {
  if (!isAxiosError(failure)) return false;
  const { status = 0, data } = failure.response ?? {};
  return (status === 0 || status === 429 || status >= 500) && !isDecision(data);
}
