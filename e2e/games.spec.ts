/*
 * Follows a player into games and out again: a round with real money, the docked menu, a game that
 * ends twice, a refused launch and a game that closes to a country. The three helpers at the top
 * open the lobby, open a game by its name and reach into its frame. The tests change the sandbox's
 * world directly and then read the result from the screen, or the other way round, so the moment
 * of such a change within a test matters.
 */
import type { Page } from '@playwright/test';
import { expect, expectHeld, logIn, test } from './journey';

const openLobby = (page: Page) => page.getByTestId('CasinoTab').click();
const openGame = (page: Page, name: string) => page.getByText(name).first().click();
/**
 * The locator looks the frame up at each use, so one taken for the first game also finds the frame
 * of the next.
 */
const getGame = (page: Page) => page.frameLocator('[data-testid="GamePage"] iframe');

test('a player plays a round with their own money and comes back to the lobby', async ({ page, sandbox }) => {
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await openLobby(page);
  await openGame(page, 'Foxglove Fortune');
  const game = getGame(page);
  await game.getByRole('button', { name: 'Spin' }).click();
  await expect(game.getByRole('status')).toHaveText(/You win|Try again/);
  await expect(page.getByTestId('CasinoTab')).toBeHidden();
  const mia = sandbox.world.findByEmail('mia@example.com');
  // One press on Spin has to arrive as exactly one bet in the sandbox.
  expect(mia?.bets).toHaveLength(1);

  await game.getByRole('button', { name: 'Close the game' }).click();
  await expect(page.getByTestId('CasinoTab')).toBeVisible();
  await expect(page.getByTestId('GamePage')).toBeHidden();
  // Cash is kept in hundredths: 12345 is looked for as "123.45". The amount may stand in several
  // places, some of them hidden, so one visible match is enough.
  await expect(
    page
      .getByText(((mia?.cash ?? 0) / 100).toFixed(2))
      .filter({ visible: true })
      .first(),
  ).toBeVisible();

  await openGame(page, 'Glacier Run');
  await game.getByRole('button', { name: 'Close the game' }).click();
  await expect(page.getByTestId('GamePage')).toBeHidden();
  await expect(page.getByTestId('CasinoTab')).toBeVisible();
});

test('the button that stands for the docked menu can be pushed aside; only a tap brings the menu back', async ({
  page,
  sandbox,
}) => {
  // A game with a jackpot has another menu.
  sandbox.world.jackpots.excluded.add(sandbox.world.findByEmail('mia@example.com')?.id ?? '');
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await openLobby(page);
  await openGame(page, 'Foxglove Fortune');
  const dock = page.getByTestId('GameMenu-dock');
  // A click would reach for it below the screen, where it waits for its turn to come.
  await expect(dock).toBeInViewport({ ratio: 1 });
  await dock.click();
  const button = page.getByRole('button', { name: 'Show', exact: true });
  await expect(button).toBeVisible();
  // A missing box gives zeros instead of an error. The position is kept as the start of the drag,
  // and the later check measures from it.
  const { x = 0, y = 0 } = (await button.boundingBox()) ?? {};
  // A little inside the corner, so that the press lands on the button itself.
  await page.mouse.move(x + 20, y + 20);
  await page.mouse.down();
  // To where the other edge is the nearer one.
  await page.mouse.move(20, y + 20, { steps: 4 });
  await page.mouse.up();
  // Polled, since the button may still be gliding to the edge after its release. It has to end
  // more than 50 pixels to the left of its start.
  await expect.poll(async () => (await button.boundingBox())?.x).toBeLessThan(x - 50);
  // Letting go after a drag must not count as a tap, which would bring the menu back.
  await expect(page.getByTestId('GameMenu')).toBeHidden();

  await button.click();
  await expect(page.getByTestId('GameMenu')).toBeVisible();
  await expect(button).toBeHidden();
});

test('a game that reports its end twice leads back to where it was opened, no further', async ({ page }) => {
  await page.goto('/');
  await openLobby(page);
  await page.getByTestId('SideBarTab').click();
  // This adds a step between the casino lobby and the game. If the second report went back once
  // more, the player would leave the crash games, and the last expectation would fail.
  await page.getByTestId('SideMenu-crashgames-item').click();
  await openGame(page, 'Comet Crash');
  // Nobody is logged in here, so the game is started without real money.
  await page.getByRole('button', { name: 'Play for fun' }).click();
  await expect(getGame(page).getByRole('button', { name: 'Spin' })).toBeVisible();
  await getGame(page)
    .locator('body')
    .evaluate(() => {
      // Not at once: the frame goes with the first.
      setTimeout(() => ['gameQuit', 'closeGame'].map((type) => window.postMessage({ type }, '*')));
    });
  await expect(page.getByTestId('GamePage')).toBeHidden();
  await expect(page.getByTestId('Lobby-crash-games')).toBeVisible();
});

test('a refused launch shows that it is awaited, says why and leads back to the lobby', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await openLobby(page);
  // The launch is held first, which gives time to see the loader. Once let go, it is answered with
  // 403.
  const letGo = sandbox.world.trouble.hold({ path: '/games/pragmatic/foxglove-fortune', status: 403 });
  await openGame(page, 'Foxglove Fortune');
  await expectHeld(sandbox.world);
  await expect(page.getByTestId('Loader-root').filter({ visible: true })).toBeVisible();
  letGo();
  const error = page.getByTestId('GameError');
  await expect(error.getByRole('heading')).toBeVisible();
  await error.getByRole('button').click();
  await expect(page.getByText('Foxglove Fortune').first()).toBeVisible();
});

test('a game that closes to the player’s country while they are away is not offered again', async ({
  page,
  sandbox,
}) => {
  const played = ['foxglove-fortune', 'glacier-run'];
  Object.assign(sandbox.world.findByEmail('mia@example.com') ?? {}, { lastPlayed: played });
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await openLobby(page);
  await expect(page.getByText('Foxglove Fortune').first()).toBeVisible();

  const closed = sandbox.world.games.find(({ slug }) => slug === 'foxglove-fortune');
  // The condition is met by players registered in Ireland. It is put on the live game object
  // between two loads, as if the rule had changed while the player was away.
  const conditions = { all: [{ fact: 'countryOfRegistration', operator: 'equal', value: 'IE' }] };
  Object.assign(closed ?? {}, { restrictions: [{ licenses: ['curacao'], conditions }] });
  await page.reload();
  await openLobby(page);
  // Another game has to show up first. In a lobby that is still empty, the count of zero below
  // would pass at once.
  await expect(page.getByRole('button', { name: /^Nine Paper Dragons/ }).first()).toBeVisible();
  await expect(page.getByRole('button', { name: /^Foxglove Fortune/ })).toHaveCount(0);
});
