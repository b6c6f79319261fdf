import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const root = join(__dirname, '..');
const system = { darwin: 'osx-bin', win32: 'win64-bin' }[process.platform as string] ?? 'linux64-bin';
const hermes = join(root, 'node_modules/hermes-compiler/hermesc', system, 'hermesc');

/** Kilobytes of the phone's bytecode that run before something is drawn. */
export function sizeBeforeFirstDrawing(page: string, component: string): number {
  const bundle = join(root, `dist/${page}/index.js`);
  const folder = mkdtempSync(join(tmpdir(), 'phone-code-'));
  const [config, source, bytecode] = ['config.json', 'start.js', 'start.hbc'].map((name) =>
    join(folder, name),
  );
  try {
    const expo = join(root, 'node_modules/.bin/expo');
    const options = { cwd: root, encoding: 'utf8', maxBuffer: 1e8 } as const;
    writeFileSync(config ?? '', execFileSync(expo, ['config', '--json'], options));
    const start = join(__dirname, 'phone-start.mjs');
    const ran = new Set<number>(
      JSON.parse(execFileSync('node', [start, bundle, config ?? '', component], options)),
    );
    const modules = readFileSync(bundle, 'utf8').split(/^(?=__[dr]\()/m);
    const idOf = (module: string) => Number(module.match(/,(\d+),\[[\d,]*\]\);?\s*$/)?.[1]);
    writeFileSync(source ?? '', modules.filter((module) => ran.has(idOf(module))).join(''));
    execFileSync(hermes, ['-emit-binary', '-O', '-w', '-out', bytecode ?? '', source ?? '']);
    return statSync(bytecode ?? '').size / 1024;
  } finally {
    rmSync(folder, { recursive: true });
  }
}
