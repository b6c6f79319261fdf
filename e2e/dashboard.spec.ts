import type { Page } from '@playwright/test';
import { expect, logIn, pullToRefresh, test } from './journey';

const home = (page: Page) => page.getByTestId('UserDashboardScreen');

for (const viewport of [
  { width: 412, height: 915 },
  { width: 320, height: 640 },
]) {
  test(`a player comes home, goes on with the last game and follows a promotion, ${viewport.width} wide`, async ({
    page,
    sandbox,
  }) => {
    await page.setViewportSize(viewport);
    const mia = sandbox.world.findByEmail('mia@example.com');
    if (!mia) throw new Error('Mia is gone');
    mia.lastPlayed = ['foxglove-fortune', 'midnight-orchard'];

    await page.goto('/');
    await logIn(page, 'mia@example.com');
    await expect(home(page)).toContainText(`€${(mia.cash / 100).toFixed(2)}`);

    mia.cash = 1234_00;
    mia.lastPlayed.unshift('moss-king');
    await pullToRefresh(page);
    await expect(home(page)).toContainText('€1,234.00');
    const lastPlayed = page.getByTestId('Dashboard-lastPlayed');
    await expect(lastPlayed.getByRole('button')).toHaveCount(3);

    await lastPlayed.getByRole('button', { name: /Foxglove Fortune/ }).click();
    const game = page.getByTestId('GamePage').frameLocator('iframe');
    await expect(game.getByRole('button', { name: 'Spin' })).toBeVisible();
    await game.getByRole('button', { name: 'Close the game' }).click();

    await page.getByTestId('HomeTab').click();
    const promotion = home(page)
      .getByTestId(/^PromotionCard-/)
      .first();
    await promotion.scrollIntoViewIfNeeded();
    await promotion.getByRole('button', { name: /Read more/ }).click();
    await expect(page.getByTestId('PromotionScreen-root')).toBeVisible();
  });
}

test('a dashboard that cannot be loaded says so, and one wrong block costs only itself', async ({
  page,
  sandbox,
}) => {
  await page.route('**/dashboard?*', async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    answer.data?.resources?.unshift(
      null,
      { id: 90, type: 'NEWS_OF_TOMORROW' },
      { id: 91, type: 'GAMES', children: 5 },
    );
    await route.fulfill({ response, json: answer });
  });
  sandbox.world.trouble.add({ path: '/dashboard', status: 404 });
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  const retry = page.getByRole('button', { name: 'Reload' });
  await expect(retry).toBeVisible();

  sandbox.world.trouble.clear();
  await retry.click();
  await expect(home(page).getByRole('link', { name: 'Live casino' })).toBeVisible();
  await home(page).getByRole('link', { name: 'Live casino' }).click();
  await expect(page.getByTestId('Lobby-live-casino')).toBeVisible();
});

test('a player takes a reward and plays it, a lost answer is looked up and a refusal is told', async ({
  page,
  sandbox,
}) => {
  const claims: string[] = [];
  await page.route('**/reward/claim?*', async (route) => {
    claims.push(route.request().postDataJSON().bonusId);
    // The claim arrives, its answer does not.
    if (claims.length === 1) await route.fetch();
    return claims.length === 1 ? route.abort() : route.continue();
  });
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  const rewards = page.getByTestId('Dashboard-bonus');
  const card = (name: string) => rewards.getByTestId('BonusCard-root').filter({ hasText: name });
  const claim = async (name: string) => {
    await expect(async () => {
      await rewards.getByTestId(/Card/).last().scrollIntoViewIfNeeded();
      await expect(card(name)).toBeVisible({ timeout: 500 });
    }).toPass();
    await card(name).getByTestId('ClaimNowButton').dblclick();
  };
  await expect(rewards.getByTestId('CashbackCard').first()).toBeVisible();
  await rewards.scrollIntoViewIfNeeded();

  await claim('€5 to play with');
  await expect(page.getByText('claimed', { exact: false }).first()).toBeVisible();
  await expect(card('€5 to play with')).toHaveCount(0);

  await claim('€10 for the quick');
  await expect(card('€10 for the quick').getByTestId('ClaimNowButton')).toBeDisabled();

  await claim('20 spins in Foxglove Fortune');
  await expect(
    page.getByTestId('GamePage').frameLocator('iframe').getByText('Foxglove Fortune'),
  ).toBeVisible();
  expect(claims).toHaveLength(3);
  expect(sandbox.world.findByEmail('mia@example.com')?.bonuses).toHaveLength(2);
});

test('from the empty list of bonuses a player is led to the rewards and activates a cashback', async ({
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await expect(page.getByTestId('CashbackCard').first()).toBeVisible();
  await page.goto('/account/bonuses');
  await page.getByRole('button', { name: 'See available bonuses' }).click();
  const activate = page.getByRole('button', { name: 'Activate cashback' });
  await expect(activate).toBeInViewport();

  await activate.click();
  await expect(activate).toHaveCount(0);
  const strip = page.getByTestId('Dashboard-cashback');
  await expect(strip).toContainText('€12.00');
  await strip.scrollIntoViewIfNeeded();
  await expect(page.getByText('Available in')).toBeInViewport();
  await page.getByTestId('CashbackCard').nth(1).scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: 'Claim cashback' }).click();
  await expect(page.getByText('Your cashback is in your balance')).toBeVisible();
  await expect(page.getByTestId('UserDashboardScreen')).toContainText('€258.00');
});
