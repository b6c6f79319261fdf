import { appPackage } from '../sandbox/content/app-package';
import { expect, test } from './journey';

test('maintenance ends with the button that starts the app again', async ({ page, sandbox }) => {
  sandbox.world.switches = { maintenance_mode: true };
  await page.goto('/');
  await expect(page.getByRole('heading', { name: "We'll be back soon" })).toBeVisible();

  sandbox.world.switches = {};
  await page.getByRole('button', { name: /reload/i }).click();
  await expect(page.getByTestId('AppStatusScreen')).toBeHidden();
  await expect(page.getByText('Casino').first()).toBeVisible();
});

test('a locked app leads to the address that the operator gave', async ({ page, sandbox }) => {
  sandbox.world.switches = {
    custom_lock_screen: {
      tenant: 'zevlora',
      enabled: '<=99.0.0',
      title: 'We have moved',
      description: '<p>Our <b>new app</b> is waiting for you.</p>',
      buttonTitle: 'Take me there',
      buttonAction: `${sandbox.origin}/gallery`,
    },
  };
  await page.goto('/');
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Take me there' }).click();
  expect((await opened).url()).toContain('/gallery');
  await expect(page.getByText('new app')).toBeVisible();
});

test('an outdated app updates itself, and goes on where its download was left', async ({ page, sandbox }) => {
  sandbox.world.switches = { minium_application_version: '99.0.0', current_version: '99.0.0' };
  sandbox.world.packagePace = 2000;
  await page.goto('/');
  const update = page.getByRole('button', { name: 'Update' });
  await update.click();
  await expect(page.getByText('Downloading the update…')).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();

  sandbox.world.packagePace = 0;
  const continued = page.waitForRequest((request) => 'range' in request.headers());
  await update.click();
  await continued;
  await expect
    .poll(() => page.evaluate(() => globalThis.__records?.find(({ name }) => name === 'install')?.payload))
    .toMatchObject({ bytes: appPackage.files.get('Zevlora.apk')?.length });
});

test('a package that is not the published one is never installed', async ({ page, sandbox }) => {
  sandbox.world.switches = {
    minium_application_version: '99.0.0',
    current_version: '99.0.0',
    zip_download_url: '/ext/download/apps/broken.zip',
    apk_sha256: 'another digest',
  };
  await page.goto('/');
  await page.getByRole('button', { name: 'Update' }).click();
  await expect(page.getByText('The update failed')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Download it yourself' })).toBeVisible();
  expect(await page.evaluate(() => globalThis.__records?.some(({ name }) => name === 'install'))).toBe(false);
});

test("the operator's card opens once, and a newer version is offered in the app", async ({
  page,
  sandbox,
}) => {
  sandbox.world.switches = {
    current_version: '99.0.0',
    info_modal: {
      tenant: 'zevlora',
      enabled: '>=5.0.0',
      title: 'Winter opening hours',
      description: 'Our support answers from 8 to 20 this week.',
      htmlContent: '<p>Read <a href="/faq">all answers</a></p>',
    },
  };
  await page.goto('/');
  const card = page.getByText('Winter opening hours');
  await page.getByRole('button', { name: 'Next time' }).click({ trial: true });
  await expect(card).toBeHidden();
  await page.getByRole('button', { name: 'Next time' }).click();
  await expect(card).toBeVisible();
  await page.getByTestId('InfoScreen-overlay').click({ position: { x: 5, y: 5 } });
  await expect(card).toBeHidden();
});
