import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium } from '@playwright/test';
import { readStartScripts } from '../sandbox/routes/app-pages';
import { startSandbox } from '../sandbox/server';
import { measureCatalogue } from './catalogue';
import { timeToHomeBeyondSplash } from './cold-start';
import { measureHeapOfPlaying } from './playing';
import type { ReadTimes } from './reads';
import { countDroppedFrames, openLongLobby, openPlainTiles } from './scrolling';
import { QUIET_TIME, timeToSearchResults } from './searching';

const rounds = 7;
const dist = join(__dirname, '../dist');

/** Both sides of a ratio are measured in turns in one run, so that the machine's mood cancels out. */
async function main(): Promise<void> {
  const sandbox = await startSandbox({ port: 0 });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });

  report(
    'Start-up bundle, compressed',
    'KB',
    size(...(await readStartScripts()).map((script) => `web${script}`)),
    size('bench/index.js'),
  );
  const app: number[] = [];
  const empty: number[] = [];
  const home: number[] = [];
  for (let round = 0; round < rounds; round += 1) {
    app.push(await timeToFirstDrawing(browser, sandbox.origin));
    empty.push(await timeToFirstDrawing(browser, `${sandbox.origin}/bench`));
    home.push(await timeToHomeBeyondSplash(browser, sandbox.origin));
  }
  report('Time to first drawing', 'ms', median(app), median(empty));
  report('Cold start to home, beyond splash', 'ms', median(home), median(empty));

  const filtering: number[] = [];
  const parsing: number[] = [];
  for (let round = 0; round < rounds; round += 1) {
    const times = await measureCatalogue();
    filtering.push(times.filtering);
    parsing.push(times.parsing);
  }
  report('Filtering 10,000 games, to parsing', 'ms', median(filtering), median(parsing));

  const lobby: number[] = [];
  const plain: number[] = [];
  const search: number[] = [];
  for (let round = 0; round < 3; round += 1) {
    lobby.push(await countDroppedFrames(await openLongLobby(browser, sandbox)));
    plain.push(await countDroppedFrames(await openPlainTiles(browser, sandbox)));
    search.push(await timeToSearchResults(browser, sandbox));
  }
  report('Dropped frames in a long lobby', '%', median(lobby), median(plain));
  report('Last keystroke to search results', 'ms', median(search), QUIET_TIME);

  const heap = await measureHeapOfPlaying(browser, sandbox);
  report('Heap after 20 games, to one', 'MB', heap.at(-1) ?? 0, heap[0] ?? 0);

  const { bare, fresh, cached } = await measureReads(browser, sandbox.origin);
  report('Reading from a back end, to bare HTTP', 'µs', median(fresh), median(bare));
  report('Reading from the cache, to bare HTTP', 'µs', median(cached), median(bare));

  await browser.close();
  await sandbox.close();
}

function size(...files: string[]): number {
  return gzipSync(Buffer.concat(files.map((file) => readFileSync(join(dist, file))))).length / 1024;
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
  const ratio = (ours / other).toFixed(2);
  console.log(
    `${title.padEnd(32)} ${ours.toFixed(0)} ${unit} against ${other.toFixed(0)} ${unit}: ${ratio} times`,
  );
}

main();
