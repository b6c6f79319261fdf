/*
 * Logs a player in by way of a payment at the bank and checks what the app shows right afterwards.
 * The hook moves the visitor to Finland before a page is loaded. Login and deposit happen in one
 * go inside `payByBank`, so limits, tags and holds have to be set in the world before it is
 * called.
 */
import type { Page } from '@playwright/test';
import { answerBank, visitFinland } from './bank-pages';
import { expect, LONG_WAIT, test } from './journey';

async function payByBank(page: Page) {
  await page.goto('/');
  await page.getByTestId('LoginTab').click();
  await page.getByTestId('BritePreAuthScreen-root').getByRole('button', { name: 'Talleta ja pelaa' }).click();
  await answerBank(page, 'pay', 'Aino Salo');
  // Being attached is enough here, because the screen that follows the login may lie over the
  // dashboard.
  await expect(page.getByTestId('UserDashboardScreen')).toBeAttached(LONG_WAIT);
}

test.beforeEach(({ sandbox }) => visitFinland(sandbox.world));

test('a deposit beyond the own limit is refused, and the player is in all the same', async ({
  page,
  sandbox,
}) => {
  sandbox.world.findByEmail('aino@example.com')?.limits.push({ type: 'DEPOSIT', days: 1, value: 100 });
  await payByBank(page);
  const screen = page.getByTestId('BritePostLoginScreen-root');
  await expect(screen.getByRole('alert')).toBeVisible();
  // The balance is still the €250.00 from before, so the refused deposit has added nothing.
  await expect(screen).toContainText('€250.00');
  await page.getByTestId('BritePostLoginScreen-lobby-btn').click();
  await expect(page.getByTestId('Lobby-casino')).toBeVisible();
  await expect(screen).toBeHidden();
});

test('a game that is opened at once does not cost the news of a refused deposit', async ({
  page,
  sandbox,
}) => {
  sandbox.world.findByEmail('aino@example.com')?.limits.push({ type: 'DEPOSIT', days: 1, value: 100 });
  // With this request held, the player gets into a game first, and the news of the refusal comes
  // up over it once `letGo` is called.
  const letGo = sandbox.world.trouble.hold({ path: '/player/tnc/ack' });
  await payByBank(page);
  await page.getByTestId('CasinoTab').click();
  await page.getByText('Foxglove Fortune').first().click();
  const spin = page.getByTestId('GamePage').frameLocator('iframe').getByRole('button', { name: 'Pyöritä' });
  await expect(spin).toBeVisible();
  letGo();
  await expect(page.getByTestId('BritePostLoginScreen-root').getByRole('alert').first()).toBeVisible();
  await page.getByRole('button', { name: 'Takaisin' }).last().click();
  // A trial click checks that the button can be reached and pressed but does not press it. It
  // fails if something still covers the game, and no spin is made.
  await spin.click({ trial: true });
});

test('a player whose cashier is closed is offered no deposit', async ({ page, sandbox }) => {
  sandbox.world.findByEmail('aino@example.com')?.tags.push('CASHIER_CLOSED');
  await payByBank(page);
  // By then the offer would lie above the tabs.
  await page.waitForTimeout(4000);
  await page.getByTestId('CasinoTab').click();
  await expect(page.getByTestId('Lobby-casino')).toBeInViewport();
});
