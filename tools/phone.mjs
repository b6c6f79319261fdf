/** `npm run phone`: a day with the phone's scripts, beside the same day in the browser. */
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
  const started = Date.now();
  const build = async () => {
    await buildForBrowser();
    await buildPage('phone', 'index.ts', 'android');
  };
  const [chromium] = await Promise.all([findChromium(), build()]);
  await run(
    'A day on the phone',
    join(root, 'node_modules/.bin/playwright'),
    ['test', '-c', 'tools/phone-run'],
    {
      env: { ...process.env, CHROMIUM: chromium },
    },
  );
  console.log(`On the phone all is well, after ${Math.round((Date.now() - started) / 1000)} s.`);
});
