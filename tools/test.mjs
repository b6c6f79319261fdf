/** `npm test`: types, lint and unit tests, and beside them a player's journeys in a real browser. */
import { join } from 'node:path';
import {
  buildForBrowser,
  buildPage,
  checkNode,
  findChromium,
  installPackages,
  main,
  quietly,
  root,
  run,
} from './steps.mjs';

const bin = (name) => join(root, 'node_modules/.bin', name);

async function checkCode() {
  await quietly('Checking types', bin('tsc'), ['--project', '.']);
  await quietly('Checking lint and import directions', bin('biome'), ['check', '--error-on-warnings', '.']);
  await quietly('Unit tests', bin('jest'), ['--silent']);
}

async function buildApp() {
  await buildForBrowser();
  await buildPage('gallery', 'gallery/index.tsx');
}

async function makeJourneys() {
  const [chromium] = await Promise.all([findChromium(), buildApp()]);
  await run('Journeys', bin('playwright'), ['test'], { env: { ...process.env, CHROMIUM: chromium } });
}

await main(async () => {
  checkNode();
  await installPackages();
  await Promise.all([checkCode(), makeJourneys()]);
});
