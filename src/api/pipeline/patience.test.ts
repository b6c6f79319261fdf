import {
  type ApiErrorResult,
  type BaseQueryArgs,
  bindBaseQuery,
  ostrixlayerApi,
} from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { rewardsApi } from '../platform-layer/rewards';
import { withPatience } from './patience';

const locale = { lang: 'en', license: 'curacao' };
const { initiate } = rewardsApi.endpoints.getCashback;
const { dispatch } = getStore();

const calls: BaseQueryArgs[] = [];
function answer(...errors: ApiErrorResult[]) {
  calls.length = 0;
  dispatch(ostrixlayerApi.util.resetApiState());
  bindBaseQuery(
    ostrixlayerApi,
    withPatience(async (call) => {
      calls.push(call);
      const error = errors[calls.length - 1];
      return error ? { error } : { data: { status: 'Success', data: [] } };
    }),
  );
}
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

test('what only adds something is given up soon', async () => {
  answer({ status: 503 });
  expect((await dispatch(initiate(locale, { subscribe: false }))).isError).toBe(true);
  expect(calls).toMatchObject([{ retry: 0, timeout: 4000, bypassMaintenanceMode: true }]);
});

test('a change shows at once, also while another request hangs', async () => {
  let asked = 0;
  bindBaseQuery(ostrixlayerApi, ({ url }) => {
    if (url === '/reward') return new Promise(() => {});
    asked += 1;
    return { data: { status: 'Success', data: [] } };
  });
  dispatch(rewardsApi.endpoints.getRewards.initiate(locale, { subscribe: false }));
  const query = dispatch(initiate(locale, { forceRefetch: true }));
  await query;
  dispatch(ostrixlayerApi.util.invalidateTags(['CASHBACK']));
  await settle();
  expect(asked).toBe(2);
  query.unsubscribe();
});
