/*
 * Takes a logged-in Finnish player through quick deposits and withdrawals in the browser and
 * compares what the page shows with the player in the sandbox world. The hook loads the start page
 * and logs Aino in, so each test begins with a logged-in player. From there the tests act on both
 * sides: they click in the page, and meanwhile change the balance, hold back or lose an answer, or
 * end the logins in the world. The world counts money in cents while the page shows euros, so
 * 250_00 there is €250 here.
 */
import { changeBalance } from '../sandbox/back-office/funds';
import type { World } from '../sandbox/world/world';
import { answerBank } from './bank-pages';
import { expect, expectHeld, logIn, test } from './journey';

/** Finnish, with 250 in the account. */
function getPlayer(world: World) {
  const player = world.findByEmail('aino@example.com');
  if (!player) throw new Error('Aino is gone');
  return player;
}

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await logIn(page, 'aino@example.com');
});

test('a quick deposit fails, succeeds at the second try and comes back to the running game', async ({
  page,
  sandbox,
}) => {
  await page.getByTestId('CasinoTab').click();
  await page.getByText('Foxglove Fortune').first().click();
  const game = page.frameLocator('[data-testid="GamePage"] iframe');
  await game.getByRole('button', { name: 'Pyöritä' }).click();
  await expect(game.getByRole('status')).toHaveText(/Voitit|Yritä uudelleen/);

  const sheet = page.getByTestId('BriteQuickDeposit-root');
  const receipt = page.getByTestId('QuickDepositReceipt-root');
  await page.getByRole('button', { name: 'Talleta' }).last().click();
  await sheet.getByRole('button', { name: '€100' }).click();
  await sheet.getByRole('button', { name: 'Jatka' }).click();
  await answerBank(page, 'decline');
  await receipt.getByRole('button', { name: 'Yritä uudelleen' }).click();

  // The spin may have moved the balance, so it is read here, after the declined payment and before
  // the accepted one. If cash were 250_00, the receipt would have to show (25000 + 6000) / 100,
  // which is €310.
  const { cash } = getPlayer(sandbox.world);
  // The second try uses another amount than the refused €100, so €60 on the receipt can only
  // belong to this payment.
  await sheet.getByTestId('BriteAmountSelector-amount').fill('60');
  await sheet.getByRole('button', { name: 'Jatka' }).click();
  await answerBank(page, 'pay');
  await expect(receipt).toContainText('€60');
  await expect(receipt).toContainText(`€${(cash + 60_00) / 100}`);
  await receipt.getByRole('button', { name: 'Valmis' }).click();

  // A game that had been loaded anew would wish good luck.
  await expect(game.getByRole('status')).toHaveText(/Voitit|Yritä uudelleen/);
  await expect(receipt).toBeHidden();
  await game.getByRole('button', { name: 'Pyöritä' }).click();
  // One bet comes from the spin before the deposit and one from the spin after it. The bet reaches
  // the world some time after the click, hence the poll.
  await expect.poll(() => getPlayer(sandbox.world).bets.length).toBe(2);
});

test('a withdrawal takes the typed amount, and once, though its answer is lost', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  let sent = 0;
  // The listener counts requests as they leave, whatever becomes of their answers, so a repeated
  // cashout would show up as 2 below.
  page.on('request', (request) => {
    if (request.url().includes('initiateCashout')) sent += 1;
  });
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-withdrawal-item').click();
  const amount = page.getByTestId('BriteAmountSelector-amount');
  await expect(amount).toHaveValue('€200');
  await amount.fill('50');
  // These 100_000 cents are €1,000 and lift the balance from €250 to €1,250. The new balance has
  // to be on the screen before the amount is looked at again; otherwise the check could pass
  // before the update that might overwrite the typed 50.
  changeBalance(world, getPlayer(world), 100_000, 'REAL_CASH_ADDITION_BY_CS');
  await expect(page.getByTestId('BriteCashierScreen-root')).toContainText('€1,250.00');
  await expect(amount).toHaveValue('€50');

  // The receipt has to appear although the cashout gets no answer, and without a second request.
  // Its €1,200 is 1,250 less the 50 withdrawn once.
  world.trouble.add({ path: 'initiateCashout', loseAnswer: true });
  await page.getByTestId('BriteCashier-action-btn').click();
  const receipt = page.getByTestId('BriteReceipt-root');
  await expect(receipt).toContainText('Nosto on matkalla');
  await expect(receipt).toContainText('€1,200');
  expect(sent).toBe(1);

  await receipt.getByRole('button', { name: 'Sulje' }).click();
  await page.getByTestId('SideBarTab').click();
  await expect(page.getByTestId('SideBarWithdrawals-root')).toContainText('€50');
});

test('nothing is withdrawn unseen, or twice by leaving the cashier and coming back', async ({
  page,
  sandbox,
}) => {
  const { trouble } = sandbox.world;
  const openCashier = async () => {
    await page.getByTestId('SideBarTab').click();
    await page.getByTestId('SideMenu-withdrawal-item').click();
  };
  const cashier = page.getByTestId('BriteCashierScreen-root');
  const button = page.getByTestId('BriteCashier-action-btn');

  // The hold has to stand before the cashier opens, or the limits could arrive before the button
  // is looked at.
  const tellLimits = trouble.hold({ path: 'getMinMaxTxnLimit' });
  await openCashier();
  // Balance and button at one look: the cashier waits only a few seconds for its limits.
  await expect(cashier.filter({ hasText: '€250.00' }).locator(button)).toBeDisabled();
  await expectHeld(sandbox.world);
  tellLimits();
  await page.getByTestId('BriteAmountSelector-amount').fill('50');

  // The cashout stays under way from here until `payOut`, so leaving and coming back both happen
  // while it is unanswered. The button must be busy again after the return, which keeps the player
  // from sending a second one.
  const payOut = trouble.hold({ path: 'initiateCashout' });
  await button.click();
  await expectHeld(sandbox.world);
  await expect(button).toHaveAttribute('aria-busy', 'true');
  await page.getByRole('button', { name: 'Takaisin' }).last().click();
  await expect(cashier).toBeHidden();
  await openCashier();
  await expect(button).toHaveAttribute('aria-busy', 'true');
  payOut();
  await expect(page.getByTestId('BriteReceipt-root')).toContainText('€50');
});

test('a withdrawal that a login has not lived to send has failed, and is not being reviewed', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-withdrawal-item').click();
  await page.getByTestId('BriteAmountSelector-amount').fill('50');
  const letGo = world.trouble.hold({ path: '/getPendingCashouts' });
  await page.getByTestId('BriteCashier-action-btn').click();
  // All three go while the withdrawal is held up: with the logins alone cleared, the page could
  // still fetch a new session with its refresh token. The hold is released only afterwards, so the
  // withdrawal goes on without a valid login, and the cash has to stay at 250_00.
  for (const ended of [world.logins, world.refreshTokens, world.sessions]) ended.clear();
  letGo();
  await expect(page.getByText(/Nosto epäonnistui|Withdrawal failed/).first()).toBeVisible();
  await expect(page.getByTestId('LoginTab')).toBeVisible();
  expect(getPlayer(world).cash).toBe(250_00);
});
