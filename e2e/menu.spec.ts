/*
 * Opens and closes the side menu by touch, by keyboard and by logging out, and checks what it
 * offers to a visitor and to a player. A closed menu must be out of sight and out of reach of the
 * Tab key. The tests wait for the menu to be wholly in view or hidden before the next key or tap,
 * which would otherwise meet it half way.
 */
import { expect, logIn, test } from './journey';

test('a visitor finds the way by the side menu, which takes no touch meant for nothing', async ({ page }) => {
  await page.goto('/');
  const menu = page.getByTestId('SideBar-root');
  await page.getByTestId('CasinoTab').click();
  await expect(menu).toBeHidden();

  await page.getByTestId('SideBarTab').click();
  // The menu is open here, so the missing deposit item is a matter of not being logged in.
  await expect(menu.getByTestId('SideMenu-deposit-item')).toHaveCount(0);
  await expect(menu.getByTestId('SideMenu-livecasino-item')).toBeInViewport({ ratio: 1 });
  // Beside the open menu lies a game.
  await page.touchscreen.tap(40, 400);
  await expect(menu).toBeHidden();
  // The tap closed the menu and did nothing else: the tab beneath is still the chosen one.
  await expect(page.getByTestId('CasinoTab')).toHaveAttribute('aria-selected', 'true');

  await page.getByTestId('SideBarTab').click();
  await menu.getByTestId('SideMenu-livecasino-item').click();
  await expect(menu).toBeHidden();
  await expect(page.getByTestId('CasinoTab')).toHaveAttribute('aria-selected', 'false');
});

test('the keyboard reaches the side menu only while it is open, and Escape closes what lies over a screen', async ({
  page,
  sandbox,
}) => {
  // Set before the page opens, so the card lies over the very first screen.
  sandbox.world.switches = { info_modal: { tenant: 'zevlora', enabled: '>=5.0.0', title: 'Opening hours' } };
  await page.goto('/');
  const card = page.getByText('Opening hours');
  await expect(card).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(card).toBeHidden();

  const menu = page.getByTestId('SideBar-root');
  // An element contains itself too, so focus on the menu's own root counts as well.
  const isMenuFocused = () => menu.evaluate((element) => element.contains(document.activeElement));
  // Presses Tab up to 15 times and stops at the first stop inside the menu. False means that none
  // of the 15 was in there, so the limit has to suffice to reach the open menu.
  const tabThrough = async () => {
    for (let step = 0; step < 15; step++) {
      await page.keyboard.press('Tab');
      if (await isMenuFocused()) return true;
    }
    return false;
  };
  expect(await tabThrough()).toBe(false);
  await page.getByTestId('SideBarTab').click();
  await expect(menu).toBeInViewport({ ratio: 1 });
  expect(await tabThrough()).toBe(true);
  // The focus is inside the menu at this moment, where the last Tab left it.
  await page.keyboard.press('Escape');
  await expect(menu).toBeHidden();
});

test('a player sees the money, the time and what is asked for, and logs out', async ({ page, sandbox }) => {
  // Three hours back, 10,800,000 milliseconds, and so well before the login that follows.
  const bet = { game: 'Book One', vendor: 'sandbox', stake: 200, win: 0, time: Date.now() - 3 * 3_600_000 };
  sandbox.world.findByEmail('eva@example.com')?.bets.push(bet);
  await page.goto('/');
  await logIn(page, 'eva@example.com');
  await page.getByTestId('SideBarTab').click();
  await expect(page.getByTestId('CashBalanceSection')).toContainText('250');
  await expect(page.getByTestId('VerificationNeeded-button')).toBeVisible();
  // What was played in the morning is over.
  await expect(page.getByTestId('SideMenu-sessionDuration')).toHaveText(/^Time played\d+ s$/);

  await page.getByTestId('SideMenu-logout-item').click();
  await expect(page.getByTestId('SignupTab')).toBeVisible();
  await expect(page.getByTestId('SideBar-root')).toBeHidden();
});
