/*
 * Shows offers to visitors and players, in the carousel, in the list and on their own screens, and
 * follows their buttons to where they lead. The language comes with the player who logs in or with
 * the visitor's country, which is why the list is opened by a title that a test can change. The
 * last test spoils the operator's answers on their way to the page and expects the sound parts to
 * appear still.
 */
import type { Page } from '@playwright/test';
import { expect, logIn, test } from './journey';

/**
 * The title is sought inside the side menu and matched whole, so the same word elsewhere on the
 * screen is not pressed. It waits for the list, so checks for something missing do not run too
 * early.
 */
const openPromotions = async (page: Page, title = 'Promotions') => {
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideBar-root').getByText(title, { exact: true }).click();
  await expect(page.getByTestId('PromotionsScreen-root')).toBeVisible();
};

test('a visitor meets the offers, reads about one and goes on to join', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Your first deposit counts double' })).toBeInViewport();

  // The next offer comes by itself.
  const raffle = page.getByRole('button', { name: 'See the raffle' });
  // Waits until the whole button is in view, so the click does not chase an offer that is still
  // sliding in.
  await expect(raffle).toBeInViewport({ ratio: 1 });
  await raffle.click();
  const offer = page.getByTestId('PromotionScreen-root');
  await expect(offer.getByText('On Sunday evening we draw a thousand lanterns')).toBeVisible();
  await offer.getByRole('button', { name: 'Terms and conditions' }).click();
  await expect(offer.getByText('One for each player, household and address')).toBeVisible();

  await page.getByRole('button', { name: 'Join now' }).last().click();
  await expect(offer).toBeHidden();
  // Both the offer and the home screen are out of sight, so the button did lead on and not merely
  // back.
  await expect(page.getByTestId('PromoBanners-carousel')).toBeHidden();
});

test('a player follows the button of an offer', async ({ page }) => {
  await page.goto('/');
  await logIn(page, 'aino@example.com');

  await openPromotions(page, 'Kampanjat');
  // Whoever is logged in is not asked to join, though the same list offers it to visitors.
  await expect(page.getByRole('button', { name: 'Liity nyt' })).toHaveCount(0);
  await page.getByTestId('PromotionCard-lantern-festival').getByRole('button', { name: 'Pelaa nyt' }).click();
  await expect(page.getByTestId('PromotionsScreen-root')).toBeHidden();
  await expect(page.getByTestId('CasinoTab')).toHaveAttribute('aria-selected', 'true');
});

test('a market reads its own offers', async ({ page, sandbox }) => {
  // Set before the first visit, so the page opens in Finnish without anybody logging in.
  sandbox.world.visitor = { ...sandbox.world.visitor, country: 'FI' };
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Liity nyt' })).toBeInViewport();
  await openPromotions(page, 'Kampanjat');
  await expect(page.getByText('Lyhtyjuhla: €20,000 satamassa')).toBeVisible();
});

test('a mistake in the operator’s content costs only itself', async ({ page }) => {
  // Four ways to be wrong: a type that is no name, nothing at all, a text whose content is an
  // object, and a bare string. The last can still be read, so it is expected on the screen.
  const broken = [{ type: 7 }, null, { type: 'Text', props: { content: { not: 'a text' } } }, 'loose words'];
  // The true answer is fetched and altered, so the sound content stays real. Both routes have to
  // stand before the page is opened, or the first answers would pass unchanged.
  await page.route('**/promotions/welcome_*.json*', async (route) => {
    const answer = await route.fetch();
    const [{ ROOT }] = await answer.json();
    // Put in front, so whatever is drawn in order meets the broken parts before the good ones.
    ROOT.props.children.unshift(...broken);
    await route.fulfill({ json: [{ ROOT }] });
  });
  await page.route('**/banners?*', async (route) => {
    const answer = await route.fetch();
    const body = await answer.json();
    const [banner] = body.data.payload;
    // Here too the bad items come first: nothing, a button with no more than a number and a type,
    // and a type the app is not expected to know. An empty entry without any items follows at the
    // end.
    banner.bannerItems[0].items.unshift(null, { id: 90, type: 'BUTTON_COMPONENT' }, { id: 91, type: 'NEW' });
    banner.bannerItems.push({});
    await route.fulfill({ json: body });
  });

  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Join now' })).toBeInViewport();
  await openPromotions(page);
  await page
    .getByTestId('PromotionCard-welcome')
    .getByRole('button', { name: /Read more/ })
    .click();
  await expect(page.getByText('loose words')).toBeVisible();
  await expect(page.getByText('Find your 50 spins waiting')).toBeVisible();
});
