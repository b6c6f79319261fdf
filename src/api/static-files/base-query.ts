import { httpConfigService } from '#/api/config/http-config-service';
import { httpBaseQuery } from '#/api/pipeline/base-query';
import { getLogger } from '#/core/logger/logger';
import { selectIsConfigReady, selectMiddlewareConfig } from '#/core/remote-config/selectors';
import type { ApiBaseQuery } from '#/core/requests/caches';
import { getState } from '#/core/store/store';
import { rewriteLocalhostForAndroidEmulator } from '#/platform/device';

const getOrigin = () =>
  rewriteLocalhostForAndroidEmulator(selectMiddlewareConfig(getState())?.assetsOrigin) ?? '';

const fileQuery = httpBaseQuery({
  baseUrl: getOrigin,
  isPublic: true,
  /** The files are public: nothing that names the player or the app's credentials goes along. */
  prepareHeaders(headers) {
    const { Referer, Origin, 'User-Agent': userAgent } = httpConfigService.baseHeaders;
    headers.clear();
    return headers.set({
      Accept: 'application/json',
      Referer,
      Origin,
      'User-Agent': userAgent,
      'Cache-Control': 'must-revalidate',
    });
  },
  requestInterceptor: (request) => ({ ...request, params: request.params ?? { v: 1 } }),
  answersInRecords: true,
});

/** Refuses at once while the configuration is missing; the readers of the files wait for it themselves. */
export const dynamicBaseQuery: ApiBaseQuery = (call, api, extraOptions) => {
  if (!getOrigin() || !selectIsConfigReady(getState())) {
    getLogger().warn('App config is not ready yet, query will be prevented');
    return { error: { status: 0, data: null } };
  }
  return fileQuery(call, api, extraOptions);
};
