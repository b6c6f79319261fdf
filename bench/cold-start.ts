import type { Browser } from '@playwright/test';

const SLOW_PHONE = 4;

export interface ColdStart {
  /** From the tap until the first tab takes a touch. */
  usable: number;
  /** From the tap until the brand video is over. */
  videoEnd: number;
}

/** A first start with the processor slowed four times, in milliseconds. */
export async function measureColdStart(browser: Browser, address: string): Promise<ColdStart> {
  const page = await browser.newPage({
    viewport: { width: 412, height: 915 },
    isMobile: true,
    hasTouch: true,
  });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOW_PHONE });
  await page.addInitScript(() => {
    document.addEventListener('ended', () => performance.mark('video-end'), { capture: true });
  });
  await page.goto(address, { waitUntil: 'commit' });
  const usable = await page.waitForFunction(() => {
    const tab = document.querySelector('[data-testid="CasinoTab"]');
    const { x, y, width, height } = tab?.getBoundingClientRect() ?? new DOMRect();
    const isInReach = tab?.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    return isInReach && performance.now();
  });
  const videoEnd = await page.evaluate(() => performance.getEntriesByName('video-end')[0]?.startTime);
  const start = { usable: Number(await usable.jsonValue()), videoEnd: videoEnd ?? Number.NaN };
  await page.close();
  return start;
}
