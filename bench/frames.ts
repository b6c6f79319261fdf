import type { CDPSession, Page } from '@playwright/test';

const DURATION = 5000;

export interface Frames {
  /** The share of frames, in per cent, that were missed. */
  dropped: number;
  /** Frames that took longer than 50 ms, which a player sees as a jerk, and the longest of all. */
  long: number;
  longest: number;
  /** Milliseconds that the page kept the processor busy in a second; other work on the machine hardly moves it. */
  work: number;
}

/** What a phone four times slower than this machine draws while something goes on; the page is closed after it. */
export async function measureFrames(
  page: Page,
  during: (devTools: CDPSession) => Promise<void>,
): Promise<Frames> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const workBefore = await readWork(devTools);
  const frames = page.evaluate(async (duration) => {
    const times = [performance.now()];
    while ((times.at(-1) ?? 0) - (times[0] ?? 0) < duration)
      times.push(await new Promise(requestAnimationFrame));
    return times;
  }, DURATION);
  await during(devTools);
  const times = await frames;
  const work = (await readWork(devTools)) - workBefore;
  await page.close();
  const lengths = times.slice(1).map((time, index) => time - (times[index] ?? 0));
  const due = ((times.at(-1) ?? 0) - (times[0] ?? 0)) / (1000 / 60);
  return {
    dropped: Math.max(0, 100 * (1 - lengths.length / due)),
    long: lengths.filter((length) => length > 50).length,
    longest: Math.max(...lengths),
    work: (work * 1000) / (DURATION / 1000),
  };
}

async function readWork(devTools: CDPSession): Promise<number> {
  const { metrics } = await devTools.send('Performance.getMetrics');
  return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0;
}
