import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Phone } from '../tools/phone-run/phone';
import { readSettings } from '../tools/seal';

const root = join(__dirname, '..');
const system = { darwin: 'osx-bin', win32: 'win64-bin' }[process.platform as string] ?? 'linux64-bin';
const hermes = join(root, 'node_modules/hermes-compiler/hermesc', system, 'hermesc');

/** Kilobytes of the phone's bytecode that run before something is drawn. */
export async function sizeBeforeFirstDrawing(page: string, component: string): Promise<number> {
  const bundle = join(root, `dist/${page}/index.js`);
  const ran = await findModulesOfStart(bundle, component);
  const modules = readFileSync(bundle, 'utf8').split(/^(?=__[dr]\()/m);
  const idOf = (module: string) => Number(module.match(/,(\d+),\[[\d,]*\]\);?\s*$/)?.[1]);
  const folder = mkdtempSync(join(tmpdir(), 'phone-code-'));
  const source = join(folder, 'start.js');
  const bytecode = join(folder, 'start.hbc');
  try {
    writeFileSync(source, modules.filter((module) => ran.has(idOf(module))).join(''));
    execFileSync(hermes, ['-emit-binary', '-O', '-w', '-out', bytecode, source]);
    return statSync(bytecode).size / 1024;
  } finally {
    rmSync(folder, { recursive: true });
  }
}

async function findModulesOfStart(bundle: string, component: string): Promise<Set<number>> {
  const ran = new Set<number>();
  const settings = readSettings('sandbox');
  let finish = (_: Set<number>) => {};
  const drawn = new Promise<Set<number>>((resolve) => {
    finish = resolve;
  });
  const phone = await Phone.start({
    bundle,
    settings,
    component,
    onModule: (id) => ran.add(id),
    onDrawing: () => finish(new Set(ran)),
  });
  const modules = await drawn;
  phone.turnOff();
  return modules;
}
