/** `npm start`: installs what is missing, builds the app for the browser and serves it with the sandbox. */
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import {
  buildForBrowser,
  buildPage,
  checkNode,
  checkPortIsFree,
  finish,
  installPackages,
  main,
  root,
} from './steps.mjs';

const port = Number(process.env.PORT ?? 8787);
/** `npm run dev`: the bundler serves the app, and the page shows each change when it is loaded again. */
const isDevelopment = process.argv.includes('--dev');

await main(async () => {
  checkNode();
  await checkPortIsFree(port);
  await installPackages();
  if (!isDevelopment) {
    await buildForBrowser();
    await buildPage('gallery', 'gallery/index.tsx');
  }
  const bin = join(root, 'node_modules/.bin');
  const server = finish(
    spawn(join(bin, 'tsx'), ['sandbox/main.ts', ...(isDevelopment ? ['--dev'] : [])], {
      cwd: root,
      stdio: 'inherit',
      env: { ...process.env, PORT: String(port) },
    }),
  );
  const bundler =
    isDevelopment &&
    finish(
      spawn(join(bin, 'expo'), ['start', '--port', '8081'], {
        cwd: root,
        stdio: ['ignore', 'inherit', 'inherit'],
        // With `CI` set it would not look for changes.
        env: { ...process.env, CI: '', EXPO_OFFLINE: '1' },
      }),
    );
  return Promise.race([server, bundler || server]);
});
