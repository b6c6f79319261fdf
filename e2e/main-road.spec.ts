/*
 * Follows one person through the whole product in a single test: an offer, the sign-up form, a
 * deposit, a round and a withdrawal, once for each screen size. The steps share one page and one
 * player object from the sandbox, and each starts where the one before it ended, so they can't be
 * reordered or run alone. The page is checked against the amount the sandbox holds at that moment.
 */
import { expect, test } from './journey';

const SCREENS = [
  { width: 412, height: 915 },
  { width: 320, height: 640 },
];

for (const viewport of SCREENS) {
  // The width is part of the title because Playwright wants the titles in a file to differ.
  test(`a visitor becomes a player, plays and takes the money home, ${viewport.width} wide`, async ({
    page,
    sandbox,
  }) => {
    // Triples the time allowed, since five steps run within one test.
    test.slow();
    await page.setViewportSize(viewport);
    const mia = sandbox.world.findByEmail('mia@example.com');
    if (!mia) throw new Error('Mia is gone');
    // Reads the player's cash in cents at each call, so the amount follows deposits and bets:
    // 30000 becomes €300.00.
    const getCash = () => `€${(mia.cash / 100).toFixed(2)}`;

    await test.step('the visitor reads about an offer', async () => {
      await page.goto('/');
      await expect(page.getByRole('heading', { name: 'Your first deposit counts double' })).toBeInViewport();
      await page.getByTestId('SideBarTab').click();
      await page.getByTestId('SideMenu-promotions-item').click();
      await expect(page.getByTestId('PromotionCard-welcome')).toBeVisible();
      await page
        .getByTestId('PromotionCard-welcome')
        .getByRole('button', { name: /Read more/ })
        .click();
      await expect(page.getByText('Find your 50 spins waiting')).toBeVisible();
    });

    await test.step('the visitor wants to join, and has an account already', async () => {
      await page.getByRole('button', { name: 'Join now' }).last().click();
      await page.getByTestId('Signup-emailID-input').fill('mia@example.com');
      await page.getByTestId('Signup-password-input').fill('Sandbox1!');
      await page.getByTestId('Signup-step-btn').click();
      // The sign-up form, given the e-mail and password of an existing account, ends in the
      // dashboard with that account's money.
      await expect(page.getByTestId('UserDashboardScreen')).toContainText(getCash());
    });

    // A frame locator looks for its frame only when used. It can stand here before the cashier
    // opens, and serves the withdrawal again later.
    const cashier = page.frameLocator('[data-testid=OstrixCashier-page] iframe');
    await test.step('a deposit arrives', async () => {
      await page.getByTestId('DepositTab').click();
      await expect(page.getByRole('radiogroup')).toBeVisible();
      // No amount is picked: going on with the choice already made has to lead to the deposit of
      // €50.
      await page.getByRole('button', { name: 'Continue' }).click();
      await expect(cashier.getByRole('button', { name: 'Deposit €50' })).toBeVisible();
      await cashier.getByRole('button', { name: 'Deposit €50' }).click();
      // The bank is looked up from the page, not from the cashier: it has a frame of its own, and
      // the cashier's answers again once the payment is made.
      const bank = page.frameLocator('[data-testid=CashierExternalProvider-page] iframe');
      await expect(bank.getByText('Northbank')).toBeVisible();
      await bank.getByRole('button', { name: 'Pay', exact: true }).click();
      await expect(cashier.getByText('Deposit complete')).toBeVisible();
      await cashier.getByRole('button', { name: 'Done' }).click();
      // Written out instead of read from the sandbox, so the sum itself is checked: €250.00 and
      // the €50 paid in.
      await expect(page.getByTestId('UserDashboardScreen')).toContainText('€300.00');
    });

    await test.step('a round moves the balance', async () => {
      await page.getByTestId('SearchTab').click();
      await page.getByTestId('SearchScreen-input-main').fill('foxglove');
      await page
        .getByTestId('GamesSearch-userSearch')
        .getByRole('button', { name: /Foxglove Fortune/ })
        .click();
      const game = page.getByTestId('GamePage').frameLocator('iframe');
      await game.getByRole('button', { name: 'Spin' }).click();
      // A round may be won or lost, so both texts will do. For the same reason the later amounts
      // are taken from the sandbox.
      await expect(game.getByRole('status')).toHaveText(/You win|Try again/);
      await game.getByRole('button', { name: 'Close the game' }).click();
      await expect(page.getByTestId('GamePage')).toBeHidden();
      // This check and the next read the sandbox once, without waiting, so they come after the
      // result has shown and the game has closed.
      expect(mia.bets).toHaveLength(1);
      expect(mia.cash).not.toBe(300_00);
      await expect(page.getByTestId('Lobby-casino')).toContainText(getCash());
    });

    await test.step('a withdrawal is on its way', async () => {
      await page.getByTestId('SideBarTab').click();
      await expect(page.getByTestId('CashBalanceSection')).toContainText(getCash());
      await page.getByTestId('SideMenu-withdrawal-item').click();
      await cashier.getByRole('button', { name: '€100' }).click();
      // The label of the button carries the amount, so finding it proves that the choice above was
      // taken over.
      await cashier.getByRole('button', { name: 'Withdraw €100' }).click();
      await expect(cashier.getByText('Withdrawal on its way')).toBeVisible();
      await cashier.getByRole('button', { name: 'Done' }).click();
      await page.getByTestId('SideBarTab').click();
      await expect(page.getByTestId('SideBarWithdrawals-root')).toContainText('€100.00');
    });
  });
}
