/*
 * Holds the answers of modules whose replies are constants or simple rules and need nothing from
 * the running phone. Sizes derive from SCREEN, so scripts are told the same screen that the checks
 * on views go by. NativeModules calls the functions here by module and method name.
 */
import { SCREEN } from '../screen/drawing';
import type { Answers } from './modules';

const insets = { top: 0, right: 0, bottom: 0, left: 0 };
/**
 * At scale 1 a physical pixel equals a layout unit, so SCREEN needs no conversion.
 */
const window = { ...SCREEN, scale: 1, fontScale: 1 };

/** A Firebase project, as the build's settings name it. */
const project = { appConfig: { name: '[DEFAULT]' }, options: {} };

/** A phone of its own kind that says yes to whatever it is asked. */
export const system: Answers = {
  PlatformConstants: { getConstants: () => ({ Version: 35 }) },
  DeviceInfo: {
    getConstants: () => ({ Dimensions: { windowPhysicalPixels: window, screenPhysicalPixels: window } }),
  },
  RNCSafeAreaContext: {
    getConstants: () => ({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...SCREEN } } }),
  },
  AppState: { getConstants: () => ({ initialAppState: 'active' }) },
  PermissionsAndroid: { requestPermission: () => 'granted' },
  /** All of them are off. */
  NativeReactNativeFeatureFlagsCxx: {},
  NativeMicrotasksCxx: { queueMicrotask },
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (run: () => void) => setTimeout(run, 1),
    cancelIdleCallback: clearTimeout,
  },
  NativeRNFBTurboApp: { getConstants: () => ({ NATIVE_FIREBASE_APPS: [project] }) },
  RNCDatePicker: {
    // Picks the latest date allowed by passing maximumDate back as the timestamp.
    open: ({ maximumDate }: { maximumDate: number }) => ({ action: 'dateSetAction', timestamp: maximumDate }),
  },
  NativeAnimatedModule: {
    // No steps in between are reported, just the end, after 16 ms a frame: 30 frames take 480 ms,
    // and a missing list counts as 20 frames, or 320 ms. With iterations at -1 no end is reported.
    startAnimatingNode(_: number, _node: number, { frames, toValue, iterations }: Animation, end: OnEnd) {
      if (iterations !== -1) setTimeout(end, (frames?.length ?? 20) * 16, { finished: true, value: toValue });
    },
  },
};

interface Animation {
  frames?: number[];
  toValue?: number;
  iterations?: number;
}

type OnEnd = (result: { finished: boolean; value?: number }) => void;
