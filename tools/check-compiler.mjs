/**
 * Names every component and hook that React Compiler leaves as it is written. It does so without a word, and the
 * code around them relies on values that stay the same between drawings. `'use no memo'` excuses one.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { availableParallelism } from 'node:os';
import { dirname, join, relative } from 'node:path';
import { isMainThread, parentPort, Worker, workerData } from 'node:worker_threads';
import { filesBelow, main, Problem, root } from './steps.mjs';

/** Compiling takes a while: a file that passed is looked at again only when it has changed. */
const passedFile = join(root, '.cache/compiled.json');

const { version } = createRequire(import.meta.url)('babel-plugin-react-compiler/package.json');
const digest = (path) =>
  createHash('sha256').update(version).update(path).update(readFileSync(path)).digest('base64');

function findSkipped(path) {
  const require = createRequire(import.meta.url);
  const skipped = [];
  const logEvent = (_file, { kind, fnLoc, detail, data }) => {
    if (kind !== 'CompileError' && kind !== 'PipelineError') return;
    const reason = detail?.reason ?? detail?.options?.reason ?? data;
    const line = detail?.loc?.start?.line ?? detail?.options?.details?.[0]?.loc?.start?.line;
    skipped.push({ path, line: line ?? fnLoc?.start.line, reason: String(reason).split('\n')[0] });
  };
  require('@babel/core').transformFileSync(path, {
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: { plugins: path.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [[require('babel-plugin-react-compiler'), { target: '19', logger: { logEvent } }]],
  });
  return skipped;
}

function findSkippedBeside(paths) {
  return new Promise((resolve, reject) => {
    const worker = new Worker(new URL(import.meta.url), {
      workerData: paths,
      resourceLimits: { maxYoungGenerationSizeMb: 128 },
    });
    worker.on('message', resolve).on('error', reject);
  });
}

if (!isMainThread) {
  // The compiler makes thousands of errors that it never throws.
  Error.stackTraceLimit = 0;
  parentPort.postMessage(workerData.flatMap(findSkipped));
} else {
  await main(async () => {
    const passed = new Set(existsSync(passedFile) ? JSON.parse(readFileSync(passedFile, 'utf8')) : []);
    const sources = [...filesBelow(join(root, 'src'))].filter((path) => /(?<!\.test)\.tsx?$/.test(path));
    const digests = new Map(sources.map((path) => [path, digest(path)]));
    const changed = sources.filter((path) => !passed.has(digests.get(path)));
    const workers = Math.min(availableParallelism(), Math.ceil(changed.length / 20));
    const shares = Array.from({ length: workers }, (_, share) =>
      changed.filter((_, index) => index % workers === share),
    );
    const skipped = (await Promise.all(shares.map(findSkippedBeside))).flat();
    for (const { path } of skipped) digests.delete(path);
    mkdirSync(dirname(passedFile), { recursive: true });
    writeFileSync(passedFile, JSON.stringify([...digests.values()]));
    if (!skipped.length) return;
    const list = skipped.map(({ path, line, reason }) => `${relative(root, path)}:${line} ${reason}`).sort();
    throw new Problem(`React Compiler leaves out:\n${list.join('\n')}`);
  });
}
