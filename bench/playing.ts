import type { Browser } from '@playwright/test';
import { logIn } from '../e2e/journey';
import type { Sandbox } from '../sandbox/server';

const GAMES = ['Nine Paper Dragons', 'Foxglove Fortune', 'Harbour of Lanterns', 'Glacier Run'];
const ROUNDS = 20;

/** Megabytes that the page's scripts hold each time a game has been opened and closed. */
export async function measureHeapOfPlaying(browser: Browser, { origin }: Sandbox): Promise<number[]> {
  const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
  const devTools = await page.context().newCDPSession(page);
  await page.goto(origin);
  await logIn(page, 'mia@example.com');
  await page.getByTestId('CasinoTab').click();

  const heap: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const name = GAMES[round % GAMES.length];
    await page
      .getByRole('button', { name: `${name} ` })
      .first()
      .click();
    const game = page.getByTestId('GamePage').frameLocator('iframe');
    await game.getByRole('button', { name: 'Close the game' }).click();
    await page.getByTestId('CasinoTab').waitFor();
    await devTools.send('HeapProfiler.collectGarbage');
    const { usedSize } = await devTools.send('Runtime.getHeapUsage');
    heap.push(usedSize / 1024 ** 2);
  }
  await page.close();
  return heap;
}
