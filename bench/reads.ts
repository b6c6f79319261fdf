import { httpConfigService } from '#/api/config/http-config-service';
import { faqApi } from '#/api/platform-layer/faq';
import { localeParams } from '#/api/platform-layer/locale';
import { startApi } from '#/api/start';
import { setRemoteConfig } from '#/core/remote-config/slice';
import { coreClientApi } from '#/core/requests/core-endpoints';
import { getStore } from '#/core/store/store';
import { createHttpClient } from '#/platform/http';

const ROUNDS = 30;
/** Browsers round the time, so that one short read could not be told. */
const READS = 10;
const locale = { lang: 'en', license: 'curacao' };
const { getFaqCategories } = faqApi.endpoints;

/** Microseconds for one read each way, round by round. */
export interface ReadTimes {
  bare: number[];
  fresh: number[];
  cached: number[];
}

async function measureReads(): Promise<ReadTimes> {
  startApi();
  const { dispatch } = getStore();
  const config = await httpConfigService.getConfig();
  if (config) dispatch(setRemoteConfig(config));
  await dispatch(coreClientApi.endpoints.getUserLocalisation.initiate({})).unwrap();

  const client = createHttpClient({ baseURL: `${httpConfigService.apiBaseUrl}dovezodud-middleware` });
  const params = { ...localeParams(locale), page: 1, limit: 100 };
  const headers = { ...httpConfigService.baseHeaders, Accept: 'application/json;v=2' };
  const ways = {
    bare: () => client.get('/faqs/category', { params, headers }),
    fresh: () =>
      dispatch(getFaqCategories.initiate(locale, { forceRefetch: true, subscribe: false })).unwrap(),
    cached: () => dispatch(getFaqCategories.initiate(locale, { subscribe: false })).unwrap(),
  };

  const times: ReadTimes = { bare: [], fresh: [], cached: [] };
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const way of ['bare', 'fresh', 'cached'] as const) {
      const start = performance.now();
      for (let read = 0; read < READS; read += 1) await ways[way]();
      times[way].push(((performance.now() - start) * 1000) / READS);
    }
  }
  return times;
}

Object.assign(globalThis, { measureReads });
