import type { Page } from '@playwright/test';
import { expect, logIn, test } from './journey';

async function openFestival(page: Page) {
  await page.getByTestId('SideBarTab').click();
  await page.getByText('Promotions', { exact: true }).first().click();
  const offer = page.getByTestId('PromotionCard-lantern-festival');
  await offer.getByRole('button', { name: /Read more/ }).click();
  return page.getByTestId('PromotionScreen-root').getByTestId('RaffleCard-root');
}

test('a player reads about a raffle, joins it and sees the own tickets', async ({ page, sandbox }) => {
  const mia = sandbox.world.findByEmail('mia@example.com');
  mia?.bets.push({ game: 'Moss King', vendor: 'sandbox', stake: 10_000, win: 0, time: Date.now() });
  await page.goto('/');
  await logIn(page, 'mia@example.com');

  const card = await openFestival(page);
  await expect(card.getByText('1284 Players')).toBeVisible();
  await card.getByRole('button', { name: 'Boosters' }).click();
  const boosters = page.getByTestId('RaffleInfoScreen');
  await expect(boosters.getByText('on the tickets you earn').first()).toBeVisible();
  await expect(boosters.getByText('Any game')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();

  // The answer is lost, the player is in: the list tells.
  sandbox.world.trouble.add({ path: '/gamification/raffles/opt', loseAnswer: true, times: 1 });
  const sent: string[] = [];
  page.on('request', (request) => request.url().includes('/raffles/opt/') && sent.push(request.url()));
  await card.getByTestId('RaffleJoinDraw-btn').dblclick();
  await expect(card.getByTestId('RaffleProgress-tickets')).toHaveText('3');
  await expect(card.getByText('1285 Players')).toBeVisible();
  await expect(card.getByTestId('RaffleJoinDraw-btn')).toHaveCount(0);
  expect(sent).toHaveLength(1);
  expect(mia?.tags).toContain('RC-201');
});
