import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium } from '@playwright/test';
import { readStartScripts } from '../sandbox/routes/app-pages';
import { startSandbox } from '../sandbox/server';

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
  for (let round = 0; round < rounds; round += 1) {
    app.push(await timeToFirstDrawing(browser, sandbox.origin));
    empty.push(await timeToFirstDrawing(browser, `${sandbox.origin}/bench`));
  }
  report('Time to first drawing', 'ms', median(app), median(empty));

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

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

function report(title: string, unit: string, ours: number, other: number): void {
  const ratio = (ours / other).toFixed(2);
  console.log(
    `${title.padEnd(32)} ${ours.toFixed(0)} ${unit} against ${other.toFixed(0)} ${unit}: ${ratio} times`,
  );
}

main();
