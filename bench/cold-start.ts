import type { Browser } from '@playwright/test';

/** The loading screen stays at least this long, and then fades. */
const REQUIRED_SPLASH = 4500 + 500;

/** From the first request until a visitor can use the home tab, without the time that the splash takes anyway. */
export async function timeToHomeBeyondSplash(browser: Browser, address: string): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
  await page.goto(address);
  const usable = await page.waitForFunction(() => {
    const tab = document.querySelector('[data-testid="CasinoTab"]');
    const { x, y, width, height } = tab?.getBoundingClientRect() ?? new DOMRect();
    const isInReach = tab?.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    return isInReach && performance.now();
  });
  const time = Number(await usable.jsonValue());
  await page.close();
  return time - REQUIRED_SPLASH;
}
