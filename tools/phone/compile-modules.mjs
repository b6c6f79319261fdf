/**
 * Compiles modules/ without Android's SDK, against the little that it uses of the platform and the libraries, and tries
 * whether it withstands what it is there for.
 */
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { filesBelow, findProgram, quietly, root } from '../steps.mjs';

const cache = join(root, '.cache/modules');
const sources = (folder, ending) => [...filesBelow(folder)].filter((file) => file.endsWith(ending));

/** Java wants a file for each class. */
function writeStubs() {
  let folder = '';
  let start = '';
  for (const line of readFileSync(join(root, 'tools/phone/platform-stubs.txt'), 'utf8').split('\n')) {
    if (line.startsWith('package ')) {
      start = line;
      folder = join(cache, 'stubs', ...line.slice(8, -1).split('.'));
      mkdirSync(folder, { recursive: true });
    } else if (line) {
      const [, name] = /(?:class|interface|enum) (\w+)/.exec(line);
      writeFileSync(join(folder, `${name}.java`), `${start}\n${line}\n`);
    }
  }
}

export async function compileModules() {
  const kotlinc = await findProgram('kotlinc', 'kotlin', 'default-jdk-headless');
  if (!kotlinc) {
    console.log('The native modules are not compiled: there is no kotlinc.');
    return;
  }
  rmSync(cache, { recursive: true, force: true });
  writeStubs();
  const java = ['modules', 'tools/phone', '.cache/modules'].flatMap((folder) =>
    sources(join(root, folder), '.java'),
  );
  const kotlin = [join(root, 'tools/phone/expo-stubs.kt'), ...sources(join(root, 'modules'), '.kt')];
  const classes = join(cache, 'classes');
  // Kotlin reads the Java that it calls, and leaves the compiling of it to Java.
  await quietly('Compiling the Kotlin modules', kotlinc, [
    '-Xnew-inference',
    '-d',
    classes,
    ...kotlin,
    ...java,
  ]);
  await quietly('Compiling the Java modules', 'javac', ['-cp', classes, '-d', classes, ...java]);
  await quietly('Attacking the modules', 'kotlin', ['-cp', classes, 'com.zevlora.webviews.Attacks']);
}
