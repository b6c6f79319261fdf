/*
 * Plays deposits and withdrawals through a cashier and a bank that each sit in a frame of their
 * own on the app's page. Mia is logged in by the hook, and the helpers bring her to the cashier or
 * on to the bank, where `answerBank` decides the payment. Around these steps the tests disturb the
 * world with slow banks, lost answers, ended logins and closed cashiers. They then check that the
 * money has moved once, in the frame, in the side menu or in the world.
 */
import type { Page } from '@playwright/test';
import { changeBalance } from '../sandbox/back-office/funds';
import type { World } from '../sandbox/world/world';
import { expect, holdSlowBank, logIn, test } from './journey';

/**
 * A frame locator is looked up anew at each use, so tests can take it before the cashier is open
 * and keep it while the frame comes and goes.
 */
const cashierOf = (page: Page) => page.frameLocator('[data-testid=OstrixCashier-page] iframe');
const bankOf = (page: Page) => page.frameLocator('[data-testid=CashierExternalProvider-page] iframe');

/** With 250 in the account. */
function getPlayer({ players }: World) {
  const player = players.find(({ email }) => email === 'mia@example.com');
  if (!player) throw new Error('Mia is gone');
  return player;
}

async function openMenu(page: Page, item: 'deposit' | 'withdrawal') {
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId(`SideMenu-${item}-item`).click();
}

/** The player takes no bonus and goes to the bank with the amount that the page suggests. */
async function deposit(page: Page) {
  await openMenu(page, 'deposit');
  await page.getByRole('button', { name: 'Continue' }).click();
  // This leaves the payment open at the bank: the caller still has to answer it or leave.
  await cashierOf(page).getByRole('button', { name: 'Deposit €50' }).click();
}

/**
 * Without `exact`, the name 'Pay' would also match the button 'Pay, but take your time', and the
 * click would fail on two candidates.
 */
const answerBank = (page: Page, answer: string) =>
  bankOf(page).getByRole('button', { name: answer, exact: true }).click();

test.beforeEach(async ({ page, sandbox }) => {
  // The result is not needed here; the call makes a world without Mia fail with a clear message
  // before the browser does anything.
  getPlayer(sandbox.world);
  await page.goto('/');
  await logIn(page, 'mia@example.com');
});

test('a deposit is refused, then takes its time, and arrives once', async ({ page, sandbox }) => {
  const cashier = cashierOf(page);
  await deposit(page);
  await answerBank(page, 'Decline');
  await expect(cashier.getByText('Payment failed')).toBeVisible();

  await cashier.getByRole('button', { name: 'Try again' }).click();
  await cashier.getByRole('button', { name: 'Deposit €50' }).click();
  // The hold has to be in place before the bank is answered, so that the payment is still open
  // when the review notice is checked. Released earlier, it could complete first and the notice
  // might not be seen.
  const letGo = holdSlowBank(sandbox.world);
  await answerBank(page, 'Pay, but take your time');
  await expect(cashier.getByText('Your payment is being reviewed')).toBeVisible();
  letGo();
  await expect(cashier.getByText('Deposit complete')).toBeVisible();
  await cashier.getByRole('button', { name: 'Done' }).click();

  await page.getByTestId('SideBarTab').click();
  // From 250, the declined payment adds nothing and the slow one adds 50 once, which makes
  // €300.00. Counted twice it would be €350.00.
  await expect(page.getByTestId('SideBar-root').getByText('€300.00')).toBeVisible();
});

test('the cashier closes the page of a bank that does not send the player back', async ({ page }) => {
  const cashier = cashierOf(page);
  await openMenu(page, 'deposit');
  await page.getByRole('button', { name: 'Continue' }).click();
  await cashier.getByRole('radio', { name: 'Northbank' }).click();
  await cashier.getByRole('button', { name: 'Deposit €50' }).click();
  await answerBank(page, 'Pay');
  // Count 0 asks for the bank's page to be gone from the document, not merely hidden.
  await expect(page.getByTestId('CashierExternalProvider-page')).toHaveCount(0);
  await expect(cashier.getByText('Deposit complete')).toBeVisible();
  await expect(cashier.getByText('€300')).toBeVisible();
  await cashier.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('OstrixCashier-page')).toBeHidden();
});

test('whoever leaves a payment is told what becomes of it', async ({ page, sandbox }) => {
  const cashier = cashierOf(page);
  await deposit(page);
  await expect(bankOf(page).getByText('Northbank')).toBeVisible();
  // The bank has not been answered yet, so going back here abandons a payment for which nothing
  // was taken.
  await page.getByTestId('Header-back-button').last().click();
  await expect(cashier.getByText('No money has been taken')).toBeVisible();

  await cashier.getByRole('button', { name: 'Try again' }).click();
  await cashier.getByRole('button', { name: 'Deposit €50' }).click();
  const letGo = holdSlowBank(sandbox.world);
  await answerBank(page, 'Pay, but take your time');
  await cashier.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('OstrixCashier-page')).toBeHidden();
  // The cashier is closed by now, so this text is looked for in the app's own page. The bank is
  // still held, which keeps the payment under review until `letGo`.
  await expect(page.getByText('Your payment is being reviewed')).toBeVisible();
  letGo();
});

test('a payment outlives a new session, a push and a turn of the phone', async ({ page, sandbox }) => {
  const cashier = cashierOf(page);
  // What the player has deposited so far stays unknown; the balance is told without it.
  sandbox.world.trouble.add({ path: '/getPlayerSummary', status: 404 });
  await openMenu(page, 'deposit');
  await page.getByRole('button', { name: 'Continue' }).click();
  await cashier.getByRole('button', { name: '€100' }).click();

  // Only the logins end; the refresh tokens stay, so the app can get a new session on its next
  // call and does not have to send the player back to the login.
  sandbox.world.logins.clear();
  // The wait starts before the balance change that sets off the refresh. Started afterwards, it
  // could miss an answer that is already in.
  const refreshed = page.waitForResponse(/token\/refresh/);
  // 1000 cents are €10, so the cashier has to show 250 + 10 = €260, and 260 + 100 = €360 after the
  // payment.
  changeBalance(sandbox.world, getPlayer(sandbox.world), 1000, 'REAL_CASH_CASHOUT_REVERSAL');
  await refreshed;
  // The phone is turned on its side and back. The choice of €100 made before has to survive this
  // and the new session, as the button below still carries it.
  await page.setViewportSize({ width: 915, height: 412 });
  await page.setViewportSize({ width: 412, height: 915 });
  await expect(cashier.getByText('€260')).toBeVisible();

  await cashier.getByRole('button', { name: 'Deposit €100' }).click();
  await answerBank(page, 'Pay');
  await expect(cashier.getByText('Deposit complete')).toBeVisible();
  await expect(cashier.getByText('€360')).toBeVisible();
});

test('maintenance waits until the payment is done', async ({ page, sandbox }) => {
  const { trouble, events } = sandbox.world;
  await deposit(page);
  await expect(bankOf(page).getByText('Northbank')).toBeVisible();
  // The trouble comes first, then the listener, then the push that makes the app ask for its
  // rewards and run into the 599. In another order the request could get a normal answer, or its
  // refusal could go by unseen.
  trouble.add({ path: '/reward', status: 599 });
  const refused = page.waitForResponse((response) => response.status() === 599);
  events.emit('push', 'message', { messageName: 'BonusStatusUpdate' }, getPlayer(sandbox.world));
  await refused;

  // The app has been told of the maintenance by now, yet the bank's button must still take the
  // click. The status screen is expected only once the player has left the cashier with 'Done'.
  await answerBank(page, 'Pay');
  await expect(cashierOf(page).getByText('Deposit complete')).toBeVisible();
  await cashierOf(page).getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('AppStatusScreen')).toBeVisible();
});

test('a withdrawal waits in the side menu until the player takes it back', async ({ page, sandbox }) => {
  const cashier = cashierOf(page);
  await openMenu(page, 'withdrawal');
  await cashier.getByRole('button', { name: '€100' }).click();
  await cashier.getByRole('button', { name: 'Withdraw €100' }).click();
  await expect(cashier.getByText('Withdrawal on its way')).toBeVisible();
  await cashier.getByRole('button', { name: 'Done' }).click();

  await page.getByTestId('SideBarTab').click();
  const menu = page.getByTestId('SideBar-root');
  // The €100 leaves the balance as soon as the withdrawal is asked for: 250 - 100 = €150.00.
  await expect(menu.getByText('€150.00')).toBeVisible();
  const takeBack = page.getByTestId('SideBarWithdrawals-root').getByRole('button', { name: 'Cancel' });
  const { trouble } = sandbox.world;
  // `times: 1` limits this error to the first attempt, after which the withdrawal is still waiting
  // and can be cancelled again.
  trouble.add({ path: '/withdrawal/cancel', body: { status: 'Error', data: {} }, times: 1 });
  await takeBack.click();
  await expect(page.getByText("We couldn't cancel your withdrawal")).toBeVisible();
  // The list tells what became of a request whose answer is lost.
  trouble.add({ path: '/withdrawal/cancel', loseAnswer: true });
  // The row that is drawn anew slides past the old one.
  await expect(takeBack).toHaveCount(1);
  await takeBack.click();
  await expect(page.getByText('the money is back in your balance')).toBeVisible();
  await expect(page.getByTestId('SideBarWithdrawals-root')).toBeHidden();
  // The full €250.00 shows that the second cancellation went through although its answer was lost.
  await expect(menu.getByText('€250.00')).toBeVisible();
});

test('a closed cashier says why and whom to ask', async ({ page, sandbox }) => {
  getPlayer(sandbox.world).tags.push('CASHIER_CLOSED');
  // The hook has logged Mia in before the tag is set, so the page is loaded again to learn of it.
  await page.reload();
  await page.getByTestId('SideBarTab').click();
  // The dimmed item lets the touch through to the frame around it.
  await page.getByTestId('SideMenu-withdrawal-item').click({ force: true });
  await expect(page.getByText('The cashier opens as soon as')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expect(page.getByText('The cashier opens as soon as')).toBeHidden();
});

test('a player whose deposits are closed can still withdraw', async ({ page, sandbox }) => {
  getPlayer(sandbox.world).tags.push('DEPOSITS_CLOSED');
  await page.reload();
  await page.getByTestId('DepositTab').click();
  await expect(page.getByText('The cashier opens as soon as')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await openMenu(page, 'withdrawal');
  await expect(cashierOf(page).getByRole('button', { name: /Withdraw/ })).toBeVisible();
});

test('two presses are one withdrawal, though its answer is slow and gets lost', async ({ page, sandbox }) => {
  let isLost = false;
  let letGo = () => {};
  // The promise runs its function at once, so `letGo` is the real `resolve` before the route can
  // be called. Until then it is a function that does nothing.
  const pressedTwice = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  // The first request is passed on, so the withdrawal does take place. Its answer is then kept
  // until the second press and thrown away. Later requests go through untouched.
  await page.route(/cashier\/api\/withdrawals$/, async (route) => {
    if (isLost) return route.continue();
    // This is set before the first `await`, so a second request that arrives during the fetch is
    // not taken for the first.
    isLost = true;
    await route.fetch();
    await pressedTwice;
    await route.abort();
  });
  const cashier = cashierOf(page);
  await openMenu(page, 'withdrawal');
  await cashier.locator('#amount').fill('20');
  const withdraw = cashier.getByRole('button', { name: /^Withdraw/ });
  await withdraw.click();
  await withdraw.click();
  letGo();
  await expect(cashier.getByRole('button', { name: 'Done' })).toBeVisible();
  // One withdrawal of 20 leaves 250 - 20 = 230; two would leave 210.
  expect(getPlayer(sandbox.world).cash).toBe(230_00);
});
