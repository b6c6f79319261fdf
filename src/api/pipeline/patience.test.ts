import {
  type ApiErrorResult,
  type BaseQueryArgs,
  bindBaseQuery,
  ostrixlayerApi,
  vedidavurEvorurodiBoApi,
} from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { registrationApi } from '../back-office/registration';
import { rewardsApi } from '../platform-layer/rewards';
import { withPatience } from './patience';

const locale = { lang: 'en', license: 'curacao' };
const { initiate } = rewardsApi.endpoints.getCashback;
const { dispatch } = getStore();

const calls: BaseQueryArgs[] = [];
function answer(...errors: ApiErrorResult[]) {
  calls.length = 0;
  bindBaseQuery(
    vedidavurEvorurodiBoApi,
    withPatience(async (call) => {
      calls.push(call);
      const error = errors[calls.length - 1];
      return error ? { error } : { data: { status: 'Success', data: [] } };
    }),
  );
}
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

test('the check of a field, of no use when it is late, is given up soon', async () => {
  answer({ status: 503 });
  const check = registrationApi.endpoints.checkIsUniqueEmail.initiate({ emailID: 'zoe@example.com' });
  expect((await dispatch(check)).error).toBeDefined();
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
