import type { Browser } from '@playwright/test';
import { logIn } from '../e2e/journey';
import type { Sandbox } from '../sandbox/server';
import { type Frames, measureFrames } from './frames';

const CHANGES = 25;

/** A running game while the jackpot's amounts grow five times a second, over the game or nowhere. */
export async function measureGame(
  browser: Browser,
  { origin, world }: Sandbox,
  hasJackpot: boolean,
): Promise<Frames> {
  const page = await browser.newPage({
    viewport: { width: 412, height: 915 },
    isMobile: true,
    hasTouch: true,
  });
  if (!hasJackpot) {
    await page.route('**/configs/mobile-app-*', async (route) => {
      const answer = await route.fetch();
      await route.fulfill({
        body: (await answer.text()).replace(/"thrill_tech": ?true/, '"thrill_tech":false'),
      });
    });
  }
  await page.goto(origin);
  await logIn(page, 'mia@example.com');
  await page.getByTestId('CasinoTab').click();
  await page.getByRole('button', { name: 'Foxglove Fortune ' }).first().click();
  const game = page.getByTestId('GamePage').frameLocator('iframe');
  await game.getByRole('button', { name: 'Spin' }).waitFor();
  if (hasJackpot) await page.getByTestId('JackpotButton').waitFor();
  await page.waitForTimeout(1000);
  return measureFrames(page, async () => {
    for (let change = 0; change < CHANGES; change += 1) {
      world.jackpots.grow(1);
      await page.waitForTimeout(200);
    }
  });
}
