import { bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { bonusesApi } from './bonuses';

const bonusHistoryData = [{ offeredDate: 1 }];

test.each([
  ['at the top, beside other data', { bonusHistoryData, data: {} }],
  ['inside its data', { data: { bonusHistoryData } }],
])('a page of the bonus history is found %s', async (_, answer) => {
  bindBaseQuery(vedidavurEvorurodiBoApi, () => ({ data: answer }));
  const range = { bonusStatus: [], startDate: 0, endDate: 1 };
  const { data } = await getStore().dispatch(
    bonusesApi.endpoints.getBonusHistoryForUser.initiate(range, { forceRefetch: true }),
  );
  expect(data?.pages).toMatchObject([bonusHistoryData]);
});
