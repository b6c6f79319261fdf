/*
 * Walks through the gallery's component pages at two screen widths and looks for faults, also with
 * the overlay that some pages open on request. Two smaller checks follow: outside production a
 * stored variant starts the app in the gallery, and a long text is rendered to its end.
 */
import { readdirSync } from 'node:fs';
import { expectNoFaults } from './find-faults';
import { expect, test } from './journey';

/**
 * A file "date-picker.tsx" gives "date-picker". Names that start with index, or hold capitals or
 * digits, match nothing, and the empty array drops them.
 */
const pages = readdirSync('gallery').flatMap((file) => file.match(/^(?!index)([a-z-]+)\.tsx$/)?.[1] ?? []);

/** What some pages show only when asked. */
const overlays: Record<string, string> = {
  inputs: 'What is a deposit limit?',
  modals: 'Dialog with buttons in a row',
  pickers: 'Country',
  toast: 'With a cross',
};

for (const width of [320, 412]) {
  test(`every component fits a screen ${width} wide and a finger`, async ({ page }) => {
    test.slow();
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    await page.setViewportSize({ width, height: 915 });
    await page.goto('/gallery');

    for (const name of pages) {
      await page.evaluate((hash) => location.assign(hash), `#${name}`);
      // The expectation inside is a soft one, so a fault on one page does not keep the later pages
      // from being looked through.
      await expectNoFaults(page, name);
      const overlay = overlays[name];
      if (!overlay) continue;
      await page.getByRole('button', { name: overlay }).first().click();
      await expectNoFaults(page, `${name}, ${overlay}`);
      // An address without a hash loads the document anew, which clears the open overlay before
      // the next page.
      await page.goto('/gallery');
    }
    expect(errors).toEqual([]);
  });
}

test.describe('outside production', () => {
  // The settings outlive a journey's world.
  test.afterEach(({ sandbox }) => {
    sandbox.world.settings.predefinedEnv = 'production';
  });

  test('a developer starts into the gallery once, and finds back to the app', async ({ page, sandbox }) => {
    sandbox.world.settings.predefinedEnv = 'staging';
    await page.goto('/');
    await expect(page.getByTestId('LoginTab')).toBeVisible();
    // The stored value is JSON, so the inner quotes belong to it.
    await page.evaluate(() => localStorage.setItem('global-app-storage/app_variant', '"storybook"'));
    await page.reload();
    await page.getByRole('link', { name: 'To the app' }).click();
    await expect(page.getByTestId('LoginTab')).toBeVisible();
  });
});

test('a long text appears to its end', async ({ page }) => {
  await page.goto('/gallery');
  await expect(page.getByText('HTML of 200 paragraphs')).toBeVisible();
  await page.evaluate(() => location.assign('#long-html'));
  await expect(page.getByRole('heading', { name: 'The end' })).toBeVisible();
});
