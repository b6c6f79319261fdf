import { httpConfigService } from '#/api/config/http-config-service';
import { httpBaseQuery } from '#/api/pipeline/base-query';
import {
  APP_LANGUAGE_HEADER,
  APP_LICENSE_HEADER,
  CLIENT_TIMEZONE,
  CLIENT_TIMEZONE_HEADER,
} from '#/constants/app';
import { PLATFORM_PROXY_ENDPOINTS } from '#/constants/proxies';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { getState } from '#/core/store/store';
import { normalizePath } from '#/core/utils/urls';
import { checkAnswer } from './answer-check';

/** The way to the platform layer, through the proxy of the front-end domain. */
export const platformLayerBaseQuery = httpBaseQuery({
  baseUrl: async () =>
    normalizePath(await httpConfigService.getBaseApiUrl(), PLATFORM_PROXY_ENDPOINTS.OSTRIX_LAYER),
  skipToastForErrorCodes: [400],
  responseInterceptor: checkAnswer,
  answersInRecords: true,
  prepareHeaders(headers) {
    const lang = selectAppLang(getState());
    return headers.set({
      Accept: 'application/json;v=1',
      [APP_LANGUAGE_HEADER]: lang,
      [APP_LICENSE_HEADER]: selectLegislation(getState()) || 'undefined',
      [CLIENT_TIMEZONE_HEADER]: CLIENT_TIMEZONE,
      Cookie: `userLang=${lang};${headers.get('Cookie') ?? ''}`,
    });
  },
});
