/*
 * Logs players in, out and through the second step in a real page, while the same test reads and
 * changes the sandbox behind it. Before a test starts the page is already at the start address, so
 * what the sandbox must know beforehand needs a reload or a new visit to show. The short helpers
 * press the buttons and wait for a tab that proves the state, so that the next step does not run
 * ahead. Typing in the sheet works only after an earlier login, since the e-mail is not typed
 * there.
 */
import type { Page } from '@playwright/test';
import { totp } from '../sandbox/platform-layer/totp';
import type { Sandbox } from '../sandbox/server';
import type { RecordedCall } from '../src/platform/record';
import { expect, keepLanguage, LONG_WAIT, logIn, readStore, submitLogin, test } from './journey';

/**
 * Typed in the sheet and also searched for in what the browser keeps, so it has to stay the
 * password with which the players here log in, or those searches prove nothing.
 */
const PASSWORD = 'Sandbox1!';

const openLogin = (page: Page) => page.getByTestId('LoginTab').click();

const expectLoggedIn = (page: Page) => expect(page.getByTestId('DepositTab')).toBeVisible(LONG_WAIT);

/**
 * Waits for the login tab at the end, so a caller can go straight on to the sheet that comes up
 * after a logout.
 */
async function logOut(page: Page) {
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-logout-item').click();
  await expect(page.getByTestId('LoginTab')).toBeVisible();
}

/**
 * Filling replaces what stands in the field, so the right code can follow a wrong one without
 * clearing it.
 */
async function typeCode(page: Page, code: string) {
  await page.getByTestId('VerifyCodeForm-code-input').fill(code);
  await page.getByTestId('VerifyCodeForm-submit-btn').click();
}

/** The sheet knows the e-mail of the last login. */
async function typePasswordInSheet(page: Page) {
  const password = page.getByTestId('BottomSheetLoginScreen-root').getByTestId('LoginScreen-password-input');
  await password.fill(PASSWORD);
  await password.press('Enter');
}

/**
 * All keys and values as one string, so a test can look for a piece of text without knowing under
 * which key it might lie.
 */
const readStorage = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));

test.beforeEach(({ page }) => page.goto('/'));

test('a player logs in after a slip, and is still there after a restart', async ({ page }) => {
  await openLogin(page);
  await submitLogin(page, 'mia@example.com', 'Wrong123!');
  // The form stays open after the refusal, which is why the second attempt does not open the login
  // again.
  await expect(page.getByText('The email or password is not right')).toBeVisible();
  await submitLogin(page, 'mia@example.com');
  await expectLoggedIn(page);
  expect(await readStorage(page)).not.toContain(PASSWORD);

  // A reload drops what the page held in memory, so the login that follows must come from what was
  // stored.
  await page.reload();
  await expectLoggedIn(page);
});

test('whoever was here before finds the login sheet with the e-mail filled in', async ({ page }) => {
  await logIn(page, 'mia@example.com');
  await logOut(page);
  await expect(page.getByTestId('LoginScreen-email-input')).toHaveValue('mia@example.com');
  await typePasswordInSheet(page);
  await expectLoggedIn(page);
});

/**
 * Looks the player up anew at each call, so a test sees the state of that moment. It throws rather
 * than return undefined, which stops the test with a clear reason.
 */
function getMia(sandbox: Sandbox) {
  const player = sandbox.world.findByEmail('mia@example.com');
  if (!player) throw new Error('Mia is gone');
  return player;
}

/**
 * A set-up that is still under way comes before the factor in use, so the same call serves while
 * the key is on the screen and at a later login. Without a player or a factor the result is empty
 * text.
 */
const secretOf = (sandbox: Sandbox, email: string) => {
  const player = sandbox.world.findByEmail(email);
  return (player?.enrolment ?? player?.secondFactor)?.secret ?? '';
};

for (const [kind, email] of [
  ['a message', 'otto@example.com'],
  ['an authenticator app', 'ada@example.com'],
] as const) {
  test(`a code from ${kind} finishes the login, from the screen and from the sheet`, async ({
    page,
    sandbox,
  }) => {
    // A function and not a value, because a code from an app holds for a short time: the second
    // login, after the logout, needs one reckoned anew. Otto's code is the same each time.
    const finish = () => typeCode(page, email.startsWith('otto') ? '123456' : totp(secretOf(sandbox, email)));
    await openLogin(page);
    await submitLogin(page, email);
    await typeCode(page, '654321');
    await expect(page.getByText('The code is not right')).toBeVisible();
    await finish();
    await expectLoggedIn(page);
    // Count zero asks that the form is gone from the page, not merely covered by the dashboard.
    await expect(page.getByTestId('VerifyCodeForm-code-input')).toHaveCount(0);

    await logOut(page);
    await typePasswordInSheet(page);
    await finish();
    await expectLoggedIn(page);
  });
}

test('a player sets up an authenticator app, logs in with it and does without it again', async ({
  page,
  sandbox,
}) => {
  const { email } = getMia(sandbox);
  await logIn(page, email);
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-myaccount-item').click();
  await page.getByTestId('AccountMenu-SettingsMenuModal-item').click();
  await page.getByRole('button', { name: 'Two-step login' }).click();
  await page.getByText('Authenticator app').click();
  await expect(page.getByText('Set up your authenticator app')).toBeVisible();
  // The key is read from the sandbox once, when this line runs, and is not read again while the
  // page is polled. So the wait for the heading has to come first.
  await expect(page.getByText(secretOf(sandbox, email))).toBeVisible();
  await typeCode(page, totp(secretOf(sandbox, email)));
  await expect(page.getByText('Done!')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Two-step login' })).toBeVisible();

  // Leaves the settings by loading the app anew, which also shows that the session outlives the
  // set-up.
  await page.goto('/');
  await expectLoggedIn(page);
  await logOut(page);
  await typePasswordInSheet(page);
  await typeCode(page, totp(secretOf(sandbox, email)));
  await expectLoggedIn(page);

  await page.goto('/mfa');
  const isOn = page.getByRole('switch', { name: 'Authenticator app' });
  await expect(isOn).toBeChecked();
  await page.getByText('Authenticator app').click();
  await expect(isOn).not.toBeChecked();
  // This check does not retry, so it stands after the switch has been seen to go off.
  expect(getMia(sandbox).secondFactor).toBeUndefined();
});

test('the key of an authenticator app stays out of the session recording', async ({ page, sandbox }) => {
  const { email } = getMia(sandbox);
  // Gives the names of the recorder's calls in the order they were made. Calls on other channels,
  // and those whose name holds none of the three words, become an empty list and so vanish in the
  // flattening.
  const readRecording = async () => {
    const records = await page.evaluate<RecordedCall[]>('globalThis.__records');
    return records.flatMap(({ channel, name }) =>
      channel === 'clarity' && /initialize|pause|resume/.test(name) ? [name] : [],
    );
  };
  await logIn(page, email);
  await page.goto('/mfa');
  await page.getByText('Authenticator app').click();
  await expect(page.getByText('Set up your authenticator app')).toBeVisible();
  await expect(page.getByText(secretOf(sandbox, email))).toBeVisible();
  // The key is visible by now, so the pause has to be on record already; this is read once,
  // without waiting.
  expect(await readRecording()).toEqual(['initialize', 'pause']);

  // Tells the app of a login elsewhere while the key is still on the screen. The player is thrown
  // out without leaving the set-up by a button, and the recording has to go on all the same.
  sandbox.world.events.emit('push', 'user.authentication.login', {}, getMia(sandbox));
  await expect(page.getByTestId('LoginTab')).toBeVisible();
  // The resuming may come a moment after the login tab, so the record is read until it matches.
  await expect.poll(readRecording).toEqual(['initialize', 'pause', 'resume']);
});

test('codes go only to the number that the operator has', async ({ page, sandbox }) => {
  await logIn(page, getMia(sandbox).email);
  await page.goto('/mfa');
  await page.getByText('Codes by text message', { exact: true }).click();
  const number = page.getByTestId('OtpAuthFormScreen-phone-input');
  // The same digits with a zero in front are refused; 851234567 is accepted further down.
  await number.fill('0851234567');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText("We can't send a code to this number")).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await number.fill('851234567');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await typeCode(page, '123456');
  await expect(page.getByRole('button', { name: 'Two-step login' })).toBeVisible();
  expect(getMia(sandbox).secondFactor?.type).toBe('OTP');

  // Also for whoever came by a link, the way back does not lead through the set-up again.
  await page.getByTestId('Header-back-button').last().click();
  // Neither the code form nor the number field may be left in the page, so going back has passed
  // both steps.
  await expect(page.getByTestId('VerifyCodeForm-code-input')).toHaveCount(0);
  await expect(number).toHaveCount(0);
});

test('a forgotten password: the address is checked, the link asked for', async ({ page }) => {
  await openLogin(page);
  await page.getByText('Forgot your password?').click();
  const email = page.getByTestId('ForgotPasswordStep1-email-input');
  await email.fill('mia@example');
  // The address is checked when the field loses the focus, so nothing needs to be sent for the
  // message to appear.
  await email.blur();
  await expect(page.getByText('Enter a valid email address')).toBeVisible();

  // Starts listening before the click and is awaited at the end. Started after the click, it could
  // miss a request that had already gone out.
  const request = page.waitForRequest(/forgotPassword/);
  await email.fill('Mia@example.com');
  await page.getByTestId('ForgotPasswordStep1-send-btn').click();
  await expect(page.getByText('If mia@example.com has an account')).toBeVisible();
  await request;
});

test('in Ontario a player first confirms to be fit to play', async ({ page, sandbox }) => {
  sandbox.world.visitor = { ...sandbox.world.visitor, country: 'CA', region: 'ON' };
  await keepLanguage(page);
  // The page was opened before the visitor was moved to Ontario, so it has to load again to learn
  // of it.
  await page.reload();
  await openLogin(page);
  await submitLogin(page, 'olivia@example.com');
  await expect(page.getByText('Please confirm that you are fit to play')).toBeVisible();
  await page.getByText('I confirm that I am fit to play').click();
  // The first attempt only brought up the question; the login has to be sent again once it is
  // answered.
  await page.getByTestId('LoginScreen-login-btn').click();
  await expect(page.getByText('new gaming licence')).toBeVisible();
});

test('a login on another phone ends this one', async ({ page, browser, baseURL }) => {
  await logIn(page, 'mia@example.com');
  // A page made from the browser has a context of its own, so the two share no storage and count
  // as two devices. The base address is handed over for the relative visit below.
  const other = await browser.newPage({ baseURL });
  await other.goto('/');
  await logIn(other, 'mia@example.com');
  // Nothing is done on the first page: it has to notice the other login by itself.
  await expect(page.getByTestId('LoginTab')).toBeVisible();
  await expectLoggedIn(other);
  await other.close();
});

test('the next player on the phone meets nothing of the last one', async ({ page, sandbox }) => {
  const first = sandbox.world.findByEmail('mia@example.com');
  // An amount that is easy to find again: 77777 cents show as 777.77 on the screen and as 77777 in
  // the store.
  if (first) first.cash = 777_77;
  await logIn(page, 'mia@example.com');
  // Copied into a list while the session is alive, because the search for leftovers comes after
  // the logout.
  const sessions = [...sandbox.world.logins.keys(), ...sandbox.world.refreshTokens.keys()];
  await page.getByTestId('SideBarTab').click();
  await expect(page.getByText('777.77').first()).toBeVisible();
  // Shows that the store did hold the balance, without which its absence at the end would mean
  // nothing.
  expect(await readStore(page)).toContain('77777');
  // Whatever opens the session lies in the store that the phone enciphers, and only there.
  const places = await page.evaluate(
    (secrets) =>
      Object.entries({ ...localStorage })
        .filter(([, value]) => secrets.some((secret) => value.includes(secret)))
        .map(([key]) => key),
    [...sessions, ...sandbox.world.sessions.keys(), ...sandbox.world.sessionCookies.values()],
  );
  // The whole list is compared, so a secret under a further key fails as much as one missing here.
  // Sorting makes the order of the storage irrelevant.
  expect(places.sort()).toEqual([
    'encrypted-storage/accessToken',
    'encrypted-storage/ci_session',
    'encrypted-storage/refreshToken',
    'encrypted-storage/userInfo',
  ]);
  // The side menu is still open from the look at the balance.
  await page.getByTestId('SideMenu-logout-item').click();

  await expect(page.getByTestId('BottomSheetLoginScreen-root')).toBeVisible();
  await submitLogin(page, 'noah@example.com');
  await expectLoggedIn(page);
  await page.getByTestId('SideBarTab').click();
  await expect(page.getByText('250.00').first()).toBeVisible();
  await expect(page.getByText('777.77')).toHaveCount(0);
  const everything = (await readStorage(page)) + (await readStore(page));
  const traces = [...sessions, 'mia@example.com', '100001', '77777', '851234567', PASSWORD];
  // Filtering rather than asking for true or false makes a failure name the traces that were left.
  expect(traces.filter((trace) => everything.includes(trace))).toEqual([]);
});
