/*
 * Plays payments at a bank page that is embedded in the app, and breaks them off or lets them fail
 * at chosen moments. A test brings the player to the bank, as a visitor or logged in, lets the
 * bank give one kind of answer, and then checks the message on screen and often the cash in the
 * sandbox's world. Where the moment matters, a request is held first, the app is closed or
 * reloaded while it waits, and then it is let go. That order is what makes the interruptions
 * repeatable.
 */
import type { Page } from '@playwright/test';
import { changeBalance } from '../sandbox/back-office/funds';
import type { World } from '../sandbox/world/world';
import { answerBank, bankPageOf, startPageOf, visitFinland } from './bank-pages';
import { expect, expectHeld, holdSlowBank, LONG_WAIT, logIn, test } from './journey';

/** With 250 in the account. */
function getAino({ players }: World) {
  const aino = players.find(({ email }) => email === 'aino@example.com');
  if (!aino) throw new Error('Aino is gone');
  return aino;
}

/** Without an account or a password: the bank says who pays. */
async function depositAsVisitor(page: Page, world: World) {
  // The country has to be set before the page opens, as the app picks the login by bank from it.
  visitFinland(world);
  await page.goto('/');
  await page.getByTestId('LoginTab').click();
  await page.getByTestId('BritePreAuthScreen-root').getByRole('button', { name: 'Talleta ja pelaa' }).click();
}

test('a payment that fails succeeds at the second try, and is paid once', async ({ page, sandbox }) => {
  await depositAsVisitor(page, sandbox.world);
  const aino = getAino(sandbox.world);
  await answerBank(page, 'decline', 'Aino Salo');
  await expect(page.getByText('Pyyntöäsi ei voitu toteuttaa')).toBeVisible();

  // Hits the start of the second payment and wears off after one request, so the next press of the
  // button reaches the bank.
  sandbox.world.trouble.add({ path: '/britePayAndPlayInit', body: { status: 'FAILURE' }, times: 1 });
  await page.getByRole('button', { name: 'Yritä uudelleen' }).click();
  await expect(page.getByText('Jokin meni pieleen')).toBeVisible();
  await page.getByRole('button', { name: 'Yritä uudelleen' }).click();
  // The money is in, but the login after it is refused: only that is tried again.
  sandbox.world.trouble.add({ path: '/brite/login', status: 400, times: 1 });
  await answerBank(page, 'pay', 'Aino Salo');
  await expect(page.getByText('Talletus valmis')).toBeVisible();
  // By now the payment is done, so this press must repeat the login and nothing else.
  await page.getByRole('button', { name: 'Yritä uudelleen' }).click();

  await expect(page.getByTestId('DepositTab')).toBeVisible(LONG_WAIT);
  // 25,000 cents and one deposit of 15,000 make 40,000. Paying twice would give 55,000. It is
  // polled because the screen may be ahead of the account.
  await expect.poll(() => aino.cash).toBe(40_000);
});

test('the bank takes no money from a player who takes a break', async ({ page, sandbox }) => {
  await depositAsVisitor(page, sandbox.world);
  const aino = getAino(sandbox.world);
  // The break has no end and starts after the bank page has opened, so it is the payment itself
  // that has to be turned down.
  aino.pausedUntil = Number.POSITIVE_INFINITY;
  await answerBank(page, 'pay', 'Aino Salo');
  await expect(page.getByText('Olet pelitauolla')).toBeVisible();
  expect(aino.cash).toBe(25_000);
});

test('whoever cancels at the bank is back where they were', async ({ page, sandbox }) => {
  await depositAsVisitor(page, sandbox.world);
  await answerBank(page, 'cancel');
  await startPageOf(page).getByRole('button', { name: 'Takaisin kasinolle' }).click();
  await expect(page.getByTestId('Brite-Webview')).toBeHidden();
  await expect(page.getByTestId('LoginTab')).toBeVisible();
});

test('whoever leaves right after agreeing to pay hears that the money is on its way, and gets in', async ({
  page,
  sandbox,
}) => {
  await depositAsVisitor(page, sandbox.world);
  // A Map keeps the order in which entries were added, so the last one is the payment just begun.
  // The function reads it anew at each call, as it serves both the hold and the poll below.
  const hasAgreed = () =>
    [...sandbox.world.bankTransactions.values()].at(-1)?.txnStatus === 'CASHIER_INIT_DEPOSIT_SUCCESS';
  const letGo = holdSlowBank(sandbox.world, hasAgreed);
  await answerBank(page, 'slow', 'Aino Salo');
  // Before the page has told the app of it.
  await expect.poll(hasAgreed, { intervals: [20] }).toBe(true);
  await startPageOf(page).getByRole('button', { name: 'Sulje' }).click();
  await expect(page.getByText('Maksuasi tarkistetaan').first()).toBeVisible();
  // Let go after the message has been seen, so the app has to learn the outcome with the bank page
  // already closed.
  letGo();
  await expect(page.getByText('Olet kirjautunut sisään')).toBeVisible(LONG_WAIT);
});

test('a payment that the end of the app has cut off is told of at the next start', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await logIn(page, 'aino@example.com');
  await page.getByTestId('DepositTab').click();
  await page.getByTestId('BriteCashier-action-btn').click();
  const letGo = sandbox.world.trouble.hold({ path: '/getPayNPlayUserFromTransaction' });
  await answerBank(page, 'pay');
  // The reload must not come before the app has asked for the outcome, or it would cut off an
  // earlier stage of the payment.
  await expectHeld(sandbox.world);
  await page.reload();
  // Released after the reload, so the answer cannot reach the app that was waiting for it; the new
  // start has to find the payment itself.
  letGo();
  await expect(page.getByText('Talletus valmis').first()).toBeVisible(LONG_WAIT);
  expect(getAino(sandbox.world).cash).toBeGreaterThan(25_000);
});

test('so is a withdrawal', async ({ page, sandbox }) => {
  await page.goto('/');
  await logIn(page, 'aino@example.com');
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-withdrawal-item').click();
  await page.getByTestId('BriteAmountSelector-amount').fill('50');
  const letGo = sandbox.world.trouble.hold({ path: '/initiateCashout' });
  await page.getByTestId('BriteCashier-action-btn').click();
  // Makes sure the withdrawal has left the app. Reloading sooner could drop the request, and there
  // would be nothing to tell of.
  await expectHeld(sandbox.world);
  await page.reload();
  letGo();
  await expect(page.getByText('Maksuasi tarkistetaan').first()).toBeVisible(LONG_WAIT);
});

test('a bank that never answers can be left', async ({ page, sandbox }) => {
  await depositAsVisitor(page, sandbox.world);
  await answerBank(page, 'silence');
  await expect(bankPageOf(page).getByText('Hetki…')).toBeVisible();
  // The bank page lies on top of the start page, so the last close button is its own. Closing it
  // leads back to the start page, which has to be closed separately.
  await page.getByRole('button', { name: 'Sulje' }).last().click();
  await expect(startPageOf(page).getByText('Odotetaan pankkiasi…')).toBeVisible();
  await startPageOf(page).getByRole('button', { name: 'Sulje' }).click();
  await expect(page.getByTestId('LoginTab')).toBeVisible();
});

test('a payment outlives a new session, a push and a turn of the phone', async ({ page, sandbox }) => {
  const aino = getAino(sandbox.world);
  await page.goto('/');
  await logIn(page, aino.email);
  await page.getByTestId('DepositTab').click();
  await page.getByTestId('BriteCashier-action-btn').click();
  await startPageOf(page).getByRole('button', { name: 'Northbank' }).click();
  const confirm = bankPageOf(page).getByRole('button', { name: 'Vahvista', exact: true });
  await expect(confirm).toBeVisible();

  // Forgets the sessions on the server while the app still holds its old one, which forces a
  // refresh in the middle of the payment.
  sandbox.world.logins.clear();
  // Registered before the balance changes and awaited after it; the other way round, a quick
  // refresh could be missed.
  const refreshed = page.waitForResponse(/token\/refresh/);
  changeBalance(sandbox.world, aino, 1000, 'REAL_CASH_CASHOUT_REVERSAL');
  await refreshed;
  // Turned on its side and back again, the embedded bank page must keep its state, for the
  // confirming button is pressed afterwards.
  await page.setViewportSize({ width: 915, height: 412 });
  await page.setViewportSize({ width: 412, height: 915 });
  await confirm.click();

  await expect(page.getByTestId('BriteReceipt-root')).toContainText('Talletus valmis');
  // Counted by type, since the change of balance above may leave a movement of its own.
  expect(aino.movements.filter(({ type }) => type === 'REAL_CASH_DEPOSIT')).toHaveLength(1);
});
