import type { Page } from '@playwright/test';
import { expect, submitLogin, test } from './journey';

const game = (page: Page, name: string) => page.getByRole('button', { name: `${name} ` }).first();
const gamePage = (page: Page) => page.getByTestId('GamePage').frameLocator('iframe');

async function openLobby(page: Page, name = 'casino') {
  await page.goto(`/${name}`);
  await expect(page.getByTestId(`Lobby-${name}`).getByRole('heading').first()).toBeVisible();
}

async function searchFor(page: Page, term: string) {
  await page.getByTestId('SearchTab').click();
  await page.getByTestId('SearchScreen-input-main').fill(term);
}

test('a visitor browses the lobby, sees a whole section and comes back', async ({ page }) => {
  await openLobby(page);
  await page.getByRole('tab', { name: 'Classic slots' }).click();
  await expect(page.getByRole('heading', { name: 'Classic slots' })).toBeInViewport();

  await page.getByRole('button', { name: 'See all: Classic slots' }).click();
  await expect(
    page.getByTestId('GamesModalList').getByRole('button', { name: 'Seven Kettles' }),
  ).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'Classic slots' })).toBeInViewport();
});

test('a game is found by its name, and by a misspelt provider', async ({ page }) => {
  await openLobby(page);
  await searchFor(page, 'moss k');
  const hits = page.getByTestId('GamesSearch-userSearch');
  await expect(hits.getByRole('button')).toHaveCount(1);
  await expect(hits.getByRole('button', { name: 'Moss King, Quiet Giant' })).toBeVisible();

  const field = page.getByTestId('SearchScreen-input-main');
  await field.fill('coper fox');
  await expect(hits.getByRole('button', { name: 'Seven Kettles, Copper Fox' })).toBeVisible();
  await field.fill('nothing like it');
  await expect(page.getByText('Nothing matches “nothing like it”')).toBeVisible();

  await page.getByTestId('SearchScreen-clear').click();
  await expect(field).toHaveValue('');
  await page.getByTestId('SearchScreen-clear').click();
  await expect(page.getByTestId('SearchScreen')).toBeHidden();
});

test('of a long list of popular games only those in reach are drawn', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const copy = (number: number) =>
    world.games.map((game) => ({ ...game, id: `${game.id}-${number}`, slug: `${game.slug}-${number}` }));
  world.games = [world.games, copy(1), copy(2), copy(3), copy(4)].flat();
  await page.goto('/');
  await page.getByTestId('SearchTab').click();
  const tiles = page.getByTestId('GamesSearch-popularSearch').getByRole('button');
  await expect(tiles.nth(20)).toBeInViewport();
  expect(await tiles.count()).toBeLessThan(120);
});

test('a visitor tries a game for fun', async ({ page }) => {
  await openLobby(page);
  await game(page, 'Nine Paper Dragons').click();
  await expect(page.getByTestId('GamePreviewScreen-root')).toBeVisible();
  await page.getByRole('button', { name: 'Play for fun' }).click();
  await expect(gamePage(page).getByText('Nine Paper Dragons')).toBeVisible();
});

test('a login that starts at a game ends in it, and the game is there again the next time', async ({
  page,
}) => {
  await openLobby(page);
  await game(page, 'Nine Paper Dragons').click();
  await page
    .getByRole('button', { name: /Log in/ })
    .last()
    .click();
  await submitLogin(page, 'aino@example.com');
  await expect(gamePage(page).getByText('Nine Paper Dragons')).toBeVisible();

  await openLobby(page);
  await expect(page.getByTestId('Lobby-casino').getByRole('heading').first()).toHaveText('Viimeksi pelatut');
  await expect(game(page, 'Nine Paper Dragons')).toBeVisible();
});

test('a lobby that cannot be loaded says so and tries again', async ({ page, sandbox }) => {
  sandbox.world.trouble.add({ path: '/lobby/', status: 404 });
  await page.goto('/live-casino');
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  await expect(page.getByText('status code')).toHaveCount(0);

  sandbox.world.trouble.clear();
  await retry.click();
  await expect(page.getByRole('heading', { name: 'Roulette' })).toBeVisible();
});

test('one mistake in each of the operator’s files keeps nobody out', async ({ page }) => {
  const edit = (file: string, change: (content: never) => void) =>
    page.route(file, async (route) => {
      if (route.request().method() === 'HEAD') return route.continue();
      const response = await route.fetch();
      const content = await response.json();
      change(content as never);
      await route.fulfill({ response, json: content });
    });
  await edit('**/mobile-app-global-config.json*', (config: { logger_config: object }) => {
    config.logger_config = { log_exceptions: { info: 5, warn: 5, error: 5 } };
  });
  await edit('**/app-config_*', (config: { side_menu_config: object }) => {
    config.side_menu_config = { mobile: { middle: { items: 5 } } };
  });
  await edit('**/games/index.json*', (games: unknown[]) => games.unshift(null));
  await edit('**/lobby/casino_*', ({ sections }: { sections: unknown[] }) => {
    sections[0] = 5;
  });
  await openLobby(page);
  await expect(page.getByRole('heading', { name: 'New this week' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Top games' })).toHaveCount(0);
});
