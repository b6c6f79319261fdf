import type { Page } from '@playwright/test';
import type { World } from '../sandbox/world/world';
import { expect, logIn, submitLogin, test } from './journey';

/** A player who reads English, with 250 in the account. */
function getPlayer({ players }: World) {
  const player = players.find(({ email }) => email === 'mia@example.com');
  if (!player) throw new Error('Mia is gone');
  return Object.assign(player, { countryCode: 'NZ', language: 'en_NZ' });
}

async function openSettings(page: Page, item: 'GamblingLimitsInitialModal' | 'GamblingPausesInfoModal') {
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-myaccount-item').click();
  await page.getByTestId('AccountMenu-SettingsMenuModal-item').click();
  await page.getByTestId(`SettingsMenu-${item}-item`).click();
}

/** Presses a button of one step of the way. */
const press = (page: Page, step: string, name: string) =>
  page.getByTestId(`${step}-root`).locator('..').getByRole('button', { name, exact: true }).click();

async function changeTo(page: Page, amount: string) {
  await page
    .getByTestId('ActiveLimitItem-deposit-daily')
    .getByRole('button', { name: 'Change limit' })
    .click();
  await page.getByTestId('GamblingUpdateExistingLimitScreen-root').getByTestId('LimitInput').fill(amount);
  await press(page, 'GamblingUpdateExistingLimitScreen', 'Change limit');
}

test.beforeEach(async ({ page, sandbox }) => {
  getPlayer(sandbox.world);
  await page.goto('/');
  await logIn(page, 'mia@example.com');
});

test('a player limits deposits, lowers the limit at once, waits for a higher one, and runs into it', async ({
  page,
  sandbox,
}) => {
  const limit = page.getByTestId('ActiveLimitItem-deposit-daily');
  await openSettings(page, 'GamblingLimitsInitialModal');
  await press(page, 'GamblingLimitsInfoScreen', 'Continue');
  await press(page, 'GamblingLimitTypesScreen', 'Continue');
  await press(page, 'GamblingLimitPeriodsScreen', 'Continue');
  await page.getByRole('button', { name: '€100', exact: true }).click();
  await press(page, 'GamblingLimitAmountsScreen', 'Continue');
  await press(page, 'GamblingLimitConfirmationScreen', 'Confirm');
  await expect(limit.getByLabel('Amount, €100')).toBeVisible();

  await changeTo(page, '40');
  await press(page, 'GamblingLimitConfirmationScreen', 'Confirm');
  await expect(limit.getByLabel('Amount, €40')).toBeVisible();

  await changeTo(page, '60');
  const pending = page.getByTestId('ActiveLimitItem-deposit-daily-pending-increase');
  await expect(pending.getByText('Takes effect in 6d 23h')).toBeVisible();
  await expect(pending.getByLabel('Amount, €40')).toBeVisible();

  const deposit = async () => {
    await page.getByTestId('SideBarTab').click();
    await page.getByTestId('SideMenu-deposit-item').click();
    await page.getByRole('button', { name: 'Continue' }).click();
    await cashier.getByRole('button', { name: 'Deposit €50' }).click();
  };
  const cashier = page.frameLocator('[data-testid=OstrixCashier-page] iframe');
  await page.getByTestId('Header-close-button').last().click();
  await deposit();
  await expect(cashier.getByText('This deposit would go above your deposit limit')).toBeVisible();
  await cashier.getByRole('button', { name: 'Close' }).click();

  // A week later.
  for (const { pending: change } of getPlayer(sandbox.world).limits) if (change) change.startsAt = Date.now();
  await deposit();
  await expect(page.getByTestId('CashierExternalProvider-page')).toBeVisible();
});

test('a player who has played long enough is led from the game to the limit, and removes it', async ({
  page,
  sandbox,
}) => {
  const mia = getPlayer(sandbox.world);
  mia.limits = [{ type: 'GAMEPLAY_TIME_LIMIT', days: 1, value: 60 }];
  await page.getByTestId('CasinoTab').click();
  await page
    .getByTestId('Lobby-casino')
    .getByRole('button', { name: /Nine Paper/ })
    .first()
    .click();
  await expect(page.getByTestId('GamePage')).toBeVisible();
  await expect.poll(() => mia.play).toHaveLength(1);

  for (const play of mia.play) play.from -= 60 * 60_000;
  await page.goto('/');
  await page.getByTestId('CasinoTab').click();
  await page
    .getByTestId('Lobby-casino')
    .getByRole('button', { name: /Nine Paper/ })
    .first()
    .click();
  await page.getByRole('button', { name: 'Check your limits' }).click();
  const limit = page.getByTestId('ActiveLimitItem-gameplay-daily');
  await expect(limit.getByLabel('Time left, 0s')).toBeVisible();
  await limit.getByRole('button', { name: 'Remove limit' }).click();
  await expect(page.getByTestId('ActiveLimitItem-gameplay-daily-pending-removal')).toBeVisible();
});

test('a player takes a time-out and is kept out until it is over', async ({ page, sandbox }) => {
  await openSettings(page, 'GamblingPausesInfoModal');
  await press(page, 'GamblingPausesInfoScreen', 'Continue');
  await press(page, 'GamblingPauseTypesScreen', 'Continue');
  await press(page, 'GamblingPausePeriodsScreen', 'Continue');
  await press(page, 'GamblingPauseConfirmationScreen', 'Confirm');

  // The session has ended, and the app offers another one.
  await expect(page.getByTestId('GamblingPauseConfirmationScreen-root')).toBeHidden();
  await submitLogin(page, 'mia@example.com');
  await expect(page.getByText('Your account is closed while your gambling pause lasts')).toBeVisible();

  const mia = getPlayer(sandbox.world);
  expect(mia.pausedUntil - Date.now()).toBeGreaterThan(23 * 60 * 60_000);
  mia.pausedUntil = Date.now();
  await page.getByTestId('LoginScreen-login-btn').click();
  await expect(page.getByTestId('DepositTab')).toBeVisible();
});
