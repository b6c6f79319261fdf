/** `npm run pictures`: takes the README's pictures anew from the running app. */
import { join } from 'node:path';
import { buildForBrowser, checkNode, findChromium, installPackages, main, root, run } from './steps.mjs';

await main(async () => {
  checkNode();
  await installPackages();
  const chromium = await findChromium();
  await buildForBrowser();
  await run('Taking pictures', join(root, 'node_modules/.bin/tsx'), ['tools/phone-strip.ts'], {
    env: { ...process.env, CHROMIUM: chromium },
  });
});
