import { readdirSync } from 'node:fs';
import { expectNoFaults } from './find-faults';
import { expect, test } from './journey';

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
      await expectNoFaults(page, name);
      const overlay = overlays[name];
      if (!overlay) continue;
      await page.getByRole('button', { name: overlay }).first().click();
      await expectNoFaults(page, `${name}, ${overlay}`);
      await page.goto('/gallery');
    }
    expect(errors).toEqual([]);
  });
}

test('a long text appears without the page standing still', async ({ page }) => {
  await page.goto('/gallery');
  await expect(page.getByText('HTML of 200 paragraphs')).toBeVisible();
  const longestPause = await page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        let last = performance.now();
        let longest = 0;
        const look = (now: number) => {
          longest = Math.max(longest, now - last);
          last = now;
          const isDrawn = document.querySelector('[role=heading]:last-child')?.textContent === 'The end';
          if (isDrawn) resolve(longest);
          else requestAnimationFrame(look);
        };
        location.assign('#long-html');
        requestAnimationFrame(look);
      }),
  );
  expect(longestPause).toBeLessThan(1000);
});
