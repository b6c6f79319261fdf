/**
 * Runs a bundle for the phone up to its first drawing, without a phone: what is native answers with nothing. Prints the
 * ids of the modules that ran. Usage: node phone-start.mjs BUNDLE APP-CONFIG
 */
import { readFileSync } from 'node:fs';
import { runInThisContext } from 'node:vm';

const [, , bundle = '', appConfig = ''] = process.argv;
const write = process.stdout.write.bind(process.stdout);
const microtask = queueMicrotask;
const { now } = performance;
const time = now.bind(performance);

/** Can be called, constructed and asked for anything. */
function anything() {
  const target = () => {};
  return new Proxy(target, {
    get(_, key) {
      const own = Reflect.getOwnPropertyDescriptor(target, key);
      if (own && !['name', 'length'].includes(key)) return own.get ? own.get() : own.value;
      if (key === Symbol.toPrimitive) return () => 0;
      if (key === Symbol.iterator) return function* () {};
      return ['then', 'toJSON'].includes(key) ? undefined : anything();
    },
    apply: anything,
    construct: anything,
  });
}
const anyOf = (known = {}) => new Proxy({}, { get: (_, key) => known[key] ?? anything() });

const ran = [];
const callables = {};
const drawer = new Proxy(
  {},
  {
    get: (_, key) => () => {
      if (key === 'completeRoot') {
        write(JSON.stringify(ran), () => process.exit());
      }
      return {};
    },
  },
);
const scheduler = {
  unstable_now: time,
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_cancelCallback: clearTimeout,
  unstable_scheduleCallback(_, run) {
    const go = (step) => {
      const next = step(false);
      if (typeof next === 'function') setTimeout(go, 0, next);
    };
    return setTimeout(go, 0, run);
  },
};

delete globalThis.navigator;
delete globalThis.crypto;
Object.assign(globalThis, {
  global: globalThis,
  window: globalThis,
  self: globalThis,
  nativePerformanceNow: time,
  nativeLoggingHook() {},
  nativeRuntimeScheduler: scheduler,
  nativeFabricUIManager: drawer,
  nativeModuleProxy: anyOf(),
  RN$Bridgeless: true,
  RN$registerCallableModule: (name, get) => Object.assign(callables, { [name]: get }),
  __turboModuleProxy: (name) => (name === 'NativeMicrotasksCxx' ? { queueMicrotask: microtask } : anything()),
  __workletsModuleProxy: anything(),
  __reanimatedModuleProxy: anything(),
  __RUNTIME_KIND: 1,
  NitroModulesProxy: anyOf({
    version: JSON.parse(
      readFileSync(new URL('../node_modules/react-native-nitro-modules/package.json', import.meta.url)),
    ).version,
  }),
  requestAnimationFrame: (run) => setTimeout(() => run(time()), 16),
  cancelAnimationFrame: clearTimeout,
  expo: {
    modules: anyOf({
      ExponentConstants: { manifest: readFileSync(appConfig, 'utf8') },
      ExpoUpdates: anyOf({ manifestString: '{}' }),
    }),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    EventEmitter: class {},
    NativeModule: class {},
    SharedObject: class {},
    SharedRef: class {},
  },
  moduleRuns: (id) => ran.push(id),
});

const source = readFileSync(bundle, 'utf8').replaceAll(
  /^__d\((function\s*\w*\s*\([^)]*\)\s*\{)([\s\S]*?\},(\d+),\[[\d,]*\]\);?)$/gm,
  (_, head, rest, id) => `__d(${head}moduleRuns(${id});${rest}`,
);
runInThisContext(source, { filename: bundle });
callables
  .AppRegistry?.()
  .runApplication(process.argv[4] ?? 'main', { rootTag: 1, initialProps: {}, fabric: true });
setTimeout(() => {
  console.error('Nothing was drawn.');
  process.exit(1);
}, 10_000);
