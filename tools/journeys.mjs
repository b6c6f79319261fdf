/** `npm run journeys -- login`: builds what has changed, then runs the journeys whose names match. */
import { join } from 'node:path';
import {
  buildForBrowser,
  buildPage,
  checkNode,
  findChromium,
  installPackages,
  main,
  root,
  run,
} from './steps.mjs';

export async function makeJourneys(...args) {
  const build = async () => {
    await buildForBrowser();
    await buildPage('gallery', 'gallery/index.tsx');
  };
  const [chromium] = await Promise.all([findChromium(), build()]);
  await run('Journeys', join(root, 'node_modules/.bin/playwright'), ['test', ...args], {
    env: { ...process.env, CHROMIUM: chromium },
  });
}

if (process.argv[1] === import.meta.filename) {
  await main(async () => {
    checkNode();
    await installPackages();
    await makeJourneys(...process.argv.slice(2));
  });
}
