/*
 * Checks the home page of a logged-in player: the balance, the last games, promotions, rewards and
 * cashback, and how it copes with answers that are broken or lost. Tests prepare the player in the
 * sandbox world, or let `changeData` rewrite an answer on its way to the page, which has to be set
 * up before the page asks for it. `findBonus` brings a reward into sight before it is used.
 * Results are read from the page and, where money or bonuses move, from the world as well.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, logIn, pullToRefresh, test } from './journey';

const home = (page: Page) => page.getByTestId('UserDashboardScreen');

/** The row of rewards draws only those near the ones in sight. */
async function findBonus(page: Page, name: string): Promise<Locator> {
  const rewards = page.getByTestId('Dashboard-bonus');
  const card = rewards.getByTestId('BonusCard-root').filter({ hasText: name });
  // Each round scrolls to the last card drawn so far, which makes the row draw more, and then
  // looks for the wanted one. The short timeout of 500 ms ends a round without a find quickly, so
  // that the next one can scroll further.
  await expect(async () => {
    await rewards.getByTestId(/Card/).last().scrollIntoViewIfNeeded();
    await expect(card).toBeVisible({ timeout: 500 });
  }).toPass();
  await card.scrollIntoViewIfNeeded();
  return card;
}

/**
 * A block has at least a type and may carry other fields. An entry can also be null, so code that
 * searches the list has to allow for that.
 */
interface Dashboard {
  resources: ({ type: string; [field: string]: unknown } | null)[];
}

/** What the platform layer answers, in another order or with other texts. */
const changeData = <Data>(page: Page, url: string, change: (data: Data) => void) =>
  page.route(url, async (route) => {
    // The request goes to the sandbox first, so `change` works on a real answer. It has to alter
    // the data in place, because what it returns is ignored.
    const response = await route.fetch();
    const answer = await response.json();
    // Answers without `data`, such as an error, are passed on with their content as it was.
    if (answer.data) change(answer.data);
    // Status and headers are taken from the real response, and only the body is replaced.
    await route.fulfill({ response, json: answer });
  });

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

    // The balance changes behind the page: 1234_00 cents have to read €1,234.00 after the pull.
    // The game added below makes three where there were two.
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
    // Neither a refresh nor another tab takes the page from under the player.
    await pullToRefresh(page);
    await page.getByTestId('CasinoTab').click();
    await page.getByTestId('HomeTab').click();
    await expect(promotion).toBeInViewport();
    await promotion.getByRole('button', { name: /Read more/ }).click();
    await expect(page.getByTestId('PromotionScreen-root')).toBeVisible();
  });
}

test('a dashboard that cannot be loaded says so, and one wrong block costs only itself', async ({
  page,
  sandbox,
}) => {
  // The three blocks put in front are a null, one of an unknown type and one whose `children` is a
  // number. The page has to pass over them and still draw the real blocks behind.
  await changeData(page, '**/dashboard?*', ({ resources }: Dashboard) => {
    resources.unshift(null, { id: 90, type: 'NEWS_OF_TOMORROW' }, { id: 91, type: 'GAMES', children: 5 });
  });
  sandbox.world.trouble.add({ path: '/dashboard', status: 404 });
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  const retry = page.getByRole('button', { name: 'Reload' });
  await expect(retry).toBeVisible();

  // This takes away the 404 but not the route above, so the reload gets a dashboard with the three
  // wrong blocks in it.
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
    // The first claim has already been carried out by `route.fetch` when its answer is dropped.
    // Later claims are passed on and answered as usual.
    return claims.length === 1 ? route.abort() : route.continue();
  });
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  const rewards = page.getByTestId('Dashboard-bonus');
  const claim = async (name: string) => {
    const card = await findBonus(page, name);
    // The double click presses the button twice in quick succession. Three rewards are claimed
    // this way and three requests counted at the end, so the second press must not send another.
    await card.getByTestId('ClaimNowButton').dblclick();
    return card;
  };
  await expect(rewards.getByTestId('CashbackCard').first()).toBeVisible();
  await rewards.scrollIntoViewIfNeeded();

  const taken = await claim('€5 to play with');
  await expect(page.getByText('claimed', { exact: false }).first()).toBeVisible();
  // The card has to go although the claim got no answer, so the page must have found out by other
  // means that it succeeded.
  await expect(taken).toHaveCount(0);

  const refused = await claim('€10 for the quick');
  await expect(refused.getByTestId('ClaimNowButton')).toBeDisabled();

  await claim('20 spins in Foxglove Fortune');
  await expect(
    page.getByTestId('GamePage').frameLocator('iframe').getByText('Foxglove Fortune'),
  ).toBeVisible();
  expect(claims).toHaveLength(3);
  // Two bonuses for three claims: the refused one leaves nothing behind.
  expect(sandbox.world.findByEmail('mia@example.com')?.bonuses).toHaveLength(2);
});

test('an offer is taken with a deposit: its bonus comes on top, and it is gone from the home', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  const offer = await findBonus(page, '100% up to €100');
  await offer.getByTestId('ClaimNowButton').click();
  const cashier = page.frameLocator('[data-testid=OstrixCashier-page] iframe');
  await cashier.getByRole('button', { name: 'Deposit €50' }).click();
  const bank = page.frameLocator('[data-testid=CashierExternalProvider-page] iframe');
  await bank.getByRole('button', { name: 'Pay', exact: true }).click();
  await cashier.getByRole('button', { name: 'Done' }).click();
  await expect(home(page)).toContainText(/Bonus money:\s*€50/);
  await expect(offer).toBeHidden();
  // In cents: 250 and the deposited 50 make 30_000, and the offer of 100% adds another 50 as
  // bonus, which is 5_000.
  expect(sandbox.world.findByEmail('mia@example.com')).toMatchObject({ cash: 30_000, bonus: 5_000 });
});

test('from the empty list of bonuses a player is led down to the rewards, takes a cashback and reads on', async ({
  page,
}) => {
  // The screen is small and the rewards are moved to the end of the page, so they come into sight
  // only if the button in the list of bonuses really scrolls to them.
  await page.setViewportSize({ width: 320, height: 640 });
  await changeData(page, '**/dashboard?*', ({ resources }: Dashboard) => {
    const rewards = resources.findIndex((block) => block?.type === 'REWARD');
    // `splice` takes the block out and `push` puts it back at the end. Without a REWARD block the
    // index is -1, which moves the last block onto its own place and changes nothing.
    resources.push(...resources.splice(rewards, 1));
  });
  await changeData(page, '**/reward?*', ([first]: { description: string }[]) => {
    // Thirty repetitions make the description far longer than the small screen, to see whether it
    // pushes the rest of the card out of sight.
    if (first) first.description = `<p>${'Your first deposit counts double. '.repeat(30)}</p>`;
  });
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await expect(page.getByTestId('CashbackCard').first()).toBeVisible();
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-myaccount-item').click();
  await page.getByTestId('AccountMenu-BonusesModal-item').click();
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
  // €258.00 is the 250 from before and 8 more from the cashback that was claimed; the €12.00 in
  // the strip is not part of it.
  await expect(page.getByTestId('UserDashboardScreen')).toContainText('€258.00');

  const bonus = await findBonus(page, '100% up to €100');
  for (const text of ['100% up to €100', 'Terms and conditions']) {
    // At least nine tenths of each text must be in view without scrolling in between, so the title
    // and the terms have to fit on the screen together.
    await expect(bonus.getByText(text)).toBeInViewport({ ratio: 0.9 });
  }
});
