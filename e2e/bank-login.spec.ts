/*
 * Logs a known player in through the bank and checks where the app takes them afterwards. Before
 * each test the visitor is placed in Finland and the app is opened, so the tests start on the
 * welcome page without a session. They differ in the way to the bank: a deposit on the welcome
 * page, a game that needs a login, or the login tab. The app restarts after the bank's answer, so
 * the greeting is awaited before anything else is pressed.
 */
import type { Page } from '@playwright/test';
import { answerBank, visitFinland } from './bank-pages';
import { expect, LONG_WAIT, test } from './journey';

/** The bank has answered; the app starts anew with its player, who is greeted then. */
async function expectGreeting(page: Page) {
  // The tab is awaited first, with the long limit, because the restart takes its time; the
  // greeting may then be looked for with the usual one.
  await expect(page.getByTestId('DepositTab')).toBeVisible(LONG_WAIT);
  await expect(page.getByText('Olet kirjautunut sisään')).toBeVisible();
}

test.beforeEach(async ({ page, sandbox }) => {
  visitFinland(sandbox.world);
  await page.goto('/');
});

test('a known player pays on the welcome page, and is logged in by it', async ({ page, sandbox }) => {
  const box = page.getByTestId('BriteBox').first();
  // A tap and not a click, as it is touch that must stop the slides from moving on.
  await box.getByRole('button', { name: '€100', exact: true }).tap();
  // By now the slides would have gone on, if nobody had touched them.
  await page.waitForTimeout(6000);
  await expect(box).toBeInViewport({ ratio: 0.5 });
  await box.getByRole('button', { name: 'Talleta ja pelaa' }).tap();
  await answerBank(page, 'pay', 'Aino Salo');
  await expectGreeting(page);
  // 25,000 cents and the chosen €100, which is 10,000, make 35,000.
  expect(sandbox.world.findByEmail('aino@example.com')?.cash).toBe(35_000);
});

test('a login by bank leads on to the game that asked for it', async ({ page }) => {
  await page.getByTestId('CasinoTab').click();
  await page.getByText('Oracle Wrath').first().click();
  await page.getByText('Onko sinulla jo tili?').click();
  await page.getByRole('button', { name: 'Jatka pelaamista' }).click();
  await answerBank(page, 'pay', 'Aino Salo');
  await expectGreeting(page);
  await page.getByRole('button', { name: 'Takaisin' }).last().click();
  // The game opened last holds the last frame. Its spin button shows that the wish to play has
  // outlived the login.
  const game = page.frameLocator('iframe').last();
  await expect(game.getByRole('button', { name: 'Pyöritä' })).toBeVisible();
});

test('withdrawals to the bank wait in the wallet, and can be taken back there', async ({ page, sandbox }) => {
  const aino = sandbox.world.findByEmail('aino@example.com');
  if (!aino) throw new Error('Aino is gone');
  // Given before the login, so that the app knows of the €20 bonus from its start.
  aino.bonus = 2000;
  await page.getByTestId('LoginTab').click();
  await page.getByRole('button', { name: 'Jatka pelaamista' }).click();
  await answerBank(page, 'pay', 'Aino Salo');
  await expectGreeting(page);
  await page.getByRole('button', { name: 'Takaisin' }).last().click();

  const wallet = page.getByTestId('BriteCashierScreen-root');
  const openWithdrawals = async () => {
    await page.getByTestId('DepositTab').click();
    await wallet.getByRole('tab', { name: 'Nosta' }).click();
  };
  // 20 and 230 together take out the whole 250 of cash, which leaves the bonus of 20 alone in the
  // account.
  for (const amount of ['20', '230']) {
    await openWithdrawals();
    await wallet.getByTestId('BriteAmountSelector-amount').fill(amount);
    await wallet.getByTestId('BriteCashier-action-btn').click();
    await page.getByTestId('BriteReceipt-root').getByRole('button', { name: 'Sulje' }).click();
  }
  await openWithdrawals();
  // What is left is a bonus, and no money of her own.
  await expect(wallet.getByTestId('BriteCashier-action-btn')).toBeDisabled();
  const cancel = wallet.getByRole('button', { name: 'Peruuta' });
  // The wallet shows a single waiting withdrawal until the full list is asked for.
  await expect(cancel).toHaveCount(1);
  await wallet.getByText('Näytä kaikki').click();
  await expect(cancel).toHaveCount(2);
  await cancel.first().click();
  await expect(cancel).toHaveCount(1);
  // 25,000 less 2,000 and 23,000 is 0, and taking back the €20 gives 2,000 cents. The bonus is
  // kept apart and does not count here.
  expect(aino.cash).toBe(2000);
});
