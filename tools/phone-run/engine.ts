import { constants, createContext, runInContext } from 'node:vm';

/** What scripts can use on a computer and not on the phone. */
const ABSENT = [
  'SharedArrayBuffer',
  'Atomics',
  'WebAssembly',
  'Iterator',
  'Array.fromAsync',
  'Object.groupBy',
  'Map.groupBy',
  'Intl.PluralRules',
  'Intl.RelativeTimeFormat',
  'Intl.ListFormat',
  'Intl.DisplayNames',
  'Intl.Segmenter',
  'Intl.Locale',
  'Intl.DurationFormat',
];

type Timer = ReturnType<typeof setTimeout>;

/** A script engine of its own, which knows as much of the world as the phone's. */
export class Engine {
  // biome-ignore lint/suspicious/noExplicitAny: whatever scripts leave there.
  readonly global: any = createContext(constants.DONT_CONTEXTIFY);
  private readonly timers = new Set<Timer>();
  private isStopped = false;

  constructor() {
    const { global } = this;
    for (const path of ABSENT) {
      const [owner = '', name] = path.split('.');
      if (name) delete global[owner][name];
      else delete global[owner];
    }
    const start = performance.now();
    const now = () => performance.now() - start;
    const keep = (timer: Timer) => {
      this.timers.add(timer);
      return timer;
    };
    const later = (run: (...values: unknown[]) => void, time = 0, ...values: unknown[]) =>
      keep(setTimeout(() => this.isStopped || run(...values), time));
    Object.assign(global, {
      global,
      window: global,
      self: global,
      nativePerformanceNow: now,
      atob,
      btoa,
      setTimeout: later,
      clearTimeout,
      setInterval: (run: () => void, time: number) => keep(setInterval(run, time)),
      clearInterval,
      requestAnimationFrame: (run: (time: number) => void) => later(() => run(now()), 16),
      cancelAnimationFrame: clearTimeout,
      HermesInternal: { hasPromise: () => true },
      TextEncoder: class {
        encode = (text: string) => new global.Uint8Array(Buffer.from(text));
      },
      nativeRuntimeScheduler: makeScheduler(now, later),
    });
  }

  run(source: string, filename: string): void {
    runInContext(source, this.global, { filename });
  }

  /** What comes from outside is copied, as on its way over the phone's bridge: a list made here is no list there. */
  take(value: unknown): unknown {
    const { global } = this;
    if (value instanceof Promise) {
      return new global.Promise((settle: (value: unknown) => void, fail: (error: unknown) => void) =>
        value.then(
          (result) => settle(this.take(result)),
          (error) => fail(Object.assign(new global.Error(error.message), { code: error.code })),
        ),
      );
    }
    if (Array.isArray(value)) return global.Array.from(value, (item: unknown) => this.take(item));
    if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value;
    const copy = new global.Object();
    for (const [name, item] of Object.entries(value)) copy[name] = this.take(item);
    return copy;
  }

  stop(): void {
    this.isStopped = true;
    for (const timer of this.timers) clearTimeout(timer);
  }
}

/** React hands its work over piece by piece. In React's own way the pieces would leave no time for anything else. */
function makeScheduler(now: () => number, later: (run: () => void) => Timer) {
  const schedule = (_: number, work: () => unknown): Timer =>
    later(() => {
      const rest = work();
      if (typeof rest === 'function') schedule(_, rest as typeof work);
    });
  return {
    unstable_now: now,
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_cancelCallback: clearTimeout,
    unstable_scheduleCallback: schedule,
  };
}
