import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { dependencies } from '../../../package.json';

const root = join(__dirname, '../../..');

/** Other systems' and architectures' code, examples, and what stands there a second time. */
const IRRELEVANT =
  /(?:^|\/)(?:node_modules|ios|apple|lib|dist|build|example|oldarch|paper|devsupport)\/|IOS\.js$|\.d\.ts$/;

/** How a file says which module it declares: by a text, or by the name of a constant. */
const DECLARES = {
  codegen: /TurboModuleRegistry\s*\.get(?:Enforcing)?<\w+>\(\s*['"](\w+)/,
  expoModule: /^ {4}Name\("?(\w+)/m,
  reactMethods: /^(?=[\s\S]*@ReactMethod\b)[\s\S]*\bgetName\(\)[^"]*?(?:return|=) "?(\w+)/,
};

export interface DeclaredModule {
  kind: keyof typeof DECLARES;
  file: string;
  source: string;
}

/** Every native module that the app's packages bring along, by its name. */
export function findDeclarations(): Map<string, DeclaredModule> {
  const packages = Object.keys(dependencies).map((name) => join(root, 'node_modules', name));
  const native = packages.filter((folder) => existsSync(join(folder, 'android')) || folder.endsWith('/expo'));
  const found = new Map<string, DeclaredModule>();
  for (const folder of [
    join(root, 'node_modules/react-native/src/private'),
    ...native,
    join(root, 'modules'),
  ]) {
    for (const path of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
      if (!/(?:Native\w+\.[jt]s|\.(?:kt|java))$/.test(path) || IRRELEVANT.test(path)) continue;
      const file = join(folder, path);
      const source = readFileSync(file, 'utf8');
      for (const [kind, pattern] of Object.entries(DECLARES)) {
        const [, name] = pattern.exec(source) ?? [];
        const module = name && (textOf(name, source) ?? name);
        if (module && !found.has(module))
          found.set(module, { kind: kind as keyof typeof DECLARES, file, source });
      }
    }
  }
  return found;
}

const textOf = (constant: string, source: string) =>
  new RegExp(`\\b${constant} = "(\\w+)"`).exec(source)?.[1];
