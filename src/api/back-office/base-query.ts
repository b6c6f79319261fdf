import { httpConfigService } from '#/api/config/http-config-service';
import { httpBaseQuery } from '#/api/pipeline/base-query';
import { APP_LANGUAGE_HEADER, APP_LICENSE_HEADER } from '#/constants/app';
import { PLATFORM_PROXY_ENDPOINTS } from '#/constants/proxies';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import type { ApiBaseQuery, ApiErrorResult } from '#/core/requests/caches';
import { getState } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { normalizePath } from '#/core/utils/urls';
import { checkAnswer, refuseQuietly } from './answer-check';
import { sealRequest } from './envelope';

const send = httpBaseQuery({
  baseUrl: async () =>
    normalizePath(await httpConfigService.getBaseApiUrl(), PLATFORM_PROXY_ENDPOINTS.PRAGMATIC_BO_PLATFORM),
  prepareHeaders: (headers) =>
    headers
      .set(APP_LANGUAGE_HEADER, selectAppLang(getState()))
      .set(APP_LICENSE_HEADER, selectLegislation(getState())),
  requestInterceptor: sealRequest,
  responseInterceptor: checkAnswer(),
  answersInRecords: true,
});

/** The way to the player-account back office, through the proxy of the front-end domain. */
export const backOfficeBaseQuery: ApiBaseQuery = (call, api, extraOptions) => {
  if (call.prevented) return { error: refuse(call.prevented) };
  // What only adds something brings no notice when it is refused, either.
  const isSideQuestion = call.patience === 'late' || call.patience === 'short';
  const responseInterceptor = isSideQuestion ? refuseQuietly : undefined;
  return send({ responseInterceptor, ...call }, api, extraOptions);
};

function refuse({ reason }: { reason?: string }): ApiErrorResult {
  if (reason) Toast.error({ message: reason });
  return { status: 0, data: reason || 'Request prevented' };
}
