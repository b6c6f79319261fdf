/** `npm test`: types, lint and unit tests, and beside them a player's journeys in a real browser. */
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { makeJourneys } from './journeys.mjs';
import { checkNode, installPackages, main, quietly, root } from './steps.mjs';

const bin = (name) => join(root, 'node_modules/.bin', name);

async function checkCode() {
  await quietly('Checking types', bin('tsc'), ['--project', '.']);
  await quietly('Checking lint and import directions', bin('biome'), ['check', '--error-on-warnings', '.']);
  await quietly('Looking for what nobody reads', bin('knip'));
  await quietly('Checking what React Compiler leaves out', process.execPath, ['tools/check-compiler.mjs']);
  await quietly('Checking the page of flows', bin('tsx'), ['tools/flows.ts', '--check']);
  // The journeys beside them take most of the cores, and longer.
  const workers = Math.max(2, Math.floor(availableParallelism() / 4));
  await quietly('Unit tests', bin('jest'), ['--silent', `--maxWorkers=${workers}`]);
}

await main(async () => {
  checkNode();
  await installPackages();
  await Promise.all([checkCode(), makeJourneys()]);
});
