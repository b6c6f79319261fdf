/** `npm test`: types, lint, unit tests, then a player's journeys in a real browser. */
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

await main(async () => {
  checkNode();
  await installPackages();
  await quietly('Checking types', bin('tsc'), ['--project', '.']);
  await quietly('Checking lint and import directions', bin('biome'), ['check', '--error-on-warnings', '.']);
  await run('Unit tests', bin('jest'), ['--silent']);
  const chromium = await findChromium();
  await buildForBrowser();
  await buildPage('gallery', 'gallery/index.tsx');
  await run('Journeys', bin('playwright'), ['test'], { env: { ...process.env, CHROMIUM: chromium } });
});
