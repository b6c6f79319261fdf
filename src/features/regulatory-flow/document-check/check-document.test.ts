import { authCleared, setAuth } from '#/core/auth/slice';
import { bindBaseQuery, clientApi, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { checkDocument } from './check-document';

const { dispatch } = getStore();
const tags: unknown[] = [];
let verdicts: (string | undefined)[] = [];
let asked = 0;

beforeEach(async () => {
  await givenAnswers({ profile: { ecrExternalID: '7' } });
  dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: {} }));
  tags.length = 0;
  asked = 0;
  bindBaseQuery(vedidavurEvorurodiBoApi, async ({ url, body }) => {
    if (url.endsWith('addUserTags')) tags.push((body as { tag?: string }).tag);
    return { data: { status: 'SUCCESS' } };
  });
  bindBaseQuery(clientApi, async ({ url }) => {
    asked += 1;
    if (url === '/verify/ocrdata') return { data: { token: { id: 'c1' } } };
    return { data: { data: { results: { status: verdicts.shift() } } } };
  });
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/** The verdict, or why there is none. */
const check = () =>
  checkDocument('signed').then(
    (status) => status,
    (failure: Error) => failure.message,
  );

test.each([
  [[undefined, 'processing', 'approved'], 'approved', ['OntarioKYCPASS', 'OCRVerified'], 6],
  [['needs-review'], 'needs-review', ['OntarioKYCPENDING'], 2],
  [['declined'], 'declined', ['OntarioKYCFAIL'], 2],
  [['odd'], 'ocrDataCheck error, unknown status', [], 2],
  [[], 'ocrDataCheck error, max attempts reached', [], 40],
])('the answers %j end as %s', async (answers, expected, added, requests) => {
  verdicts = [...answers];
  const outcome = check();
  await jest.advanceTimersByTimeAsync(80_000);
  expect(await outcome).toBe(expected);
  expect(tags).toEqual(added);
  expect(asked).toBe(requests);
});

test('a verdict is not given to whoever logs in next', async () => {
  verdicts = [undefined, 'approved'];
  const outcome = check();
  await jest.advanceTimersByTimeAsync(100);
  dispatch(authCleared());
  dispatch(setAuth({ accessToken: 'B', refreshToken: 'R', userInfo: {} }));
  await jest.advanceTimersByTimeAsync(8000);
  expect(await outcome).toBe('ocrDataCheck error, the player has left');
  expect(tags).toEqual([]);
});
