import type { Page } from '@playwright/test';
import type { RecordedCall } from '../src/platform/record';
import { expect, logIn, test } from './journey';

type Fields = Record<string, unknown>;

/** What the page sent to outside services, log records included, in order. */
const readRecords = (page: Page) => page.evaluate<RecordedCall[]>('globalThis.__records');

/** The call and, for an event, its label. */
function tell({ channel, name, payload }: RecordedCall): string {
  const event = payload as { name?: string; parameters?: Fields; properties?: Fields } | undefined;
  const label = (event?.parameters ?? event?.properties)?.eventLabel ?? event?.name ?? '';
  return `${channel} ${name} ${label}`.trim();
}

test('analytics follow a player in and out, and know them by digests only', async ({
  page,
  context,
  sandbox,
}) => {
  const player = sandbox.world.players[0]!;
  Object.assign(player, { phoneIsdCode: '+358', phoneNumber: '0401234567' });

  await page.goto('/?login=true');
  const logIn = async (password: string) => {
    await page.getByTestId('LoginScreen-password-input').fill(password);
    await page.getByTestId('LoginScreen-login-btn').click();
  };
  await page.getByTestId('LoginScreen-email-input').fill(player.email);
  await logIn('Mistaken1!');
  await expect.poll(async () => JSON.stringify(await readRecords(page))).toContain('LoginFailed');
  await logIn(player.password);
  await expect(page.getByTestId('LoginScreen')).toBeHidden();
  const tokens = [...sandbox.world.logins.keys()];
  await page.getByRole('tab').last().click();
  await page.getByTestId('SideMenu-logout-item').click();
  await expect(page.getByTestId('LoginScreen-email-input')).toBeVisible();

  const records = await readRecords(page);
  const story = records
    .map(tell)
    .filter((line) => /LoginFailed|LoggedIn|LoggedOut|af_login|identify|reset/.test(line));
  expect(story).toEqual([
    'firebase logEvent LoginFailed',
    'mixpanel track LoginFailed',
    'appsFlyer logEvent af_login',
    'firebase logEvent LoggedIn',
    'mixpanel track LoggedIn',
    'mixpanel identify',
    'firebase logEvent LoggedIn',
    'firebase logEvent LoggedOut',
    'mixpanel track LoggedOut',
    'mixpanel reset',
  ]);

  const everything = JSON.stringify(records);
  // +3580401234567
  expect(everything).toContain('8af64671293bf90d257b399e831ec5869766da3f7ac63c2f243e42b2f1f800d9');
  const secrets = [player.email, '401234567', player.password, player.firstName, player.lastName, ...tokens];
  expect(secrets.filter((secret) => everything.includes(secret))).toEqual([]);

  const overview = await context.newPage();
  await overview.goto('/sandbox');
  await expect(overview.getByText('af_login').first()).toBeVisible();
});

test('analytics tell a whole visit in its order: login, game, deposit, logout', async ({ page, sandbox }) => {
  const player = sandbox.world.players[0]!;
  Object.assign(player, { phoneIsdCode: '353', phoneNumber: '851234567' });
  await page.goto('/');
  await logIn(page, player.email);

  await page.getByTestId('CasinoTab').click();
  await page.getByText('Foxglove Fortune').first().click();
  const game = page.frameLocator('[data-testid=GamePage] iframe');
  await game.getByRole('button', { name: 'Close the game' }).click();

  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-deposit-item').click();
  await page.getByRole('button', { name: 'Continue' }).click();
  const cashier = page.frameLocator('[data-testid=OstrixCashier-page] iframe');
  await cashier.getByRole('button', { name: 'Deposit €50' }).click();
  const bank = page.frameLocator('[data-testid=CashierExternalProvider-page] iframe');
  await bank.getByRole('button', { name: 'Pay', exact: true }).click();
  await cashier.getByRole('button', { name: 'Done' }).click();

  const { logins, refreshTokens, sessions } = sandbox.world;
  const secrets = [logins, refreshTokens, sessions].flatMap((opened) => [...opened.keys()]);
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-logout-item').click();
  await expect(page.getByTestId('LoginScreen-email-input')).toBeVisible();

  const records = await readRecords(page);
  const told = records
    .filter(({ channel, name }) => channel === 'mixpanel' && name === 'track')
    .map(({ payload }) => payload as { event: string; properties: Fields });
  const flows = { loginFlow: 'custom', registrationFlow: 'custom-v2' };
  const cashierMeta = { method: 'Deposit', mechanic: 'FULL_CASHIER', sourceView: '', bonusCode: '' };
  const story: [event: string, label: string, fields: Fields][] = [
    ['UiModal', 'Login', { eventAction: 'Open' }],
    ['UiModal', 'Login', { eventAction: 'Close' }],
    ['SiteEvent', 'LoggedIn', { meta: { autoLogin: false, source: '' } }],
    [
      'UiInteraction',
      'GameThumbClick',
      { data: {}, meta: expect.objectContaining({ slug: 'Foxglove Fortune', source: 'lobby-casino' }) },
    ],
    ['UiModal', 'BonusesWallet', { eventAction: 'Open' }],
    ['UiModal', 'BonusesWallet', { meta: { closeReason: 'DepositWithoutBonus', bonusCode: '' } }],
    ['UiModal', 'OstrixCashier', { meta: { ...cashierMeta, isFtd: true, isQuickDeposit: false } }],
    [
      'Transaction',
      'DepositCompleted',
      { txType: 'Deposit', cashier: 'OstrixCashier', amount: 50, txStatus: 'Successful', isFtd: true },
    ],
    ['UiModal', 'OstrixCashier', { meta: { ...cashierMeta, isFtd: false, isPendingTx: false } }],
    ['SiteEvent', 'LoggedOut', { clientSessionId: '' }],
  ];
  const labels = new Set(story.map(([, label]) => label));
  expect(told.filter(({ properties }) => labels.has(String(properties.eventLabel)))).toEqual(
    story.map(([event, eventLabel, fields]) => ({
      event,
      properties: expect.objectContaining({ ...flows, eventLabel, ...fields }),
    })),
  );
  const views = told.flatMap(({ event, properties }) =>
    event === 'ViewChange' ? [properties.viewName] : [],
  );
  expect(views).toEqual(
    expect.arrayContaining(['LoginModal', 'CasinoTab', 'GameScreen', 'OstrixCashierModal']),
  );

  const everything = JSON.stringify(records);
  secrets.push(player.email, player.password, '851234567', 'cookie-of');
  expect(secrets.filter((secret) => everything.includes(secret))).toEqual([]);
});

test('a campaign hears that its push message was read', async ({ page, context, baseURL }) => {
  await context.grantPermissions(['notifications'], { origin: baseURL });
  await page.goto('/');
  await expect(page.getByRole('tab').first()).toBeVisible();
  const message = { notification: { title: 'Hello', body: 'There' }, data: { conversion_fasttrack_id: '7' } };
  await expect(async () => {
    await page.evaluate(
      (detail) => window.dispatchEvent(new CustomEvent('push-message', { detail })),
      message,
    );
    expect(await readRecords(page)).toContainEqual({
      channel: 'firebase',
      name: 'callFunction',
      payload: {
        name: 'fcmTokens-sendPushReport',
        request: { env: 'production', action: 'read', metadata: message.data },
      },
    });
  }).toPass();
});
