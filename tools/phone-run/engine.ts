import { constants, createContext, runInContext } from 'node:vm';

/** What scripts can use on a computer and not on the phone. */
const ABSENT = ['SharedArrayBuffer', 'Atomics', 'WebAssembly', 'Iterator'];
const ABSENT_FROM_INTL = [
  'PluralRules',
  'RelativeTimeFormat',
  'ListFormat',
  'DisplayNames',
  'Segmenter',
  'Locale',
  'DurationFormat',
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
    for (const name of ABSENT) delete global[name];
    for (const name of ABSENT_FROM_INTL) delete global.Intl[name];
    for (const [owner, name] of [
      [global.Array, 'fromAsync'],
      [global.Object, 'groupBy'],
      [global.Map, 'groupBy'],
    ]) {
      delete owner[name];
    }
    const start = performance.now();
    const now = () => performance.now() - start;
    const later = (run: (...values: unknown[]) => void, time = 0, ...values: unknown[]) => {
      const timer = setTimeout(() => {
        this.timers.delete(timer);
        if (!this.isStopped) run(...values);
      }, time);
      this.timers.add(timer);
      return timer;
    };
    const cancel = (timer: Timer) => {
      this.timers.delete(timer);
      clearTimeout(timer);
    };
    Object.assign(global, {
      global,
      window: global,
      self: global,
      nativePerformanceNow: now,
      queueMicrotask,
      atob,
      btoa,
      setTimeout: later,
      clearTimeout: cancel,
      setInterval: (run: () => void, time: number) => {
        const timer = setInterval(run, time);
        this.timers.add(timer);
        return timer;
      },
      clearInterval: cancel,
      requestAnimationFrame: (run: (time: number) => void) => later(() => run(now()), 16),
      cancelAnimationFrame: cancel,
      HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
      TextEncoder: class {
        encode = (text: string) => new global.Uint8Array(Buffer.from(text));
      },
      nativeRuntimeScheduler: makeScheduler(now, later, cancel),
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
    if (value instanceof Uint8Array) return new global.Uint8Array(value);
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

/** React hands its work over piece by piece, so that the phone can do something else in between. */
function makeScheduler(
  now: () => number,
  later: (run: () => void, time?: number) => Timer,
  cancel: (timer: Timer) => void,
) {
  return {
    unstable_now: now,
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_cancelCallback: cancel,
    unstable_scheduleCallback(_: number, work: (isLate: boolean) => unknown) {
      const go = (step: typeof work) => {
        const rest = step(false);
        if (typeof rest === 'function') later(() => go(rest as typeof work));
      };
      return later(() => go(work));
    },
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  };
}
