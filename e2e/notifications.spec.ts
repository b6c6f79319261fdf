/*
 * Checks the bar of notices on the dashboard: identity, limits and withdrawals. The state is laid
 * in the sandbox player, either before the login or while the page is open, and the bar is
 * expected to follow by itself or after a pull. Amounts there are in cents, on the page in euros.
 * Where a notice must be absent, the page first has to settle or show something else, because a
 * check for nothing passes at once.
 */
import type { Page } from '@playwright/test';
import { withdraw } from '../sandbox/back-office/funds';
import type { World } from '../sandbox/world/world';
import { comeToRest, expect, logIn, pullToRefresh, test } from './journey';

const bar = (page: Page) => page.getByTestId('UserDashboardNotifications');

function getPlayer({ findByEmail, players }: World, email: string) {
  const player = findByEmail.call({ players }, email);
  if (!player) throw new Error(`${email} is gone`);
  return player;
}

for (const viewport of [
  { width: 412, height: 915 },
  { width: 320, height: 640 },
]) {
  test(`after the login the bar opens, and a player removes all limits at once, ${viewport.width} wide`, async ({
    page,
    sandbox,
  }) => {
    await page.setViewportSize(viewport);
    const eva = getPlayer(sandbox.world, 'eva@example.com');
    eva.limits.push({ type: 'GAMEPLAY_TIME_LIMIT', days: 1, value: 90 });
    // An hour of play against the limit of 90 leaves the 30 minutes that the notice has to show.
    eva.play.push({ from: Date.now() - 60 * 60_000, until: Date.now() });
    // Listening starts before the page opens, so no removal can slip by uncounted.
    const removals: string[] = [];
    page.on('request', (request) => {
      if (/delete(RGDepositLimit|LimitsForUser)/.test(request.url())) removals.push(request.url());
    });
    await page.goto('/');
    await logIn(page, 'eva@example.com');
    await expect(bar(page).getByText('Verify your identity')).toBeVisible();
    await expect(page.getByTestId('LimitNotice-gameplay-daily')).toContainText('30m');

    // Two quick clicks must count as one: three limits make three requests, not six.
    await page.getByRole('button', { name: 'Remove all limits' }).dblclick();
    await expect(page.getByText('The change takes effect after the waiting time')).toBeVisible();
    await expect(page.getByTestId('LimitNotice-loss-weekly')).toContainText('6d 23h');
    await expect(bar(page).getByRole('button', { name: /^Remove/ })).toHaveCount(0);
    expect(removals).toHaveLength(3);
    // The limits are still there, each with a zero waiting to take effect. One that was left out
    // would give undefined here and fail.
    expect(eva.limits.map(({ pending }) => pending?.value)).toEqual([0, 0, 0]);

    // The point is measured from the top left corner of the button, so the click lands at a height
    // of 815 or 540 and not in the middle, where Playwright would otherwise click.
    await page
      .getByRole('button', { name: 'Close' })
      .click({ position: { x: 100, y: viewport.height - 100 } });
    await expect(page.getByTestId('LimitNotice-loss-weekly')).toHaveCount(0);
    const title = bar(page).getByText('Notifications');
    await page.mouse.wheel(0, 300);
    await expect(title).not.toBeInViewport();
    // Going back 100 of the 300 has to be enough: the title returns before the list is at its top.
    await page.mouse.wheel(0, -100);
    await expect(title).toBeInViewport();
  });
}

test('a withdrawal made elsewhere appears by itself, and the player takes it back', async ({
  page,
  sandbox,
}) => {
  const mia = getPlayer(sandbox.world, 'mia@example.com');
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await expect(page.getByRole('link', { name: 'Live casino' })).toBeVisible();
  await comeToRest(page);
  // An empty bar is not drawn at all. Without the two waits above this could pass before the
  // dashboard had loaded.
  await expect(bar(page)).toHaveCount(0);

  // Made straight in the sandbox, as if on another device; the page is neither reloaded nor
  // pulled.
  withdraw(sandbox.world, mia, 20_00);
  withdraw(sandbox.world, mia, 35_00);
  await expect(bar(page).getByText('€20.00')).toBeVisible();
  await bar(page).getByText('See all').click();
  await expect(bar(page).getByText('€35.00')).toBeVisible();

  // Looked up afresh at each use: two buttons at first, one later.
  const cancel = bar(page).getByRole('button', { name: 'Cancel' });
  // Spoils a single request, so the first cancelling fails and the next goes through.
  sandbox.world.trouble.add({ path: '/cashier/withdrawal/cancel', status: 400, times: 1 });
  await cancel.first().click();
  await expect(page.getByText("We couldn't cancel your withdrawal")).toBeVisible();
  await cancel.first().dblclick();
  await expect(bar(page).getByText('€20.00')).toHaveCount(0);
  // A plain click demands exactly one button. Had the second half of the double click hit the
  // other withdrawal, none would be left here.
  await cancel.click();
  await expect(bar(page)).toHaveCount(0);
  await expect(page.getByTestId('UserDashboardScreen')).toContainText('€250.00');
});

test('what a phone has missed it hears when the player refreshes the dashboard', async ({
  page,
  sandbox,
}) => {
  const eva = getPlayer(sandbox.world, 'eva@example.com');
  await page.goto('/');
  await logIn(page, 'eva@example.com');
  await expect(page.getByTestId('LimitNotice-deposit-daily')).toContainText('€100');
  // Changes the sandbox without telling the page, so the notice can go only once the player
  // refreshes.
  eva.limits = eva.limits.filter(({ type }) => type !== 'DEPOSIT');
  await pullToRefresh(page);
  await expect(page.getByTestId('LimitNotice-deposit-daily')).toHaveCount(0);

  await page.getByRole('button', { name: 'Verify now' }).click();
  await expect(page.getByTestId('VerificationItem-identity')).toBeVisible();
  await page.getByTestId('Header-back-button').last().click();
  await expect(bar(page).getByRole('button')).toHaveCount(1);
});
