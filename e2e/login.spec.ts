import type { Page } from '@playwright/test';
import { totp } from '../sandbox/platform-layer/totp';
import { expect, test } from './journey';

const PASSWORD = 'Sandbox1!';

const openLogin = (page: Page) => page.getByTestId('LoginTab').click();

async function typeCredentials(page: Page, email: string, password = PASSWORD) {
  await page.getByTestId('LoginScreen-email-input').fill(email);
  await page.getByTestId('LoginScreen-password-input').fill(password);
  await page.getByTestId('LoginScreen-login-btn').click();
}

async function logIn(page: Page, email: string) {
  await openLogin(page);
  await typeCredentials(page, email);
  await expectLoggedIn(page);
}

const expectLoggedIn = (page: Page) => expect(page.getByTestId('DepositTab')).toBeVisible();

async function logOut(page: Page) {
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-logout-item').click();
  await expect(page.getByTestId('LoginTab')).toBeVisible();
}

async function typeCode(page: Page, code: string) {
  await page.getByTestId('VerifyCodeForm-code-input').fill(code);
  await page.getByTestId('VerifyCodeForm-submit-btn').click();
}

const readStorage = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));

test.beforeEach(({ page }) => page.goto('/'));

test('a player logs in after a slip, and is still there after a restart', async ({ page }) => {
  await openLogin(page);
  await typeCredentials(page, 'mia@example.com', 'Wrong123!');
  await expect(page.getByText('The email or password is not right')).toBeVisible();
  await typeCredentials(page, 'mia@example.com');
  await expectLoggedIn(page);
  expect(await readStorage(page)).not.toContain(PASSWORD);

  await page.reload();
  await expectLoggedIn(page);
});

test('whoever was here before finds the login sheet with the e-mail filled in', async ({ page }) => {
  await logIn(page, 'mia@example.com');
  await logOut(page);
  const sheet = page.getByTestId('BottomSheetLoginScreen-root');
  await expect(sheet.getByTestId('LoginScreen-email-input')).toHaveValue('mia@example.com');
  await sheet.getByTestId('LoginScreen-password-input').fill(PASSWORD);
  await sheet.getByTestId('LoginScreen-password-input').press('Enter');
  await expectLoggedIn(page);
});

test('a code from a message finishes the login', async ({ page }) => {
  await openLogin(page);
  await typeCredentials(page, 'otto@example.com');
  await typeCode(page, '654321');
  await expect(page.getByText('The code is not right')).toBeVisible();
  await typeCode(page, '123456');
  await expectLoggedIn(page);
});

test('a code from an authenticator app finishes the login', async ({ page, sandbox }) => {
  await openLogin(page);
  await typeCredentials(page, 'ada@example.com');
  const secret = sandbox.world.findByEmail('ada@example.com')?.secondFactor?.secret ?? '';
  await typeCode(page, totp(secret));
  await expectLoggedIn(page);
});

test('a forgotten password: the address is checked, the link asked for', async ({ page }) => {
  await openLogin(page);
  await page.getByText('Forgot your password?').click();
  const email = page.getByTestId('ForgotPasswordStep1-email-input');
  await email.fill('mia@example');
  await email.blur();
  await expect(page.getByText('Enter a valid email address')).toBeVisible();

  const request = page.waitForRequest(/forgotPassword/);
  await email.fill('Mia@example.com');
  await page.getByTestId('ForgotPasswordStep1-send-btn').click();
  await expect(page.getByText('If mia@example.com has an account')).toBeVisible();
  await request;
});

test('in Ontario a player first confirms to be fit to play', async ({ page, sandbox }) => {
  sandbox.world.visitor = { ...sandbox.world.visitor, country: 'CA', region: 'ON' };
  // The choice between Canada's languages would open above the login.
  await page.evaluate(() =>
    localStorage.setItem('global-app-storage/appSettings', JSON.stringify('{"showSwitcher":false}')),
  );
  await page.reload();
  await openLogin(page);
  await typeCredentials(page, 'olivia@example.com');
  await expect(page.getByText('Please confirm that you are fit to play')).toBeVisible();
  await page.getByText('I confirm that I am fit to play').click();
  await page.getByTestId('LoginScreen-login-btn').click();
  await expectLoggedIn(page);
});

test('a login on another phone ends this one', async ({ page, browser, baseURL }) => {
  await logIn(page, 'mia@example.com');
  const other = await browser.newPage({ baseURL });
  await other.goto('/');
  await logIn(other, 'mia@example.com');
  await expect(page.getByTestId('LoginTab')).toBeVisible();
  await expectLoggedIn(other);
  await other.close();
});

test('the next player on the phone meets nothing of the last one', async ({ page, sandbox }) => {
  const first = sandbox.world.findByEmail('mia@example.com');
  if (first) first.cash = 777_77;
  await logIn(page, 'mia@example.com');
  const tokens = [...sandbox.world.logins.keys(), ...sandbox.world.refreshTokens.keys()];
  await page.getByTestId('SideBarTab').click();
  await expect(page.getByText('777.77').first()).toBeVisible();
  await page.getByTestId('SideMenu-logout-item').click();

  const sheet = page.getByTestId('BottomSheetLoginScreen-root');
  await expect(sheet).toBeVisible();
  await typeCredentials(page, 'noah@example.com');
  await expectLoggedIn(page);
  await page.getByTestId('SideBarTab').click();
  await expect(page.getByText('250.00').first()).toBeVisible();
  await expect(page.getByText('777.77')).toHaveCount(0);
  const storage = await readStorage(page);
  for (const trace of [...tokens, 'mia@example.com', '100001']) expect(storage).not.toContain(trace);
});
