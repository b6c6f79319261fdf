/*
 * Plays payments at the bank and withdrawals against the real store, with back office and login
 * answers faked at the request level and time run by Jest's fake timers. A test sets `login` and
 * `answerBackOffice`, sends a payment the events that the bank's page would send, lets the timers
 * run and then looks at the state, the store, the toasts and the list of payments still open. The
 * store, `paymentSignal` and the open payments are shared by the whole file, so the tests clean up
 * what they leave open and, where it matters, first let notices from earlier tests run out.
 */
import type { Cashout } from '#/api/back-office/cashier';
import { selectInitialRedirect } from '#/core/app-slice/selectors';
import { setAppStatus, setInitialRedirect } from '#/core/app-slice/slice';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { setAuth } from '#/core/auth/slice';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { getLogger } from '#/core/logger/logger';
import { bindBaseQuery, ostrixlayerApi, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { getState, getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { Toast } from '#/core/toast';
import { trackingEventsManager } from '#/tracking/events-manager';
import type { BriteFlow } from '../rules/types';
import { authDepositSignal } from './auth-deposit';
import { tellOfCutOffPayments } from './cut-off-payment';
import { fillMissingInfo } from './fill-missing-info';
import { forgetOpenPayment, getOpenPayments, getOpenWithdrawal, rememberOpenPayment } from './open-payment';
import { type Payment, payByBank, paymentSignal } from './payment';
import type { PaymentEvent, PaymentState } from './payment-table';
import { findMoney, followTransaction } from './transaction';
import { withdraw, withdrawalSignal } from './withdrawal';

jest.useFakeTimers();

const { dispatch } = getStore();
/**
 * The id '7' is the one that the tests below give the player's profile, so a transaction with
 * `externalEcrId` '7' is the player's own and one with '8' is not.
 */
const granted = {
  accessToken: 'A',
  refreshToken: 'R',
  userInfo: { status: 'SUCCESS', ecrExternalId: '7' },
};
/**
 * Read only when a login request is answered, so a test can refuse the first attempt and grant the
 * second by assigning it in between.
 */
let login: object;
let holdLogin: Promise<unknown> | undefined;
/**
 * Gets the last part of the address and the body. A result with an `error` key becomes a failed
 * request.
 */
let answerBackOffice: (call: string, body: Record<string, unknown>) => object;
/**
 * Bodies of the login requests. It is emptied in place through `length`, which keeps the one array
 * that the handler pushes to.
 */
const sent: unknown[] = [];

beforeEach(async () => {
  jest.spyOn(getLogger(), 'error').mockImplementation();
  await givenAnswers({ staticConfig: { lang: 'fi', psPartnerId: 'zevlora' } });
  // The store outlives a test, so a login or a redirect from the one before would otherwise count
  // in the next.
  dispatch(setAuth({}));
  dispatch(setInitialRedirect(null));
  sent.length = 0;
  holdLogin = undefined;
  answerBackOffice = () => ({ status: 'SUCCESS' });
  bindBaseQuery(ostrixlayerApi, async ({ url, body }) => {
    if (!url.endsWith('/brite/login')) return { data: {} };
    // Noted before the hold, so a login that is still unanswered already counts as sent.
    sent.push(body);
    // Awaiting undefined goes straight on; a promise keeps the login in the air until the test's
    // timer has run.
    await holdLogin;
    return { data: { status: 'Success', data: login } };
  });
  bindBaseQuery(vedidavurEvorurodiBoApi, async ({ url, body }) => {
    // The two ids are taken out so that tests can compare a body with just the fields of the call
    // itself.
    const { partnerID, labelID, ...own } = body as Record<string, unknown>;
    // The greedy pattern drops everything up to the last slash, which leaves a bare name such as
    // 'initiateCashout'.
    const call = url.replace(/.*\//, '');
    const data = answerBackOffice(call, own);
    // The presence of the key decides, not its value: `{ error: true }` arrives as a status 500.
    return 'error' in data ? { error: { status: 500 } } : { data };
  });
});

const deposit = {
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

/** Somebody is at the bank, whose page then says how it went. */
async function pay(details: object, ending: PaymentEvent, flow: BriteFlow = 'loginWithDeposit') {
  // Replaces whatever the test has set before, for payments that are still running too. Calls
  // other than the two named here simply succeed.
  answerBackOffice = (call) => {
    if (call === 'britePayAndPlayInit') return { status: 'SUCCESS', signature: 'S', txnId: 12 };
    return call === 'getPayNPlayUserFromTransaction' ? details : { status: 'SUCCESS' };
  };
  const request = { currency: 'EUR', country: 'FI', language: 'fi_FI', amount: 150 };
  // The place is a new object at each call, so `payByBank` does not take it for a second press on
  // the same screen and starts a new payment. `openBank` does nothing, which is why 'shown' has to
  // be sent by hand below.
  payByBank({ flow, request }, { isFocused: () => true, openBank: () => {} });
  const payment = paymentSignal.peek() as Payment;
  // The session must have been answered before the page can be shown.
  await settle();
  payment.send('shown');
  payment.send(ending);
  await settle();
  return payment;
}
/**
 * Runs timers and the promises between them, so answers that need no longer wait have arrived
 * afterwards.
 */
const settle = () => jest.advanceTimersByTimeAsync(50);
const stateOf = (payment: Payment) => payment.now.peek().state;

// The columns are the name, what differs from `deposit`, the login answer, the final state, the
// redirect and the error code. A redirect of `{}` matches any object, so that row asks only that
// there is one; null asks for none.
test.each<[string, object, object, PaymentState, unknown, unknown]>([
  ['a known player', {}, granted, 'receipt', welcome, undefined],
  ['a new one', { attributes: { registrationStatus: 'SUCCESS' } }, granted, 'receipt', null, undefined],
  ['one who still owes an e-mail address', { emailId: '7@zevlora.com' }, granted, 'receipt', null, undefined],
  ['one whose limit is reached', { txnStatus: 'RG_LIMITS_EXCEEDED' }, granted, 'failure', {}, undefined],
  [
    'a payment that failed',
    { txnStatus: 'DEPOSIT_FAILED', errorId: 100465 },
    granted,
    'refused',
    null,
    100465,
  ],
  ['a refused login', {}, refused, 'payerOutside', null, 1],
])('a deposit logs in: %s', async (_, details, answer, state, redirect, errorCode) => {
  // The bank's ending follows from the expected state: the row that expects 'refused' sends
  // 'failed', the others send 'completed'.
  login = answer;
  const payment = await pay({ ...deposit, ...details }, state === 'refused' ? 'failed' : 'completed');
  expect(stateOf(payment)).toBe(state);
  // A reached limit ends in 'failure' but still logs the player in, whereas 'refused' never gets
  // as far as a login request.
  const isIn = state === 'receipt' || state === 'failure';
  expect(selectIsLoggedIn(getState())).toBe(isIn);
  if (redirect) expect(selectInitialRedirect(getState())).toMatchObject(redirect);
  else expect(selectInitialRedirect(getState())).toBeNull();
  // In the last row the code 1 comes from the refused login, since the transaction itself has no
  // `errorId`.
  expect(payment.now.peek().facts.errorCode).toBe(errorCode);
  // A record without an id is that of the transaction that was asked about.
  expect(sent).toEqual(state === 'refused' ? [] : [{ transactionId: '12' }]);
  expect(authDepositSignal.value.amount).toBe(isIn ? 150 : 0);
  eventManager.emit(AppEventsList.afterLogout, {});
  expect(authDepositSignal.value.amount).toBe(0);
});

test('after a paid deposit only the login is tried again', async () => {
  login = refused;
  const payment = await pay(deposit, 'completed');
  expect(payment.now.peek().facts.deposit).toBe('Successful');
  login = granted;
  payment.send('pressedAgain');
  await settle();
  expect(selectIsLoggedIn(getState())).toBe(true);
  // One request was refused and one granted.
  expect(sent).toHaveLength(2);
});

test('whoever has paid and left gets in; whoever has only logged in and left does not', async () => {
  login = granted;
  for (const flow of ['loginWithDeposit', 'login'] as const) {
    dispatch(setAuth({}));
    // The hold starts before `pay`, which uses up two settles of 50 ms. At 'left' some 200 ms
    // remain, so the player goes while the login is unanswered, and the 300 ms below outlast it.
    holdLogin = new Promise((resolve) => setTimeout(resolve, 300));
    const payment = await pay(deposit, flow === 'login' ? 'recognised' : 'completed', flow);
    payment.send('left');
    await jest.advanceTimersByTimeAsync(300);
    await settle();
    // The flow is part of the compared value so that a failure says which round of the loop it
    // was.
    expect([flow, selectIsLoggedIn(getState())]).toEqual([flow, flow !== 'login']);
  }
});

test('whoever has agreed to pay and left gets in as soon as the payment is known of', async () => {
  login = granted;
  const payment = await pay(deposit, 'agreed');
  payment.send('left');
  await settle();
  expect([stateOf(payment), selectIsLoggedIn(getState())]).toEqual(['payerAway', false]);
  await jest.advanceTimersByTimeAsync(100);
  expect([stateOf(payment), selectIsLoggedIn(getState())]).toEqual(['over', true]);
});

test('whoever has paid and left does not take the place of the next one at the bank', async () => {
  login = granted;
  const payment = await pay(deposit, 'agreed');
  payment.send('left');
  await settle();
  // From here on `paymentSignal` holds this payment. `letInLater` compares against it before
  // logging in for a payment that was left, and sends 'superseded' when another has taken its
  // place.
  const next = await pay({}, 'shown', 'login');
  await jest.advanceTimersByTimeAsync(100);
  expect([stateOf(payment), selectIsLoggedIn(getState())]).toEqual(['over', false]);
  next.send('left');
});

describe('a payment that the end of the app has cut off', () => {
  // A describe body runs while tests are collected, so the silenced `Toast.show` is in place
  // before the first test. A later `spyOn` on the same method returns this mock, which is why
  // those tests clear its calls.
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  beforeEach(() => {
    show.mockClear();
    dispatch(setAppStatus('READY'));
  });

  // The columns are the back office's answer, the owner's id, the notices shown and the ids still
  // remembered. A payment that came to nothing is dropped whoever made it. One that is paid but
  // belongs to somebody else stays for its owner, and one without an answer stays to be asked
  // about again.
  test.each([
    ['paid', deposit, '7', ['cashier.depositSuccessful'], []],
    ['never agreed to', { ...deposit, txnStatus: 'RG_LIMITS_EXCEEDED' }, '7', [], []],
    ["somebody else's", deposit, '8', [], ['12']],
    ["somebody else's that has failed", { ...deposit, txnStatus: 'DEPOSIT_FAILED' }, '8', [], []],
    ['unknown to a silent back office', { error: true }, '7', [], ['12']],
  ])('%s', async (_, details, externalEcrId, told, kept) => {
    await givenAnswers({ staticConfig: { lang: 'fi' }, profile: { ecrExternalID: '7' } });
    dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: { user: {} } }));
    rememberOpenPayment('12');
    answerBackOffice = () => ({ ...details, externalEcrId });
    // Not awaited yet: the waits between attempts hang on fake timers, so awaiting before
    // advancing them would never end.
    const end = tellOfCutOffPayments();
    await jest.advanceTimersByTimeAsync(20_000);
    await end;
    expect(show.mock.calls.map(([notice]) => notice.title)).toEqual(told);
    expect(getOpenPayments()).toEqual(kept);
    // Some rows keep the payment on purpose, and it would turn up in the next test.
    forgetOpenPayment('12');
  });

  test('is told of after a login by bank, too', async () => {
    await givenAnswers({ staticConfig: { lang: 'fi' }, profile: { ecrExternalID: '7' } });
    login = granted;
    rememberOpenPayment('11');
    const payment = await pay({ ...deposit, externalEcrId: '7' }, 'completed');
    expect(getOpenPayments()).toEqual(['11', '12']);
    await tellOfCutOffPayments();
    // Both ids get the same paid answer, yet '12' stays: it belongs to the payment whose receipt
    // is still unread, and that payment forgets it by itself once it is over.
    expect(getOpenPayments()).toEqual(['12']);
    payment.send('read');
    await jest.advanceTimersByTimeAsync(300);
  });

  test('is mentioned to a visitor, who may have made it and would pay again', async () => {
    dispatch(setAuth({}));
    rememberOpenPayment('12');
    answerBackOffice = () => ({ ...deposit, externalEcrId: '7' });
    await tellOfCutOffPayments();
    await jest.advanceTimersByTimeAsync(1000);
    // The record says paid, but a visitor hears only that it is under review, and the payment
    // stays remembered for its owner.
    expect(show.mock.calls.map(([notice]) => notice.title)).toEqual([
      'OstrixCashier.receiptTxUnderReviewTitle',
    ]);
    expect(getOpenPayments()).toEqual(['12']);
    forgetOpenPayment('12');
  });

  test('is not forgotten over the next one', async () => {
    rememberOpenPayment('11');
    const next = await pay(deposit, 'approving');
    // Opening a payment with an amount has added '12' behind the older '11'. Once the player
    // cancels and leaves, only '12' may go.
    expect(getOpenPayments()).toEqual(['11', '12']);
    next.send('cancelled');
    next.send('left');
    expect(getOpenPayments()).toEqual(['11']);
    forgetOpenPayment('11');
  });
});

test('a phone that is full keeps nobody from their money', async () => {
  const store = jest.spyOn(MMKVEncryptedStorage, 'set').mockImplementation(() => {
    throw new Error('Failed to set value');
  });
  const asked: string[] = [];
  answerBackOffice = (call) => {
    asked.push(call);
    return { status: 'SUCCESS' };
  };
  withdraw({ ecrExternalId: '7', instrumentInfo: {}, txnAmount: 50 } as Cashout, undefined);
  await settle();
  // Restored before the checks, so a failing one does not leave the storage broken for later
  // tests.
  store.mockRestore();
  expect(asked).toContain('initiateCashout');
  expect(withdrawalSignal.peek()?.now.peek().state).toBe('receipt');
});

test.each(['depositSuccessful', 'withdrawalSuccessful', 'withdrawalFailed'])(
  'a receipt that nobody could read: %s',
  async (title) => {
    const show = jest.spyOn(Toast, 'show').mockClear();
    dispatch(setAppStatus('READY'));
    const isDeposit = title === 'depositSuccessful';
    const isFailure = title === 'withdrawalFailed';
    answerBackOffice = () => ({ status: isFailure ? 'FAILURE' : 'SUCCESS' });
    // There are no screens here, so the receipt is gone at once.
    if (isDeposit) await pay(deposit, 'completed', 'deposit');
    else withdraw({ ecrExternalId: '7', instrumentInfo: {}, txnAmount: 50 } as Cashout, undefined);
    await settle();
    // A payment or withdrawal stays remembered until its result has been told, so that a restart
    // in between could still tell it. A refused withdrawal has moved no money and is not kept even
    // before its notice.
    const isKept = () => Boolean(isDeposit ? getOpenPayments().length : getOpenWithdrawal());
    expect(isKept()).toBe(!isFailure);
    await jest.advanceTimersByTimeAsync(500);
    expect(show.mock.lastCall?.[0].title).toBe(`cashier.${title}`);
    expect(isKept()).toBe(false);
  },
);

// An address made of the player's id and the partner id counts as still owed, so no welcome page
// is set. The notice has to stand in for it, except when the money has arrived.
test.each([
  ['CASHIER_TRANSFER_SUCCESS', []],
  ['CASHIER_INIT_DEPOSIT_SUCCESS', ['OstrixCashier.receiptTxUnderReviewTitle']],
  ['RG_LIMITS_EXCEEDED', ['cashier.depositFailed']],
])('whoever gets no page after the login hears of money that has not come: %s', async (txnStatus, told) => {
  const show = jest.spyOn(Toast, 'show').mockClear();
  dispatch(setAppStatus('READY'));
  login = granted;
  const payment = await pay({ ...deposit, txnStatus, emailId: '7@zevlora.com' }, 'completed');
  await jest.advanceTimersByTimeAsync(20_000);
  payment.send('read');
  expect(show.mock.calls.map(([notice]) => notice.title)).toEqual(told);
});

// What the player hears depends on whether the cashout may have reached the back office: not sent
// or refused means failed, while taken or unanswered means under review.
test.each([
  ['not yet sent', undefined, 'cashier.withdrawalFailed'],
  ['refused', { error: { status: 401, data: {} } }, 'cashier.withdrawalFailed'],
  ['taken', { data: { status: 'SUCCESS' } }, 'OstrixCashier.receiptTxUnderReviewTitle'],
  ['never answered', new Promise<never>(() => {}), 'OstrixCashier.receiptTxUnderReviewTitle'],
])('a withdrawal during which the session ends: %s', async (_, answer, title) => {
  dispatch(setAppStatus('READY'));
  // Payments that other tests have left unread have their say first.
  eventManager.emit(AppEventsList.afterLogout, {});
  await jest.advanceTimersByTimeAsync(20_000);
  // Cleared after the wait, because the check below wants exactly one title and notices of older
  // payments have come in by now.
  const show = jest.spyOn(Toast, 'show').mockClear();
  bindBaseQuery(vedidavurEvorurodiBoApi, async ({ url }) => {
    // Without an answer the session ends at the first call, so the cashout is never sent. With
    // one, earlier calls succeed and the session ends during 'initiateCashout' itself.
    if (answer && !url.endsWith('initiateCashout')) return { data: {} };
    eventManager.emit(AppEventsList.afterLogout, {});
    return answer ?? new Promise<never>(() => {});
  });
  withdraw({ ecrExternalId: '7', instrumentInfo: {}, txnAmount: 50 } as Cashout, undefined);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(show.mock.calls.map(([notice]) => notice.title)).toEqual([title]);
  expect(getOpenWithdrawal()).toBeUndefined();
});

test('whoever has left while the payment was looked into hears that it has failed', async () => {
  const show = jest.spyOn(Toast, 'show').mockClear();
  dispatch(setAppStatus('READY'));
  const payment = await pay({ ...deposit, txnStatus: 'RG_LIMITS_EXCEEDED' }, 'agreed', 'deposit');
  payment.send('left');
  await jest.advanceTimersByTimeAsync(1000);
  expect(stateOf(payment)).toBe('over');
  expect(show.mock.lastCall?.[0].title).toBe('cashier.depositFailed');
});

test('whether money moves is asked again when the answer is lost', async () => {
  let asked = 0;
  answerBackOffice = () => {
    asked += 1;
    return asked === 1 ? { error: true } : deposit;
  };
  // The first answer is lost and the second shows the paid deposit, well within the 3 further
  // attempts.
  const question = findMoney(12, 3);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await question).toBe('coming');
});

test('a deposit of a player of which the back office is silent leaves a trace', async () => {
  const dispatchError = jest.spyOn(trackingEventsManager, 'dispatchError');
  const payment = await pay({ error: true }, 'completed', 'deposit');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(stateOf(payment)).toBe('over');
  // Exactly one report for the whole series of failed attempts. Visitors' payments get none from
  // `askBackOffice`, hence the 'deposit' flow.
  expect(dispatchError.mock.calls.map(([name]) => name)).toEqual(['BriteTxFailed']);
});

test("a second press while the bank's page comes in leaves it its payment", async () => {
  answerBackOffice = () => ({ status: 'SUCCESS', signature: 'S', txnId: 12 });
  let isInFront = true;
  const place = {
    isFocused: () => isInFront,
    openBank: () => {
      isInFront = false;
    },
  };
  const order = {
    flow: 'loginWithDeposit',
    request: { currency: 'EUR', language: 'fi_FI', amount: 150 },
  } as const;
  payByBank(order, place);
  const payment = paymentSignal.peek() as Payment;
  await settle();
  // The state is 'loading' by now, no longer 'opening', so `payByBank` would start a new payment
  // here. Only `isFocused`, false since the bank was opened, stops it.
  payByBank(order, place);
  expect(paymentSignal.peek()).toBe(payment);
  expect(stateOf(payment)).toBe('loading');
});

test('a bank customer without an account is not logged in', async () => {
  const payment = await pay({ txnStatus: 'LOGIN_WITHOUT_DEPOSIT', errorId: 40002 }, 'recognised', 'login');
  expect(stateOf(payment)).toBe('refused');
  expect(payment.now.peek().facts.errorCode).toBe(40002);
  expect(sent).toEqual([]);
});

// After a failure at the bank the back office has the last word: 'INIT' means nothing was begun,
// while a deposit already initiated leads to the receipt.
test.each<[string, PaymentEvent, string, PaymentState]>([
  ['has not begun when the bank fails has failed', 'failed', 'INIT', 'refused'],
  ['is on its way when the bank fails counts', 'failed', 'CASHIER_INIT_DEPOSIT_SUCCESS', 'receipt'],
])('a payment that %s', async (_, ending, txnStatus, state) => {
  login = granted;
  expect(stateOf(await pay({ ...deposit, txnStatus }, ending))).toBe(state);
});

test('why the bank has failed is asked again when the answer is lost, and only then', async () => {
  let asked = 0;
  answerBackOffice = () => {
    asked += 1;
    return asked === 1 ? { error: true } : { txnStatus: 'KYC_VERIFIED' };
  };
  const question = followTransaction({ txnId: 12, furtherAttempts: 3, hasFailed: true, isOver: () => false });
  await jest.advanceTimersByTimeAsync(20_000);
  // With `hasFailed` set, a status that names no failure is turned into a failed deposit. The
  // first real answer is enough: 2 requests, although 3 further attempts were allowed.
  expect(await question).toMatchObject({ txnStatus: 'DEPOSIT_FAILED' });
  expect(asked).toBe(2);
});

describe('what the bank does not tell', () => {
  const calls: [string, object][] = [];
  // Both lists are queues. Each profile check takes one entry of `missing`, and an empty queue
  // means nothing is missing. Each other call takes one entry of `failing` and fails if that is
  // its own name: with ['', 'addUserTags'] the update succeeds, the first tag fails and the second
  // goes through.
  const answers = (missing: string[][], failing: string[] = []) => {
    calls.length = 0;
    answerBackOffice = (call, body) => {
      if (call === 'checkUserProfile') return { missingFields: missing.shift() ?? [] };
      calls.push([call, body]);
      return failing.shift() === call ? { error: true } : { status: 'SUCCESS' };
    };
  };
  const finish = async () => {
    const end = fillMissingInfo('7');
    await jest.advanceTimersByTimeAsync(60_000);
    await end;
  };
  // Expected for a missing 'sex' and 'city'. A field such as 'shoeSize', for which there is no
  // value to fill in, is left out without stopping the rest.
  const update = ['updateUserProfile', { gender: 'M', city: 'city' }];
  const tag = ['addUserTags', { ecrExternalId: '7', tag: 'BR_MISSING_PROFILE' }];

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

  test('is given up after five tries', async () => {
    let tries = 0;
    answerBackOffice = () => {
      tries += 1;
      return { error: true };
    };
    await finish();
    // Counts every request, and as the first call already fails, that is five in all and not five
    // after the first.
    expect(tries).toBe(5);
  });
});
