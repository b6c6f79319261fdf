import { authCleared, setAuth } from '#/core/auth/slice';
import { getLogger } from '#/core/logger/logger';
import { bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { playerTags } from './player-tags';

const error = jest.spyOn(getLogger(), 'error').mockImplementation();
const { dispatch } = getStore();

test.each([
  ['a missing tag is added', ['VIP'], false, ['APP'], []],
  ['a tag that is there is not', ['VIP', 'APP'], false, [], []],
  [
    'tags that cannot be read keep none from being added',
    undefined,
    false,
    ['APP'],
    ['Could not fetch user tags'],
  ],
  ['nobody else gets it after a logout', [], true, [], []],
])('%s', async (_, held, isLeaving, added, logged) => {
  const sent: unknown[] = [];
  error.mockClear();
  dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: {} }));
  bindBaseQuery(vedidavurEvorurodiBoApi, async ({ url, body }) => {
    if (url.endsWith('addUserTags')) {
      sent.push((body as { tag: string }).tag);
      return { data: { status: 'SUCCESS' } };
    }
    if (isLeaving) dispatch(authCleared());
    return held ? { data: { tag: held } } : { error: { status: 500 } };
  });

  await playerTags.checkIsPresentAndAddUserTag({ ecrExternalId: '7', tag: 'APP' });
  expect(sent).toEqual(added);
  expect(error.mock.calls.map(([value]) => value?.message)).toEqual(logged);
});
