import { type Browser, chromium } from '@playwright/test';
import { startSandbox } from '../sandbox/server';
import { BRAND_PASCALCASE } from '../src/constants/brand';
import { measureCatalogue } from './catalogue';
import { type ColdStart, measureColdStart } from './cold-start';
import {
  measureHeapOfAnHour,
  openDashboard,
  openPlainCards,
  timeToFirstHome,
  timeToHome,
  timeToPlainCards,
} from './dashboard';
import type { Frames } from './frames';
import { LONGEST_STANDSTILL, measureLongText } from './long-text';
import { measureGame } from './overlays';
import { sizeBeforeFirstDrawing } from './phone-code';
import { measureHeapOfPlaying } from './playing';
import type { ReadTimes } from './reads';
import { measureScrolling, openLongLobby, openPlainTiles } from './scrolling';
import { QUIET_TIME, timeToSearchResults } from './searching';

const rounds = 7;
/** Through all blocks of a player's home, in pixels. */
const THERE_AND_BACK = [3500, -3500];

/** Both sides of a ratio are measured in turns in one run, so that the machine's mood cancels out. */
async function main(): Promise<void> {
  const sandbox = await startSandbox({ port: 0 });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });

  report(
    "Phone's code before first drawing",
    'KB',
    await sizeBeforeFirstDrawing('phone', BRAND_PASCALCASE),
    await sizeBeforeFirstDrawing('phone-empty', 'main'),
  );
  const app: number[] = [];
  const empty: number[] = [];
  const starts: ColdStart[] = [];
  for (let round = 0; round < rounds; round += 1) {
    app.push(await timeToFirstDrawing(browser, sandbox.origin));
    empty.push(await timeToFirstDrawing(browser, `${sandbox.origin}/bench`));
    starts.push(await measureColdStart(browser, sandbox.origin));
  }
  report('Time to first drawing', 'ms', median(app), median(empty));
  report(
    'Slow phone, first tab to video end',
    'ms',
    median(starts.map(({ usable }) => usable)),
    median(starts.map(({ videoEnd }) => videoEnd)),
  );

  const filtering: number[] = [];
  const parsing: number[] = [];
  for (let round = 0; round < rounds; round += 1) {
    const times = await measureCatalogue();
    filtering.push(times.filtering);
    parsing.push(times.parsing);
  }
  report('Filtering 10,000 games, to parsing', 'ms', median(filtering), median(parsing));

  const lobby: Frames[] = [];
  const plain: Frames[] = [];
  const search: number[] = [];
  for (let round = 0; round < 3; round += 1) {
    lobby.push(await measureScrolling(await openLongLobby(browser, sandbox)));
    plain.push(await measureScrolling(await openPlainTiles(browser, sandbox)));
    search.push(await timeToSearchResults(browser, sandbox));
  }
  reportFrames('Dropped frames in a long lobby', '%', 'dropped', lobby, plain);
  reportFrames('Frames over 50 ms there', '', 'long', lobby, plain);
  reportFrames('The longest of them', 'ms', 'longest', lobby, plain);
  report('Last keystroke to search results', 'ms', median(search), QUIET_TIME);

  const standstills: number[] = [];
  for (let round = 0; round < 3; round += 1) standstills.push(await measureLongText(browser, sandbox.origin));
  report('Standstill over a long text, to its limit', 'ms', median(standstills), LONGEST_STANDSTILL);

  const overlays: Frames[] = [];
  const withoutJackpot: Frames[] = [];
  for (let round = 0; round < 3; round += 1) {
    overlays.push(await measureGame(browser, sandbox, true));
    withoutJackpot.push(await measureGame(browser, sandbox, false));
  }
  reportFrames('Dropped frames under a jackpot', '%', 'dropped', overlays, withoutJackpot);
  reportFrames('Work a second there', 'ms', 'work', overlays, withoutJackpot);

  const firstHome: number[] = [];
  const home: number[] = [];
  const cards: number[] = [];
  const homeFrames: Frames[] = [];
  const cardFrames: Frames[] = [];
  for (let round = 0; round < 3; round += 1) {
    firstHome.push(await timeToFirstHome(browser, sandbox));
    home.push(await timeToHome(browser, sandbox));
    cards.push(await timeToPlainCards(browser, sandbox));
    homeFrames.push(await measureScrolling(await openDashboard(browser, sandbox), THERE_AND_BACK));
    cardFrames.push(await measureScrolling(await openPlainCards(browser, sandbox), THERE_AND_BACK));
  }
  report('Slow phone, login to home, to plain cards', 'ms', median(firstHome), median(cards));
  report("Slow phone, the player's home, to plain cards", 'ms', median(home), median(cards));
  reportFrames('Dropped frames through its blocks', '%', 'dropped', homeFrames, cardFrames);
  reportFrames('Work a second there', 'ms', 'work', homeFrames, cardFrames);
  const [start = 0, middle = 0, end = 0] = await measureHeapOfAnHour(browser, sandbox);
  report('Heap after half an hour there', 'MB', middle, start);
  report('Heap after an hour', 'MB', end, start);

  const heap = await measureHeapOfPlaying(browser, sandbox);
  report('Heap after 20 games, to one', 'MB', heap.at(-1) ?? 0, heap[0] ?? 0);

  const { bare, fresh, cached } = await measureReads(browser, sandbox.origin);
  report('Reading from a back end, to bare HTTP', 'µs', median(fresh), median(bare));
  report('Reading from the cache, to bare HTTP', 'µs', median(cached), median(bare));

  await browser.close();
  await sandbox.close();
}

async function timeToFirstDrawing(browser: Browser, address: string): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
  await page.goto(address);
  const time = await page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        new PerformanceObserver((list) => {
          const paint = list.getEntriesByName('first-contentful-paint')[0];
          if (paint) resolve(paint.startTime);
        }).observe({ type: 'paint', buffered: true });
      }),
  );
  await page.close();
  return time;
}

async function measureReads(browser: Browser, origin: string): Promise<ReadTimes> {
  const page = await browser.newPage();
  await page.goto(`${origin}/reads`);
  const times = await page.evaluate<ReadTimes>('measureReads()');
  await page.close();
  return times;
}

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

function report(title: string, unit: string, ours: number, other: number): void {
  // Nothing is a multiple of a floor that reads 0.
  const ratio = Math.round(other) === 0 ? '' : `: ${(ours / other).toFixed(2)} times`;
  console.log(`${title.padEnd(32)} ${ours.toFixed(0)} ${unit} against ${other.toFixed(0)} ${unit}${ratio}`);
}

const reportFrames = (
  title: string,
  unit: string,
  figure: keyof Frames,
  ours: Frames[],
  other: Frames[],
): void =>
  report(title, unit, median(ours.map((one) => one[figure])), median(other.map((one) => one[figure])));

main();
