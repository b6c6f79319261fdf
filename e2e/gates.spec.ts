/*
 * Checks what stands between a player and a game: a hidden connection, the location, a block by
 * the operator, the self-exclusion register and a closed country. The tests move the player about
 * by replacing the sandbox's visitor or by tagging the player, then look for the matching notice
 * and for the absence of the game. Some changes come while a game or a notice is already open, and
 * there the app has to notice them without a press. Where an answer is held back, the game has to
 * stay shut until it arrives.
 */
import type { Page } from '@playwright/test';
import { expect, logIn, passRegulatorySteps, submitLogin, test } from './journey';

const openGame = async (page: Page) => {
  await page.getByTestId('CasinoTab').click();
  await page.getByText('Foxglove Fortune').first().click();
};
const getGame = (page: Page) => page.frameLocator('[data-testid="GamePage"] iframe');
const goBack = (page: Page, notice: string) =>
  page.getByTestId(notice).getByRole('button', { name: 'Go back' }).click();

/** The choice between Canada's languages would open above everything else. */
const startInCanada = async (page: Page) => {
  // An init script runs before the page's own scripts at each load, so the setting is in place
  // when the app first reads it. The value is a JSON text encoded once more as a JSON string.
  await page.addInitScript(() =>
    localStorage.setItem('global-app-storage/appSettings', JSON.stringify('{"showSwitcher":false}')),
  );
  await page.goto('/');
};

test('a game opens once neither the connection nor the place speaks against it', async ({
  page,
  context,
  sandbox,
}) => {
  const { world } = sandbox;
  const ontario = { ...world.visitor, country: 'CA', region: 'ON' };
  // Both visitors share one base and differ only in the VPN flag, so swapping them changes nothing
  // but the connection.
  const hidden = { ...ontario, threat: { ...ontario.threat, is_vpn: true } };
  world.visitor = hidden;
  Object.assign(world.findByEmail('olivia@example.com') ?? {}, { industry: 'Other', occupation: 'Other' });
  await startInCanada(page);
  await page.getByTestId('LoginTab').click();
  await submitLogin(page, 'olivia@example.com');
  await page.getByText('I confirm that I am fit to play').click();
  // The first submit came before the confirmation was ticked, so the login is pressed again.
  await page.getByTestId('LoginScreen-login-btn').click();
  await passRegulatorySteps(page);

  await openGame(page);
  await expect(page.getByTestId('VpnDetected').getByRole('heading')).toBeVisible();
  await goBack(page, 'VpnDetected');

  // With the VPN gone, the next gate shows: the browser has not yet been allowed to tell the
  // position.
  world.visitor = ontario;
  await openGame(page);
  await expect(page.getByTestId('LocationPermissionMissing')).toBeVisible();
  await goBack(page, 'LocationPermissionMissing');

  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 45.5, longitude: -73.6 });
  // From here on the browser's permission and position stay as they are. Only the visitor's
  // gateway status decides whether the game is blocked.
  world.visitor = { ...ontario, location: { gatewayStatus: 'BLOCKED' } };
  await openGame(page);
  await expect(page.getByTestId('LocationBlocked').getByText('2-105')).toBeVisible();
  await expect(page.getByTestId('GamePage')).toHaveCount(0);

  // Nothing is pressed after this change. The open notice has to give way to the game by itself.
  world.visitor = ontario;
  await expect(getGame(page).getByRole('button', { name: 'Spin' })).toBeVisible();
  await expect(page.getByTestId('CasinoTab')).toBeHidden();

  // The way back: a game that is already running has to leave the screen when the connection turns
  // bad.
  world.visitor = hidden;
  await expect(page.getByTestId('VpnDetected')).toBeVisible();
  await expect(page.getByTestId('GamePage')).toHaveCount(0);
});

for (const [question, notice] of [
  ['/api/verify', 'VpnDetected'],
  ['/getUserTags', 'GameplayBlocked'],
] as const) {
  test(`no game opens while ${question} is slow, and the player may go back`, async ({ page, sandbox }) => {
    const { world } = sandbox;
    // The notice tells which obstacle to set up. In both cases the true answer is a refusal, so a
    // game that opens during the wait has opened too early.
    if (notice === 'GameplayBlocked') world.findByEmail('mia@example.com')?.tags.push('GP-Block');
    else world.visitor = { ...world.visitor, threat: { ...world.visitor.threat, is_vpn: true } };
    await page.goto('/');
    await expect(page.getByTestId('LoginTab')).toBeVisible();
    // Held only once the first screen is up, so that the start of the app does not hang on the
    // same question.
    const letGo = world.trouble.hold({ path: question });
    // Counts launch requests rather than screens, so a launch behind a notice would be found too.
    let launches = 0;
    page.on('request', (request) => {
      if (request.url().includes('/games/pragmatic/foxglove-fortune')) launches += 1;
    });
    await logIn(page, 'mia@example.com');
    await openGame(page);
    await page.getByRole('button', { name: 'Go back' }).click();
    // A second try after going back, so that the wait also covers a question that was left and
    // asked again.
    await openGame(page);
    // Longer than any screen waits for a side question.
    await page.waitForTimeout(6000);
    letGo();
    await expect(page.getByTestId(notice)).toBeVisible();
    // Read after the notice has come up, so the count covers the slow time and the arrival of the
    // answer.
    expect(launches).toBe(0);
  });
}

test('a player whom the operator keeps from playing is led to support', async ({ page, sandbox }) => {
  sandbox.world.findByEmail('mia@example.com')?.tags.push('GP-Block');
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await openGame(page);
  await expect(
    page.getByTestId('GameplayBlocked').getByRole('button', { name: 'Chat with us' }),
  ).toBeVisible();
  await goBack(page, 'GameplayBlocked');
  await expect(page.getByText('Foxglove Fortune').first()).toBeVisible();
});

test('a splash game, which can be started only once, goes on when its gate opens again', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  // Kept as it was, to be put back once the gate has closed.
  const { visitor } = world;
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await page.goto('/splash-games/251');
  const wheel = page.frameLocator('[data-testid="SplashGamePage"] iframe').getByRole('button').first();
  await expect(wheel).toBeVisible();
  world.visitor = { ...visitor, threat: { ...visitor.threat, is_proxy: true } };
  await expect(page.getByTestId('VpnDetected')).toBeVisible();
  // Nothing is pressed or loaded anew after this, so the wheel has to come back on its own.
  world.visitor = visitor;
  await expect(wheel).toBeVisible();
});

test('in Ontario the national self-exclusion register has a notice of its own', async ({ page, sandbox }) => {
  sandbox.world.visitor = { ...sandbox.world.visitor, country: 'CA', region: 'ON' };
  await startInCanada(page);
  await page.getByTestId('LoginTab').click();
  await submitLogin(page, 'sofia@example.com');
  await page.getByText('I confirm that I am fit to play').click();
  await page.getByTestId('LoginScreen-login-btn').click();
  const notice = page.getByText('You are on the national self-exclusion register');
  await expect(notice).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(notice).toBeHidden();
});

test('the app is closed to countries that the operator does not serve', async ({ page, sandbox }) => {
  // The assignment replaces the whole set of switches. The test relies on the sandbox's own
  // visitor being in Ireland, and no login is needed.
  sandbox.world.switches = { geo_config: { blockedCountries: ['ie'] } };
  await page.goto('/');
  await expect(page.getByText('Zevlora is not available in your country')).toBeVisible();
});
