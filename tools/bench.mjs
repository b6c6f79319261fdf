/** `npm run bench`: the app against an empty one of the same framework. */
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

await main(async () => {
  checkNode();
  await installPackages();
  const chromium = await findChromium();
  await buildForBrowser();
  await buildPage('bench', 'bench/empty-app.tsx');
  await buildPage('gallery', 'gallery/index.tsx');
  await buildPage('reads', 'bench/reads.ts');
  await buildPage('phone', 'index.ts', 'android');
  await buildPage('phone-empty', 'bench/empty-app.tsx', 'android');
  await run('Measuring', join(root, 'node_modules/.bin/tsx'), ['bench/run.ts'], {
    env: { ...process.env, CHROMIUM: chromium },
  });
});
