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
const { initiate, select } = rewardsApi.endpoints.getCashback;
const { dispatch, getState } = getStore();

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

test('what only adds something is given up soon, and joins when its answer comes after all', async () => {
  answer({ status: 0 });
  const query = dispatch(initiate(locale));
  expect((await query).isError).toBe(true);
  expect(calls).toMatchObject([{ retry: 0, timeout: 4000, bypassMaintenanceMode: true }]);

  await settle();
  expect(calls).toHaveLength(2);
  expect(calls[1]).toMatchObject({ bypassMaintenanceMode: true, showToastOnNetworkError: false });
  expect(calls[1]).not.toHaveProperty('timeout');
  expect(select(locale)(getState()).data).toEqual([]);
  query.unsubscribe();
});

test.each<[string, boolean, ApiErrorResult[], number]>([
  ['somebody decided', true, [{ status: 0, isRefused: true }], 1],
  ['it was refused', true, [{ status: 404 }], 1],
  ['its place is gone', false, [{ status: 503 }], 1],
  ['it has had its time', true, [{ status: 503 }, { status: 503 }], 2],
])('nobody asks again when %s', async (_, subscribe, errors, count) => {
  answer(...errors);
  const query = dispatch(initiate(locale, { subscribe }));
  await query;
  await settle();
  expect(calls).toHaveLength(count);
  query.unsubscribe();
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
