/*
 * Runs the bank login handlers and the filling of missing details against the real store, with
 * only the two back ends replaced. Login requests are answered from the variable login and
 * recorded in sent, while the other back end asks answerBackOffice, which a test may swap. Both
 * are read at the moment of the request, so a test can change the answer between two tries. Since
 * the store, the sent list and the deposit signal outlive a single test, the setup empties the
 * first two and the deposit test ends with a logout that resets the third.
 */
import { selectInitialRedirect } from '#/core/app-slice/selectors';
import { setInitialRedirect } from '#/core/app-slice/slice';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { setAuth } from '#/core/auth/slice';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { getLogger } from '#/core/logger/logger';
import { bindBaseQuery, ostrixlayerApi, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getState, getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import type { BriteTransactionDetails } from '../rules/types';
import { briteAuthDepositAmount } from './auth-deposit-amount';
import { fillMissingInfo } from './fill-missing-info';
import { STATE_HANDLERS } from './state-handlers';

const { dispatch } = getStore();
const granted = {
  accessToken: 'A',
  refreshToken: 'R',
  userInfo: { status: 'SUCCESS', ecrExternalId: '7' },
};
let login: object;
let answerBackOffice: (call: string, body: Record<string, unknown>) => object;
const sent: unknown[] = [];

beforeEach(async () => {
  jest.spyOn(getLogger(), 'error').mockImplementation();
  await givenAnswers({ staticConfig: { lang: 'fi', psPartnerId: 'zevlora' } });
  // The store is shared, so a login or redirect left by the previous test would otherwise make the
  // next one pass or fail wrongly.
  dispatch(setAuth({}));
  dispatch(setInitialRedirect(null));
  // Emptied in place, because the request stub below and the assertions hold the same array.
  sent.length = 0;
  answerBackOffice = () => ({ status: 'SUCCESS' });
  bindBaseQuery(ostrixlayerApi, async ({ url, body }) => {
    if (!url.endsWith('/brite/login')) return { data: {} };
    sent.push(body);
    return { data: { status: 'Success', data: login } };
  });
  bindBaseQuery(vedidavurEvorurodiBoApi, async ({ url, body }) => {
    // The partner and label ids are taken out, so that the expected bodies list only what the
    // calling code itself supplies.
    const { partnerID, labelID, ...own } = body as Record<string, unknown>;
    // Keeps what follows the last slash, so a/b/addUserTags becomes addUserTags.
    const call = url.replace(/.*\//, '');
    const data = answerBackOffice(call, own);
    return 'error' in data ? { error: { status: 500 } } : { data };
  });
});

/**
 * A paid deposit of a known player; each row of the table overrides only the fields that make its
 * case.
 */
const deposit: BriteTransactionDetails = {
  txnId: 12,
  txnStatus: 'CASHIER_TRANSFER_SUCCESS',
  amount: 150,
  emailId: 'aino@example.com',
  attributes: {},
};
const welcome = {
  screen: 'BritePostLoginProtectedModal',
  params: { txnStatus: 'CASHIER_TRANSFER_SUCCESS', transactionAmount: 150 },
};
const refused = { userInfo: { status: 'FAILURE' } };

test.each<[string, Partial<BriteTransactionDetails>, object, boolean, unknown, unknown]>([
  ['a known player', {}, granted, true, welcome, undefined],
  ['a new one', { attributes: { registrationStatus: 'SUCCESS' } }, granted, true, null, undefined],
  ['one who still owes an e-mail address', { emailId: '7@zevlora.com' }, granted, true, null, undefined],
  ['one whose limit is reached', { txnStatus: 'RG_LIMITS_EXCEEDED' }, granted, true, {}, undefined],
  ['a payment that failed', { txnStatus: 'DEPOSIT_FAILED', errorId: 100465 }, granted, false, null, 100465],
  ['a refused login', {}, refused, false, null, 1],
])('a deposit logs in: %s', async (_, details, answer, isLoggedIn, redirect, errorCode) => {
  login = answer;
  const onError = jest.fn();
  const transactionDetails = { ...deposit, ...details };
  // The details are spread over the base, so the first row runs with status
  // CASHIER_TRANSFER_SUCCESS and 150, and the row for the reached limit keeps the 150 but changes
  // the status.
  await STATE_HANDLERS.loginWithDeposit({ transactionDetails }, onError);

  expect(selectIsLoggedIn(getState())).toBe(isLoggedIn);
  // An empty object matches whatever redirect is set, so the row for the reached limit checks only
  // that there is one.
  if (redirect) expect(selectInitialRedirect(getState())).toMatchObject(redirect);
  else expect(selectInitialRedirect(getState())).toBeNull();
  expect(onError.mock.calls[0]?.[0]).toBe(errorCode);
  // A failed payment must end before any login request. In the other rows one request goes out,
  // with the number 12 turned into the string '12'.
  expect(sent).toEqual(errorCode === 100465 ? [] : [{ transactionId: '12' }]);
  // Rows with their own status expect 0, as only a successful deposit is remembered: the known
  // player gets 150, the one at the limit 0 although logged in.
  expect(briteAuthDepositAmount.value).toBe(isLoggedIn && !details.txnStatus ? 150 : 0);
  eventManager.emit(AppEventsList.afterLogout);
  expect(briteAuthDepositAmount.value).toBe(0);
});

test('after a paid deposit only the login is tried again', async () => {
  login = refused;
  const onError = jest.fn();
  await STATE_HANDLERS.loginWithDeposit({ transactionDetails: deposit }, onError);
  login = granted;
  // The second argument of onError carries the outcome of the deposit and a function that repeats
  // the login alone.
  const [, unfinished] = onError.mock.calls[0];
  expect(unfinished.deposit).toBe('Successful');
  await unfinished.logIn();
  expect(selectIsLoggedIn(getState())).toBe(true);
  // One request from the handler and one from the retry.
  expect(sent).toHaveLength(2);
});

test('a bank customer without an account is not logged in', async () => {
  const onError = jest.fn();
  const transactionDetails = { txnId: 12, errorId: 40002, attributes: {} };
  await STATE_HANDLERS.login({ transactionDetails }, onError);
  expect(onError).toHaveBeenCalledWith(40002);
  expect(sent).toEqual([]);
});

describe('what the bank does not tell', () => {
  const calls: [string, object][] = [];
  // Each check takes the next list from missing, and an empty one when none are left. Each other
  // call takes one entry from failing and fails only if the names match, so '' lets a call
  // through: with ['', 'addUserTags'] the update succeeds, the first tag fails and the second
  // succeeds.
  const answers = (missing: string[][], failing: string[] = []) => {
    calls.length = 0;
    answerBackOffice = (call, body) => {
      if (call === 'checkUserProfile') return { missingFields: missing.shift() ?? [] };
      calls.push([call, body]);
      return failing.shift() === call ? { error: true } : { status: 'SUCCESS' };
    };
  };
  // The work is started but not awaited until the fake clock has moved on a minute; awaited at
  // once, it would hang on any pause between tries.
  const finish = async () => {
    const end = fillMissingInfo('7');
    await jest.advanceTimersByTimeAsync(60_000);
    await end;
  };
  // The field sex is sent as gender, and shoeSize, which has no counterpart here, is left out
  // without stopping the rest.
  const update = ['updateUserProfile', { gender: 'M', city: 'city' }];
  const tag = ['addUserTags', { ecrExternalId: '7', tag: 'BR_MISSING_PROFILE' }];

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each<[string, string[][], string[], unknown[]]>([
    ['is filled and marked', [['sex', 'city', 'shoeSize']], [], [update, tag]],
    ['is nothing: no mark', [[]], [], []],
    [
      'is marked although the answer to the filling was lost',
      [['sex', 'city']],
      ['updateUserProfile'],
      [update, tag],
    ],
    ['is marked at the second try', [['sex', 'city']], ['', 'addUserTags'], [update, tag, tag]],
  ])('%s', async (_, missing, failing, expected) => {
    answers(missing, failing);
    await finish();
    expect(calls).toEqual(expected);
  });

  // Here the check itself fails too, so the counter sees every call to the back end, whatever its
  // name.
  test('is given up after five tries', async () => {
    let tries = 0;
    answerBackOffice = () => {
      tries += 1;
      return { error: true };
    };
    await finish();
    expect(tries).toBe(5);
  });
});
