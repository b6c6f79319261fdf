import type { Browser } from '@playwright/test';

/** Milliseconds that the page may stand still while a long text appears. */
export const LONGEST_STANDSTILL = 1000;

/** The longest time between two frames while 200 paragraphs are drawn. */
export async function measureLongText(browser: Browser, origin: string): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
  await page.goto(`${origin}/gallery`);
  await page.getByText('HTML of 200 paragraphs').waitFor();
  const standstill = await page.evaluate(async () => {
    let last = performance.now();
    let longest = 0;
    location.assign('#long-html');
    while (document.querySelector('[role=heading]:last-child')?.textContent !== 'The end') {
      await new Promise(requestAnimationFrame);
      const now = performance.now();
      longest = Math.max(longest, now - last);
      last = now;
    }
    return longest;
  });
  await page.close();
  return standstill;
}
