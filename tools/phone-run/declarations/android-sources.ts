import type { Declaration, Type } from './type';

interface ExpoModule {
  functions: Declaration;
  classes: string[];
  /** Of its views. */
  props: string[];
  events: string[];
}

/** What an Expo module's Kotlin offers. */
export function readExpoModule(source: string): ExpoModule {
  // The functions of the module itself stand at this depth, those of its classes and views deeper.
  const functions = source.matchAll(
    /^ {4}(Async)?Function(?:<[^(]*>)?\("(\w+)"\)(?: Coroutine)? \{(?:([^{}]*?)->)?/gm,
  );
  const names = (call: string) =>
    [...source.matchAll(new RegExp(`\\b${call}\\(([^)]*)\\)`, 'g'))].flatMap(([, list = '']) =>
      [...list.matchAll(/"(\w+)"/g)].map(([, name = '']) => name),
    );
  return {
    functions: new Map(
      [...functions].map(([, isAsync, name = '', list = '']) => {
        const params = splitParams(list).map(readKotlinParam);
        const needed = params.findLastIndex(({ isOptional }) => !isOptional) + 1;
        return [
          name,
          {
            params,
            omissible: params.length - needed,
            gives: { kind: 'nothing' },
            isAsync: Boolean(isAsync),
          },
        ];
      }),
    ),
    classes: [...source.matchAll(/^ {4}Class\("?(\w+)/gm)].map(([, name = '']) => name),
    props: names('Prop'),
    events: names('Events'),
  };
}

/** The methods that an older module in Java or Kotlin opens to scripts. */
export function readReactMethods(source: string): Declaration {
  const methods = source.matchAll(
    /@ReactMethod(?:\([^)]*\))?\s+(?:(?:public|override|final)\s+)*(fun|\S+)\s+(\w+)\(([^)]*)\)/g,
  );
  return new Map(
    [...methods].map(([, result, name = '', list = '']) => {
      const isAsync = /\bPromise\b/.test(list);
      const params = splitParams(list).map(result === 'fun' ? readKotlinParam : readJavaParam);
      return [name, { params, omissible: 0, gives: { kind: isAsync ? 'anything' : 'nothing' }, isAsync }];
    }),
  );
}

/** The promise that the native side settles is no argument of the script's. */
const splitParams = (list: string) =>
  list
    .split(/,(?![^:]*>)/)
    .map((param) => param.replaceAll(/\/\*.*?\*\//g, '').trim())
    .filter((param) => param && !/\bPromise\b/.test(param));

function readKotlinParam(param: string): Type {
  const type = param.slice(param.indexOf(':') + 1).trim();
  return { kind: kindOf(type), isOptional: type.endsWith('?') };
}

function readJavaParam(param: string): Type {
  const type = param.replace(/^(?:@\w+ |final )+/, '').split(/\s+/)[0] ?? '';
  return { kind: kindOf(type), isOptional: /^[A-Z]/.test(type) };
}

function kindOf(type: string): Type['kind'] {
  if (/^String\b/.test(type)) return 'string';
  if (/^[Bb]oolean\b/.test(type)) return 'boolean';
  if (/^(?:Int|Integer|int|Long|long|Double|double|Float|float)\b/.test(type)) return 'number';
  if (/^(?:List<|ReadableArray)/.test(type)) return 'list';
  if (/^(?:Map<|ReadableMap)/.test(type)) return 'object';
  if (/^Callback\b/.test(type)) return 'function';
  return 'anything';
}
