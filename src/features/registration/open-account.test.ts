import { authCleared } from '#/core/auth/slice';
import { bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { userInstance } from '#/features/auth/entry';
import { createAccountOpener, type OpenedAccount } from './open-account';

const registration = { formData: {}, email: 'nora@example.com', password: 'Harvest-moon7' };
const LOST = { status: 0, data: 'Network Error' };
const REFUSED = { status: 400, data: { status: 'Error', data: { code: 3 } } };
const NO_ANSWER = { error: { status: 503, data: 'Unavailable' } };
const THERE = { data: { externalId: '7' } };
const NONE = { data: { status: 'SUCCESS' } };

let lookUp: object;
const login = jest.spyOn(userInstance(), 'login');
beforeEach(() => {
  getStore().dispatch(authCleared());
  bindBaseQuery(vedidavurEvorurodiBoApi, async () => lookUp as { data: unknown });
});

const open = (accounts: ReturnType<typeof createAccountOpener>, send: () => Promise<OpenedAccount>) =>
  userInstance().attemptLogin((attempt) => accounts.openOnce(registration, attempt, send));

test.each([
  ['its account is entered', LOST, THERE, { enter: expect.any(Function) }],
  ['it can be sent again where there is none', LOST, NONE, { reason: 'errors.errorOccurredTryAgain' }],
  ['nobody knows while nobody answers', LOST, NO_ANSWER, { reason: 'registration.outcomeUnknown' }],
])('when the answer gets lost, %s', async (_, failure, answer, outcome) => {
  lookUp = answer;
  expect(await open(createAccountOpener(), () => Promise.reject(failure))).toEqual(outcome);
});

test('an unknown outcome is found out before anything is sent again', async () => {
  const accounts = createAccountOpener();
  const resume = () => userInstance().attemptLogin(accounts.resume);
  expect(await resume()).toBeUndefined();
  lookUp = NO_ANSWER;
  await open(accounts, () => Promise.reject(LOST));
  lookUp = THERE;
  expect(await resume()).toEqual({ enter: expect.any(Function) });
  expect(await resume()).toBeUndefined();
});

test.each([true, false])('a refused account is the own one if its password fits: %s', async (isSuccess) => {
  lookUp = THERE;
  login.mockResolvedValueOnce({ isSuccess });
  const outcome = open(createAccountOpener(), () => Promise.reject(REFUSED));
  if (isSuccess) expect(await outcome).toEqual({ enter: expect.any(Function) });
  else await expect(outcome).rejects.toBe(REFUSED);
});

test.each([
  ['an account', () => Promise.resolve({ ecrExternalId: '7' })],
  ['a refusal', () => Promise.reject(REFUSED)],
  ['nothing', () => Promise.reject(LOST)],
])('whoever has left hears no more, though %s comes', async (_, answer) => {
  lookUp = THERE;
  const outcome = open(createAccountOpener(), () => {
    userInstance().giveUpLogin();
    return answer();
  });
  expect(await outcome).toEqual({});
});
