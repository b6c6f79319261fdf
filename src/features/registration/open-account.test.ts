import { authCleared } from '#/core/auth/slice';
import type { AuthData } from '#/core/auth/types';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { checkEmailWithBackOffice, noteFreeEmail } from '#/core/forms/remote-checks';
import { bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { provideService } from '#/core/services';
import { getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { userInstance } from '#/features/auth/entry';
import { createAccountOpener, type OpenedAccount, type Registration } from './open-account';

const LOST = { status: 0, data: 'Network Error' };
const REFUSED = { status: 400, data: { status: 'Error', data: { code: 3 } } };
const NO_ANSWER = { error: { status: 503, data: 'Unavailable' } };
const THERE = { data: { externalId: '7' } };
const NONE = { data: { status: 'SUCCESS' } };

/** Answers to the question whether the address has an account; the last one stays. */
let lookUps: object[];
const login = jest.spyOn(userInstance(), 'login');
const announced = jest.fn();
const told: string[] = [];

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());
beforeEach(() => {
  getStore().dispatch(authCleared());
  jest.clearAllMocks();
  told.length = 0;
  noteFreeEmail('nora@example.com');
  login.mockReset().mockResolvedValue({ isSuccess: true });
  jest.spyOn(eventManager, 'emit').mockImplementation((...[event]) => {
    if (event === AppEventsList.afterRegistration) announced();
  });
  jest.spyOn(Toast, 'info').mockImplementation(() => void told.push('ready'));
  bindBaseQuery(vedidavurEvorurodiBoApi, async () => {
    const [answer, ...others] = lookUps;
    if (others.length) lookUps = others;
    return answer as { data: unknown };
  });
});

/** A form whose registrations get these answers, one after the other. */
function openForm(...answers: (() => Promise<OpenedAccount>)[]) {
  const accounts = createAccountOpener();
  const sent = jest.fn(() => answers.shift()?.() ?? Promise.reject(new Error('Sent too often')));
  const registration: Registration = {
    formData: {},
    email: 'nora@example.com',
    password: 'Harvest-moon7',
    send: sent,
    onRefused: () => told.push('refused'),
    onNoAnswer: (reason) => told.push(reason),
  };
  return {
    accounts,
    sent,
    press: async () => {
      accounts.press(async () => registration);
      await jest.advanceTimersByTimeAsync(10_000);
    },
  };
}
const lose = () => Promise.reject(LOST);
const refuse = () => Promise.reject(REFUSED);
const open = async () => ({ ecrExternalId: '7' });
const outcome = () => ({ announced: announced.mock.calls.length, logins: login.mock.calls.length, told });

test.each([
  ['is there', [THERE], []],
  ['appears a moment later', [NONE, THERE], []],
  ['appears before the next press', [NONE, NONE, THERE], ['errors.errorOccurredTryAgain']],
  ['is found once somebody answers', [NO_ANSWER, THERE], ['registration.outcomeUnknown']],
])('the answer is lost, and the account %s: sent once, and its player is in', async (_, answers, notices) => {
  lookUps = answers;
  const { press, sent } = openForm(lose);
  await press();
  if (notices.length) await press();
  expect(sent).toHaveBeenCalledTimes(1);
  expect(outcome()).toEqual({ announced: 1, logins: 1, told: notices });
});

describe('the answer is lost, and the check of the address had got none either', () => {
  const RIGHT = { isSuccess: true };
  const WRONG = { isSuccess: false };
  const UNANSWERED = { isSuccess: false, isUnanswered: true };
  beforeEach(() => noteFreeEmail('someone@example.com'));

  test.each([
    ['an account that the password opens lets its player in', [THERE], [RIGHT], 0, []],
    ['also when the first login is lost', [THERE], [UNANSWERED, RIGHT], 0, ['registration.outcomeUnknown']],
    ['one that it does not open is no success', [THERE], [WRONG], 0, ['errors.emailExists']],
    ['one that appears a moment later is the new one', [NONE, THERE], [RIGHT], 1, []],
  ])('%s', async (_, answers, logins, announced, notices) => {
    lookUps = answers;
    const { press, sent, accounts } = openForm(lose);
    for (const result of logins) {
      login.mockResolvedValueOnce(result);
      await press();
    }
    expect(outcome()).toEqual({ announced, logins: logins.length, told: notices });
    expect(sent).toHaveBeenCalledTimes(1);
    // A further press goes by what is typed then.
    expect(accounts.isSent.peek()).toBe(false);
  });
});

test('what never arrived is sent again by the next press', async () => {
  lookUps = [NONE];
  const { press, sent } = openForm(lose, open);
  await press();
  await press();
  expect(sent).toHaveBeenCalledTimes(2);
  expect(outcome()).toMatchObject({ announced: 1, logins: 1 });
});

test('a second press while the first is under way does nothing', async () => {
  const { press, sent } = openForm(() => new Promise(() => {}));
  await press();
  await press();
  expect(sent).toHaveBeenCalledTimes(1);
});

test.each([
  ['the new one of a request that was sent twice', NONE, true, { announced: 1, told: [] }],
  ['an older one of the player', NO_ANSWER, true, { announced: 0, told: [] }],
  ['somebody else’s', NONE, false, { announced: 0, told: ['refused'] }],
])('refused for the sake of an account, %s', async (_, before, isSuccess, expected) => {
  lookUps = [THERE];
  login.mockResolvedValue({ isSuccess });
  provideService('fieldChecks', {
    checkIsUniqueEmail: async ({ emailID }) => {
      if (before === NO_ANSWER && emailID === 'nora@example.com') throw LOST;
      return {};
    },
    checkUserAvailability: async () => ({}),
    validateField: async () => ({}),
  });
  await checkEmailWithBackOffice('someone@example.com');
  await checkEmailWithBackOffice('nora@example.com');
  await openForm(refuse).press();
  expect(outcome()).toMatchObject(expected);
});

test.each([
  ['the account', open, [THERE], { announced: 1, told: ['ready'] }],
  ['nothing, but the account is there', lose, [THERE], { announced: 1, told: ['ready'] }],
])(
  'whoever has left is not logged in, but hears of it, when there comes %s',
  async (_, answer, answers, expected) => {
    lookUps = answers;
    const { press } = openForm(() => {
      userInstance().giveUpLogin();
      return answer();
    });
    await press();
    expect(outcome()).toEqual({ ...expected, logins: 0 });
  },
);

test('an account whose login fails is entered by the next press, with the new password', async () => {
  const loginHandler = jest.spyOn(userInstance(), 'loginHandler').mockImplementation(() => {
    throw new Error('No storage');
  });
  const { press, sent, accounts } = openForm(async () => ({ ecrExternalId: '7', authData: {} as AuthData }));
  await press();
  expect([accounts.isBusy.peek(), accounts.isSent.peek()]).toEqual([false, true]);
  await press();
  expect(sent).toHaveBeenCalledTimes(1);
  expect(outcome()).toEqual({ announced: 1, logins: 1, told: ['ready'] });
  loginHandler.mockRestore();
});

test('whoever turns back while the form is checked has sent nothing', async () => {
  const { accounts, sent } = openForm(open);
  const openNextStep = jest.fn();
  accounts.press(async () => {
    accounts.turnBack();
    return openNextStep;
  });
  await jest.advanceTimersByTimeAsync(100);
  expect(openNextStep).not.toHaveBeenCalled();
  expect([sent.mock.calls.length, accounts.isBusy.peek()]).toEqual([0, false]);
});
