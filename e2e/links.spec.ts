import type { Locator, Page } from '@playwright/test';
import { comeToRest, expect, logIn, test } from './journey';

test('a link of the website starts the app and opens its screen, its query what lies above', async ({
  page,
  sandbox,
}) => {
  const letGo = sandbox.world.trouble.hold({ path: '/translations/' });
  await page.goto('/live-casino?login=true');
  await expect(page.getByTestId('LoadingScreen')).toBeVisible();
  letGo();
  await expect(page).toHaveTitle(/live casino/i);
  await expect(page.getByTestId('LoginScreen-email-input')).toBeVisible();
});

test('a link cannot lead out of the app by itself', async ({ page, context }) => {
  await page.goto('/casino?https://other.example');
  await expect(page).toHaveTitle(/casino/i);
  await page.waitForTimeout(1000);
  await expect(page).toHaveTitle(/casino/i);
  expect(context.pages()).toHaveLength(1);
});

test('what the operator leaves to the browser opens there, and only once', async ({ page, context }) => {
  const opened = context.waitForEvent('page');
  await page.goto('/blog');
  const browser = await opened;
  await expect(browser.getByTestId('CasinoTab')).toBeVisible();
  // Time enough to follow the link again.
  await browser.waitForTimeout(3000);
  expect(context.pages()).toHaveLength(2);
});

test('a link to a game shows a visitor what it is, and lets a player play', async ({ page }) => {
  await page.goto('/games/foxglove-fortune');
  await expect(page.getByTestId('GamePreviewScreen-root')).toBeVisible();
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await page.goto('/en/games/foxglove-fortune');
  await expect(page.getByTestId('LoadingScreen')).toBeHidden();
  const game = page.getByTestId('GamePage').frameLocator('iframe');
  await expect(game.getByRole('button', { name: 'Spin' })).toBeVisible();
});

/** What a player opens for whom the link seems to do nothing; gives what is there to press afterwards. */
const MEANWHILE: Record<string, (page: Page) => Promise<Locator>> = {
  async 'a game'(page) {
    await page.getByTestId('CasinoTab').click();
    await page.getByText('Foxglove Fortune').first().click();
    const spin = page.getByTestId('GamePage').frameLocator('iframe').getByRole('button', { name: 'Spin' });
    await expect(spin).toBeVisible();
    return spin;
  },
  async 'the cashier'(page) {
    await page.getByTestId('DepositTab').click();
    return page.getByRole('button', { name: 'Back', exact: true });
  },
};

for (const [name, open] of Object.entries(MEANWHILE)) {
  test(`a link that had to wait for a slow answer takes nobody out of ${name}`, async ({ page, sandbox }) => {
    await page.goto('/');
    await logIn(page, 'mia@example.com');
    await page.goto('about:blank');
    const letGo = sandbox.world.trouble.hold({ path: '/player/tnc/ack' });
    const question = page.waitForRequest(/player\/tnc\/ack/);
    await page.goto('/live-casino');
    await question;
    const control = await open(page);
    const answer = page.waitForResponse(/player\/tnc\/ack/);
    letGo();
    await answer;
    await comeToRest(page);
    await control.click({ trial: true, timeout: 15_000 });
    await expect(page).not.toHaveTitle(/live casino/i);
  });
}

test('whoever starts by a link hears the news when they have left its page', async ({ page, sandbox }) => {
  sandbox.world.switches = {
    current_version: '99.0.0',
    info_modal: { tenant: 'zevlora', enabled: true, title: 'Winter opening hours' },
  };
  await page.goto('/promotions');
  await expect(page).toHaveTitle(/promotions/i);
  const update = page.getByRole('button', { name: 'Next time' });
  // Longer than a start takes to come to its end.
  await page.waitForTimeout(2500);
  await expect(update).toBeHidden();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(update).toBeVisible();
  // Only a dialog that has faded in hears the key.
  await expect(page.getByRole('dialog').filter({ has: update })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(update).toBeHidden();
  await expect(page.getByText('Winter opening hours')).toBeVisible();
});
