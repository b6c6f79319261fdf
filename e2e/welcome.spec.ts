import { expect, test } from './journey';

test.describe('on a tablet', () => {
  test.use({ contextOptions: { reducedMotion: 'reduce' } });

  for (const [width, height] of [
    [800, 1280],
    [1280, 800],
    [884, 1104],
    [600, 700],
  ] as const) {
    test(`no picture lies behind the welcome, ${width} by ${height}`, async ({ page }) => {
      await page.setViewportSize({ width, height });
      await page.goto('/');
      const heading = page.getByRole('heading', { name: 'Your first deposit counts double' });
      await expect(heading).toBeInViewport();
      const button = page.getByRole('button', { name: /Join now/ });
      await expect(button).toBeInViewport({ ratio: 1 });
      const isBehind = (text: Element) => {
        const { left, right, top, bottom } = text.getBoundingClientRect();
        return [...document.querySelectorAll('img[src*="/banners/"]')].some((picture) => {
          const frame = picture.getBoundingClientRect();
          return frame.left < right && frame.right > left && frame.top < bottom && frame.bottom > top;
        });
      };
      expect([await heading.evaluate(isBehind), await button.evaluate(isBehind)]).toEqual([false, false]);
    });
  }
});

test.describe('for players who want less motion', () => {
  test.use({ contextOptions: { reducedMotion: 'reduce' } });

  test('the slides wait to be moved', async ({ page }) => {
    await page.clock.install();
    await page.goto('/');
    const heading = page.getByRole('heading', { name: 'Your first deposit counts double' });
    await expect(heading).toBeInViewport();
    await page.clock.runFor(6000);
    await expect(heading).toBeInViewport();
  });
});

test.describe('on a computer', () => {
  test.use({ viewport: { width: 1280, height: 900 }, isMobile: false, hasTouch: false });

  test('the app runs on a phone in the window, and follows a link there', async ({ page }) => {
    await page.goto('/faq');
    const phone = page.frameLocator('iframe[title="Zevlora"]');
    await expect(phone.getByTestId('CasinoTab')).toBeVisible();
    await phone.locator('body').press('Escape');
    expect(await phone.locator('body').evaluate(() => window.innerWidth)).toBe(412);
  });
});
