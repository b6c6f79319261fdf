/** What the project's commands share: install once, build once, say what happens, end with one clear sentence. */
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import {
  createWriteStream,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
const cache = join(root, '.cache');

/** A failure that the person at the keyboard can act on: shown as its one sentence, without a stack. */
export class Problem extends Error {}

/** What runs now. When one step fails, those beside it stop with it, and none follows them. */
const running = new Set();
let hasFailed = false;
let isEnding = false;

export async function main(work) {
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, endWithAll);
  try {
    process.exitCode = (await work()) ?? 0;
  } catch (error) {
    hasFailed = true;
    console.error(error instanceof Problem ? `\n${error.message}` : error);
    process.exitCode = 1;
  } finally {
    for (const child of running) child.kill();
  }
}

/** Ctrl-C reaches every program of a terminal, a signal from elsewhere only this one. */
async function endWithAll(signal) {
  isEnding = true;
  await Promise.all([...running].map((child) => child.kill(signal) && once(child, 'close')));
  process.exit(1);
}

/** The program's exit code, once it has ended. */
export function finish(child) {
  running.add(child);
  return new Promise((resolve, reject) => {
    child.on('error', reject);
    // A program that was stopped may still say that all went well.
    child.on('close', (code) => isEnding || resolve(hasFailed ? 'stopped' : code));
  }).finally(() => running.delete(child));
}

export function checkNode() {
  const [major = 0, minor = 0] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    throw new Problem(`Zevlora needs Node 20.19 or newer; this is ${process.versions.node}.`);
  }
}

/** Runs a program with its output in a log file, shown only when it fails. */
export async function quietly(title, command, args, options = {}) {
  mkdirSync(cache, { recursive: true });
  const logFile = join(cache, `${title.toLowerCase().replaceAll(/[^a-z]+/g, '-')}.log`);
  const started = Date.now();
  console.log(`${title} …`);
  const log = createWriteStream(logFile);
  const child = spawn(command, args, { cwd: root, stdio: ['ignore', 'pipe', 'pipe'], ...options });
  child.stdout.pipe(log, { end: false });
  child.stderr.pipe(log, { end: false });
  const code = await finish(child).catch((error) => error.message);
  if (code !== 0) {
    const tail = existsSync(logFile)
      ? readFileSync(logFile, 'utf8').trimEnd().split('\n').slice(-40).join('\n')
      : '';
    throw new Problem(`${tail}\n\n${title} failed (${code}); the whole output is in ${logFile}.`);
  }
  console.log(`${title}: ${((Date.now() - started) / 1000).toFixed(1)} s`);
}

/** Runs a program with its output shown as it comes. */
export async function run(title, command, args, options = {}) {
  console.log(`\n${title}`);
  const code = await finish(
    spawn(command, args, { cwd: root, stdio: ['ignore', 'inherit', 'inherit'], ...options }),
  );
  if (code !== 0) throw new Problem(`${title} failed.`);
}

function stamp(name, value) {
  const file = join(cache, name);
  return {
    isCurrent: () => existsSync(file) && readFileSync(file, 'utf8') === value,
    write: () => {
      mkdirSync(cache, { recursive: true });
      writeFileSync(file, value);
    },
  };
}

export async function installPackages() {
  const lock = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  const installed = stamp('installed', lock);
  if (existsSync(join(root, 'node_modules/expo')) && installed.isCurrent()) return;
  const isFresh = !existsSync(join(root, 'node_modules'));
  await quietly('Installing packages', 'npm', [isFresh ? 'ci' : 'install', '--no-audit', '--no-fund']);
  installed.write();
}

export function* filesBelow(path) {
  if (!existsSync(path)) return;
  if (!statSync(path).isDirectory()) {
    yield path;
    return;
  }
  for (const entry of readdirSync(path).sort()) {
    if (entry !== 'node_modules') yield* filesBelow(join(path, entry));
  }
}

function fingerprint(...sources) {
  const hash = createHash('sha256');
  for (const source of sources) {
    for (const file of filesBelow(join(root, source)))
      hash.update(file.slice(root.length)).update(readFileSync(file));
  }
  return hash.digest('hex');
}

const appSources = [
  'index.ts',
  'src',
  'gallery',
  'packages',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];
const expo = join(root, 'node_modules/.bin/expo');
const bundlerEnvironment = {
  ...process.env,
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  NODE_ENV: 'production',
};

/** Builds the browser form of the app, only when something it is made of changed. */
export async function buildForBrowser() {
  const app = stamp('browser-build', fingerprint(...appSources));
  if (!existsSync(join(root, 'dist/web/index.html')) || !app.isCurrent()) {
    await quietly(
      'Building the app for the browser',
      expo,
      ['export', '--platform', 'web', '--output-dir', 'dist/web'],
      {
        env: bundlerEnvironment,
      },
    );
    app.write();
  }
}

/** Builds a page beside the app (the component page, the empty app of the benchmark) into dist/<name>. */
export async function buildPage(name, entry, platform = 'web') {
  const build = stamp(`${name}-build`, fingerprint(...appSources, name, entry));
  if (existsSync(join(root, `dist/${name}/index.js`)) && build.isCurrent()) return;
  mkdirSync(join(root, `dist/${name}`), { recursive: true });
  const output = ['--bundle-output', `dist/${name}/index.js`, '--assets-dest', `dist/${name}`];
  const isForPhone = platform === 'android';
  // A phone's engine compiles the scripts, so nobody makes them smaller before.
  const kind = ['--platform', platform, '--dev', 'false', '--minify', String(!isForPhone)];
  const args = ['export:embed', ...kind, '--entry-file', entry, ...output];
  const env = { ...bundlerEnvironment, ...(isForPhone && { RUNS_WITHOUT_PHONE: '1' }) };
  await quietly(`Building the ${name} page`, expo, args, { env });
  build.write();
}

export function bundleForAndroid() {
  return quietly(
    'Bundling for Android',
    expo,
    ['export', '--platform', 'android', '--output-dir', 'dist/android'],
    {
      env: bundlerEnvironment,
    },
  );
}

export function generateAndroidProject() {
  return quietly(
    'Generating the Android project',
    expo,
    ['prebuild', '--platform', 'android', '--clean', '--no-install'],
    {
      env: bundlerEnvironment,
    },
  );
}

export async function checkPortIsFree(port) {
  await new Promise((resolve, reject) => {
    const probe = createServer();
    probe.once('error', () =>
      reject(
        new Problem(`Port ${port} is taken; stop what uses it or choose another with PORT=… npm start.`),
      ),
    );
    probe.listen(port, () => probe.close(resolve));
  });
}

/** The browser for the journeys: the one that CHROMIUM names, one on the PATH, or Debian's, installed where that is allowed. */
export async function findChromium() {
  const candidates = [process.env.CHROMIUM, ...['chromium', 'chromium-browser', 'google-chrome'].map(onPath)];
  const found = candidates.find((path) => path && existsSync(path));
  if (found) return found;
  if (process.env.CHROMIUM) throw new Problem(`CHROMIUM names ${process.env.CHROMIUM}, which is not there.`);
  const installed = await findProgram('chromium', 'chromium');
  if (installed) return installed;
  throw new Problem(
    'The journeys need Chromium: install it (Debian: apt-get install chromium) or name it with CHROMIUM=/path/to/it.',
  );
}

/** Where a program is, which comes from Debian's packages where they may be installed; empty when it is not to be had. */
export async function findProgram(program, ...packages) {
  if (!onPath(program) && process.getuid?.() === 0 && onPath('apt-get')) {
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    await quietly('Reading the package lists', 'apt-get', ['update'], { env });
    const install = ['install', '-y', '--no-install-recommends', ...packages];
    await quietly(`Installing ${packages.join(' and ')}`, 'apt-get', install, { env });
  }
  return onPath(program);
}

function onPath(program) {
  return spawnSync('sh', ['-c', `command -v ${program}`], { encoding: 'utf8' }).stdout.trim();
}
