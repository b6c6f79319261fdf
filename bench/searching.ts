/*
 * Times one search in the running app, inside the browser, with two performance marks: one at the
 * last input event and one when the first picture turns up among the hits. The catalogue is
 * swapped for a large one before the app loads, and the marks are set up after the word is typed
 * but for its last letter. The page is closed once the duration has been read.
 */
import type { Browser } from '@playwright/test';
import type { Sandbox } from '../sandbox/server';

const GAMES = 10_000;
/** The app waits this long for the player to go on typing, before it searches. */
export const QUIET_TIME = 700;

/** From the last keystroke until the hits are drawn, in a catalogue of 10,000 games. */
export async function timeToSearchResults(browser: Browser, { origin, world }: Sandbox): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
  const games = Array.from({ length: GAMES }, (_, index) => {
    const game = world.games[index % world.games.length];
    const copy = Math.floor(index / world.games.length);
    // The first round keeps the games as they are, later ones get an id and slug of their own. In
    // a world of 300 games, index 650 is game 50 again, with copy 2, id 100650 and a slug ending
    // in -2.
    return copy ? { ...game, id: 100_000 + index, slug: `${game?.slug}-${copy}` } : game;
  });
  await page.route('**/games/index.json*', (route) =>
    route.fulfill({ json: games, headers: { etag: `bench-${GAMES}` } }),
  );
  await page.goto(origin);
  await page.getByTestId('SearchTab').click();
  const field = page.getByTestId('SearchScreen-input-main');
  // Typed before the listener exists, so these letters leave no mark and the clock starts at the
  // final t.
  await field.pressSequentially('midnigh');
  await page.evaluate(() => {
    // Capturing at the document sets the mark before the field's own handlers run, so their work
    // is counted.
    document.addEventListener('input', () => performance.mark('keystroke'), { capture: true });
    // Disconnecting at the first picture leaves a single end mark, however much is drawn
    // afterwards.
    const watcher = new MutationObserver(() => {
      if (!document.querySelector('[data-testid="GamesSearch-userSearch"] img')) return;
      performance.mark('results');
      watcher.disconnect();
    });
    watcher.observe(document.body, { childList: true, subtree: true });
  });
  await field.press('t');
  await page.getByTestId('GamesSearch-userSearch').locator('img').first().waitFor();
  const time = await page.evaluate(() => performance.measure('search', 'keystroke', 'results').duration);
  await page.close();
  return time;
}
