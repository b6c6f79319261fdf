import type { Page } from '@playwright/test';
import { expect, LONG_WAIT, logIn, test } from './journey';

const getGame = (page: Page) => page.frameLocator('[data-testid="GamePage"] iframe');

async function openGame(page: Page, name: string) {
  await page.getByText(name).first().click();
  await expect(getGame(page).getByRole('button', { name: 'Spin' })).toBeVisible();
}

const readAmount = async (page: Page) =>
  Number((await page.getByTestId('JackpotDrawer').getByText(/€ /).last().innerText()).replace(/[^\d.]/g, ''));

test('a player joins the jackpot over a game, sees it grow, wins, and goes on to another game', async ({
  page,
  sandbox,
}) => {
  const { jackpots } = sandbox.world;
  await page.goto('/');
  expect(jackpots.received).toEqual([]);
  await logIn(page, 'mia@example.com');
  await page.getByTestId('CasinoTab').click();
  await openGame(page, 'Foxglove Fortune');

  const button = page.getByTestId('JackpotButton');
  await expect(button).toContainText('Join the jackpot');
  await button.click();
  const drawer = page.getByTestId('JackpotDrawer');
  await drawer.getByText('Terms and conditions').click();
  await expect(page.getByText('How is it paid?')).toBeVisible();
  await page.getByTestId('ThrillTechTerms').getByRole('button', { name: 'Join the jackpot' }).click();

  await drawer.getByRole('radio', { name: /0\.50/ }).click();
  await drawer.getByRole('button', { name: 'Join the jackpot' }).click();
  await expect(page.getByText("You've joined the jackpot!")).toBeVisible();
  await expect(button).toContainText("You're in");

  await button.click();
  const before = await readAmount(page);
  jackpots.grow(100);
  await expect.poll(() => readAmount(page)).toBeGreaterThan(before + 39);
  await page
    .getByRole('button', { name: 'Close' })
    .last()
    .click({ position: { x: 5, y: 300 } });
  await expect(drawer).toBeHidden();

  jackpots.win('mini', sandbox.world.findByEmail('mia@example.com')?.id ?? '');
  const win = page.getByTestId('JackpotWin');
  await expect(win).toContainText('Congratulations!');
  await win.getByRole('button').click();
  await expect(win).toBeHidden();
  await getGame(page).getByRole('button', { name: 'Spin' }).click();

  await page.getByTestId('GameMenu-more').click();
  await page.getByTestId('SideMenu-casino-item').click();
  await openGame(page, 'Glacier Run');
  await expect(button).toContainText("You're in");
  await expect(win).toBeHidden();
});

test('the jackpot goes and comes back with its amounts of now, and ends with the game and the player', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  world.jackpots.pollingTime = 1000;
  world.jackpots.optIn(world.findByEmail('mia@example.com')?.id ?? '', true, 0.5);
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await page.getByTestId('CasinoTab').click();
  await openGame(page, 'Foxglove Fortune');
  await page.getByTestId('JackpotButton').click();
  const drawer = page.getByTestId('JackpotDrawer');
  const stake = drawer.getByRole('button', { name: 'Change stake' });
  await expect(stake).toBeEnabled();
  const upright = page.viewportSize();
  await page.setViewportSize({ width: 732, height: 412 });
  await expect(stake).toBeInViewport({ ratio: 1 });
  if (upright) await page.setViewportSize(upright);

  world.jackpots.isDown = true;
  world.events.emit('jackpotsDown');
  await expect(drawer).toContainText('The jackpot is taking a short break.');
  await expect(stake).toBeDisabled();
  world.jackpots.grow(10_000);
  world.jackpots.isDown = false;
  await expect(stake).toBeEnabled();
  expect(await readAmount(page)).toBeGreaterThan(4000);

  await page.touchscreen.tap(10, 300);
  await getGame(page).getByRole('button', { name: 'Close the game' }).click();
  await expect(page.getByTestId('CasinoTab')).toBeVisible();
  // The app stays connected a little longer, and asks every second until then.
  const listen = async () => {
    world.jackpots.received.length = 0;
    await page.waitForTimeout(3000);
    return world.jackpots.received;
  };
  await expect.poll(listen, LONG_WAIT).toEqual([]);
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-logout-item').click();
  await logIn(page, 'noah@example.com');
  await page.getByTestId('CasinoTab').click();
  await openGame(page, 'Foxglove Fortune');
  await expect(page.getByTestId('JackpotButton')).toContainText('Join the jackpot');
});
