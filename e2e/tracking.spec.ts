import type { Page } from '@playwright/test';
import type { RecordedCall } from '../src/platform/record';
import { expect, test } from './journey';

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
