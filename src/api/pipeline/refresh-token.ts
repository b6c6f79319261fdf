import { type AxiosInstance, type AxiosResponse, isAxiosError } from 'axios';
import { OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY } from '#/constants/app';
import { service } from '#/core/services';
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
    if (!refused || refused.url?.includes('/auth/token/refresh') || !isSameLogin()) throw failure;

    const tokens = await service('user')
      ?.refreshToken()
      .catch(() => undefined);
    if (!tokens || !isSameLogin()) throw failure;

    refused.headers.set(OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY, `Bearer ${tokens.accessToken}`);
    return client.request(refused);
  }
}
