import { setMaxListeners } from 'node:events';
import { readFileSync } from 'node:fs';
import type { BrowserContext } from '@playwright/test';
import nitro from 'react-native-nitro-modules/package.json';
import { BRAND_PASCALCASE } from '../../src/constants/brand';
import type { Settings } from '../seal';
import { Engine } from './engine';
import { Emitter, makeExpoModules, SharedObject } from './native/expo';
import { NativeModules } from './native/modules';
import { makeNetwork } from './native/network';
import { Storage } from './native/storage';
import { system } from './native/system';
import { Drawing } from './screen/drawing';
import { WebPages } from './screen/web-pages';

export interface PhoneOptions {
  /** The app's scripts, bundled for Android. */
  bundle: string;
  settings: Settings;
  /** The name under which the bundle registers what it draws. */
  component?: string;
  /** Shows the pages of web views; without it they stay empty. */
  browser?: BrowserContext;
  /** The app as it ran before: what it has stored is still there. */
  before?: Phone;
  onDrawing?(): void;
  /** A module of the bundle runs, which each does once. */
  onModule?(id: number): void;
}

/** Runs the phone's scripts without a phone: whatever is native has a stand-in. */
export class Phone {
  readonly faults: string[];
  readonly storage: Storage;
  readonly engine = new Engine();
  readonly modules: NativeModules;
  readonly drawing: Drawing;
  readonly pages?: WebPages;
  // biome-ignore lint/suspicious/noExplicitAny: what scripts let the phone call.
  private readonly callable = new Map<string, () => any>();
  private readonly end = new AbortController();

  static async start(options: PhoneOptions): Promise<Phone> {
    const phone: Phone = new Phone(
      options,
      await Drawing.create({
        onDrawing: () => options.onDrawing?.(),
        onShown: (view) => view.name === 'RNCWebView' && phone.pages?.open(view),
        onGone: (view) => phone.pages?.close(view),
        onCommand: (view, command, args) => phone.pages?.command(view, command, args),
      }),
    );
    phone.install(options);
    phone.engine.run(readFileSync(options.bundle, 'utf8'), options.bundle);
    phone
      .call('AppRegistry')
      .runApplication(options.component ?? BRAND_PASCALCASE, { rootTag: 1, initialProps: {}, fabric: true });
    return phone;
  }

  private constructor(
    private readonly options: PhoneOptions,
    drawing: Drawing,
  ) {
    const { settings, browser, before } = options;
    // Each request and socket ends with the app.
    setMaxListeners(0, this.end.signal);
    this.faults = before?.faults ?? [];
    this.storage = before?.storage ?? new Storage();
    this.drawing = drawing;
    this.pages =
      browser &&
      new WebPages(
        browser,
        (view, type, payload) => drawing.send(view, type, payload),
        () => this.call('RNCWebViewMessagingModule'),
      );
    const answers = {
      ...system,
      NativeDOMCxx: { ...drawing.manager, linkRootNode: () => null },
      DdLogs: {
        errorWithError: (
          _: string,
          _kind: string,
          _message: string,
          stack: string,
          context: { error?: string },
        ) => this.faults.push([stack, context.error].join('\n')),
      },
      ExceptionsManager: {
        reportException: ({ message, stack }: { message: string; stack: { methodName: string }[] }) =>
          this.faults.push(
            [message, ...stack.slice(0, 8).map(({ methodName }) => methodName)].join('\n  in '),
          ),
      },
      ...makeNetwork((event, value) => this.emit(event, value), this.end.signal),
      ...makeExpoModules(settings),
      ...this.storage.answers,
      ...this.pages?.answers,
    };
    this.modules = new NativeModules(
      this.engine,
      answers,
      (fault) => this.faults.push(fault),
      before?.modules.calls,
    );
  }

  /** An event of the phone itself, for whoever listens. */
  emit(event: string, value?: unknown): void {
    if (!this.end.signal.aborted) this.call('RCTDeviceEventEmitter').emit(event, this.engine.take(value));
  }

  countRequests(path: string): number {
    const sent = this.modules.calls.filter(({ method }) => method === 'sendRequest');
    return sent.filter(({ args: [, url] }) => String(url).includes(path)).length;
  }

  /** As the phone ends an app whose memory it needs: without a word to it. */
  turnOff(): void {
    this.end.abort();
    this.engine.stop();
    this.pages?.closeAll();
  }

  startAgain(): Promise<Phone> {
    this.turnOff();
    return Phone.start({ ...this.options, before: this });
  }

  private call(name: string) {
    return this.callable.get(name)?.();
  }

  private install({ onModule }: PhoneOptions): void {
    const { global } = this.engine;
    const modules = new Proxy(
      {},
      { get: (_, name) => (typeof name === 'string' ? this.modules.get(name) : null) },
    );
    Object.assign(global, {
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, get: () => object) => this.callable.set(name, get),
      __turboModuleProxy: this.modules.get,
      nativeModuleProxy: modules,
      nativeFabricUIManager: this.drawing.manager,
      RN$LegacyInterop_UIManager_getConstants: () => this.engine.take({ ViewManagerNames: [] }),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => this.engine.take({}),
      // Animations then need no thread of their own.
      jest: {},
      expo: {
        modules,
        EventEmitter: Emitter,
        NativeModule: Emitter,
        SharedObject,
        SharedRef: SharedObject,
        getViewConfig: this.modules.getViewConfig,
        reloadAppAsync: async () => this.faults.push('The app has had to load itself anew.'),
      },
      NitroModulesProxy: {
        version: nitro.version,
        createHybridObject: () => ({ createMMKV: this.storage.createMMKV }),
      },
    });
    if (onModule) watchModules(global, onModule);
  }
}

/** The bundle defines its modules by a function of its own, which is caught as it is set up. */
function watchModules(global: Record<string, unknown>, onModule: (id: number) => void): void {
  type Define = (run: (...args: unknown[]) => unknown, id: number, ...rest: unknown[]) => void;
  let define: Define;
  Object.defineProperty(global, '__d', {
    get:
      (): Define =>
      (run, id, ...rest) =>
        define(
          (...args) => {
            onModule(id);
            return run(...args);
          },
          id,
          ...rest,
        ),
    set: (value: Define) => {
      define = value;
    },
  });
}
