import { authCleared, setAuth } from '#/core/auth/slice';
import { getLogger } from '#/core/logger/logger';
import { bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { addUserTags } from './add-user-tags';

const error = jest.spyOn(getLogger(), 'error').mockImplementation();
const { dispatch } = getStore();

test.each([
  { name: 'what is missing is added', held: ['VIP'], added: ['APP', 'RC-1'], result: true },
  { name: 'what is there is not', held: ['APP', 'RC-1'], added: [], result: true },
  {
    name: 'tags that cannot be read keep none from being added',
    added: ['APP', 'RC-1'],
    result: true,
    logged: ['Could not fetch user tags'],
  },
  {
    name: 'nobody else gets them after a logout',
    held: [],
    leavesAt: 'getUserTags',
    added: [],
    result: false,
  },
  { name: 'nor the rest of them', held: [], leavesAt: 'addUserTags', added: ['APP'], result: false },
])('$name', async ({ held, leavesAt = 'never', added, result, logged = [] }) => {
  const sent: unknown[] = [];
  error.mockClear();
  dispatch(vedidavurEvorurodiBoApi.util.resetApiState());
  dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: {} }));
  bindBaseQuery(vedidavurEvorurodiBoApi, async ({ url, body }) => {
    if (url.endsWith(leavesAt)) dispatch(authCleared());
    if (url.endsWith('addUserTags')) {
      sent.push((body as { tag: string }).tag);
      return { data: { status: 'SUCCESS' } };
    }
    return held ? { data: { tag: held } } : { error: { status: 500 } };
  });

  expect(await addUserTags(['APP', 'RC-1'], '7')).toBe(result);
  expect(sent).toEqual(added);
  expect(error.mock.calls.map(([value]) => value?.message)).toEqual(logged);
});
