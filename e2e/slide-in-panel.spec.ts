/*
 * Opens a panel with tournaments, best wins, hall of fame and raffles over a running casino game.
 * The tests start from openGame, which logs Mia in and waits for the game, and then work the panel
 * while the game stays open in its iframe. One follows her ranking through a round written
 * straight into the sandbox; the other checks where touches land when the phone lies on its side.
 */
import type { Page } from '@playwright/test';
import { playRound } from '../sandbox/back-office/funds';
import { expect, logIn, test } from './journey';

const getGame = (page: Page) => page.frameLocator('[data-testid="GamePage"] iframe');
const spin = (page: Page) => getGame(page).getByRole('button', { name: 'Spin' }).click();
/**
 * The same button opens and closes, so a test has to know which state the panel is in.
 */
const toggle = (page: Page) => page.getByTestId('SlideInPanel-toggle').click();

async function openGame(page: Page) {
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await page.getByTestId('CasinoTab').click();
  await page.getByText('Foxglove Fortune').first().click();
  // The button to spin lies inside the iframe, so seeing it means that the game itself has loaded.
  await expect(getGame(page).getByRole('button', { name: 'Spin' })).toBeVisible();
}

async function joinTournament(page: Page) {
  await page.getByTestId('SlideInPanel').getByRole('button', { name: 'Join now' }).click();
  const notice = page.getByText("You're in! Start playing to collect points.");
  // The notice must be seen before it is awaited gone: toBeHidden passes at once for something
  // that has not appeared yet.
  await expect(notice).toBeVisible();
  await expect(notice).toBeHidden();
}

for (const viewport of [
  { width: 412, height: 915 },
  { width: 320, height: 640 },
]) {
  test(`a player climbs in a tournament over a running game and plays on, ${viewport.width} wide`, async ({
    page,
    sandbox,
  }) => {
    test.slow();
    const { world } = sandbox;
    const mia = world.findByEmail('mia@example.com');
    // Stops with a clear message, and lets the code below use mia without checking for undefined.
    if (!mia) throw new Error('Mia is gone');
    await page.setViewportSize(viewport);
    await openGame(page);
    const asked: string[] = [];
    page.on('request', (request) => {
      // Keeps the part from the matched word up to the query: a URL with
      // /player/all-time-highs?x=1 is noted as player/all-time-highs.
      const path = request.url().match(/(?:gamification|player)\/(?:tournaments|hall|all-time|raffles)[^?]*/);
      if (path) asked.push(path[0]);
    });
    await page.waitForTimeout(1000);
    // The listener was added after the game had loaded. During the second that follows, the closed
    // panel may ask for nothing.
    expect(asked).toEqual([]);

    await toggle(page);
    const panel = page.getByTestId('SlideInPanel');
    await expect(panel.getByRole('heading', { name: 'The orchard race' })).toBeVisible();

    // The back button is for the page in front, not for the panel behind it.
    await panel.getByRole('button', { name: 'Read more' }).click();
    await expect(page.getByText('Ties go to whoever was there first.')).toBeVisible();
    await page.keyboard.press('Escape');
    await page.getByTestId('Header-back-button').last().click();
    // Looks for its button inside the panel, so the panel must have stayed open through Escape and
    // the back button.
    await joinTournament(page);
    // Players show as two initials, and the player herself as Me.
    const rows = panel.getByText(/^(Me|[A-Z]{2})$/);
    await expect(rows.first()).toHaveText('Me');
    await expect(panel.getByText('13', { exact: true })).toBeVisible();

    // A last round of the game beneath is counted while the player looks.
    playRound(world, mia, { game: 'Foxglove Fortune', vendor: 'Copper Fox', stake: 500, win: 1250 });
    // nth counts from zero, so Me is now the fourth entry. The check repeats until the ranking has
    // caught up, with no reload.
    await expect(rows.nth(3)).toHaveText('Me');

    const next = panel.getByRole('button', { name: 'Winter regatta' });
    await next.click();
    await expect(panel.getByRole('heading', { name: 'Winter regatta' })).toBeVisible();
    await expect(panel.getByRole('button', { name: 'Register' })).toBeVisible();
    // The tournament is now the one on show, so the button leading to it goes away.
    await expect(next).toBeHidden();

    await page.getByRole('tab', { name: 'Your all-time highs' }).click();
    // Comes from the round above: a win of 1250 cents is €12.5, and 1250 over a stake of 500 gives
    // x2.5.
    await expect(panel.getByTestId('AllTimeHighsCard-root')).toContainText('€12.5');
    await expect(panel.getByTestId('AllTimeHighsCard-root')).toContainText('x2.5');
    await page.getByRole('tab', { name: 'Hall of fame' }).click();
    await expect(panel.getByTestId('HallOfFameWidget-root')).toContainText('Wall of the week');
    await page.getByRole('tab', { name: 'Lucky draws' }).click();
    await expect(panel.getByTestId('RaffleCard-root').first()).toBeVisible();

    await toggle(page);
    await expect(panel).toBeHidden();
    await spin(page);
    // The round written into the sandbox and this spin make two. It is polled because the spin
    // takes a moment to arrive.
    await expect.poll(() => mia.bets.length).toBe(2);
    const records = await page.evaluate(() => JSON.stringify(globalThis.__records));
    expect(records).toContain('SlideInPanel');

    await getGame(page).getByRole('button', { name: 'Close the game' }).click();
    await expect(page.getByTestId('GamePage')).toBeHidden();
  });
}

test('the panel lies down with the phone, and the touch that closes it does not reach the game', async ({
  page,
}) => {
  await openGame(page);
  // Turned before the panel opens, so that it is laid out for the wide screen from the start.
  await page.setViewportSize({ width: 915, height: 412 });
  await toggle(page);
  const panel = page.getByTestId('SlideInPanel');
  await expect(panel.getByText('Points')).toBeVisible();
  await joinTournament(page);

  await page.getByRole('tab', { name: 'Your all-time highs' }).click();
  await expect(panel.getByText('Your best wins go here')).toBeVisible();
  // The button to spin lies under the panel here, so the game itself counts what reaches it.
  const game = getGame(page).locator('body');
  // The attribute is missing until the first click arrives, so its absence means that no touch got
  // through.
  await game.evaluate((body) =>
    body.addEventListener('click', () => {
      body.dataset.touches = String(Number(body.dataset.touches ?? 0) + 1);
    }),
  );
  await page.touchscreen.tap(300, 200);
  await expect(panel).toBeHidden();
  await expect(game).not.toHaveAttribute('data-touches');
  // The same spot again, now without the panel. The count of 1 proves that the first tap would
  // have hit the game had the panel let it pass.
  await page.touchscreen.tap(300, 200);
  await expect(game).toHaveAttribute('data-touches', '1');
});
