import { SCREEN } from '../screen/drawing';
import type { Answers } from './modules';

const window = { ...SCREEN, scale: 1, fontScale: 1, densityDpi: 160 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/** A Firebase project, as the build's settings name it. */
const project = {
  appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true, automaticResourceManagement: false },
  options: {
    appId: '1:0:android:0',
    apiKey: 'sandbox',
    projectId: 'sandbox',
    databaseURL: '',
    messagingSenderId: '0',
    storageBucket: '',
  },
};

/** A phone of its own kind that says yes to whatever it is asked. */
export const system: Answers = {
  PlatformConstants: {
    getConstants: () => ({
      isTesting: false,
      reactNativeVersion: { major: 0, minor: 86, patch: 3, prerelease: null },
      Version: 35,
      Release: '15',
      Serial: 'unknown',
      Fingerprint: 'unknown',
      Model: 'Phone',
      Brand: 'none',
      Manufacturer: 'none',
      uiMode: 'normal',
    }),
  },
  DeviceInfo: {
    getConstants: () => ({
      Dimensions: { windowPhysicalPixels: window, screenPhysicalPixels: window },
      isEdgeToEdge: true,
    }),
  },
  RNCSafeAreaContext: {
    getConstants: () => ({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...SCREEN } } }),
  },
  AppState: {
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
  },
  AccessibilityInfo: Object.fromEntries(
    ['isReduceMotionEnabled', 'isTouchExplorationEnabled', 'isInvertColorsEnabled', 'isGrayscaleEnabled'].map(
      (question) => [question, (tell: (isSo: boolean) => void) => tell(false)],
    ),
  ),
  I18nManager: {
    getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US' }),
  },
  Appearance: { getColorScheme: () => 'dark' },
  IntentAndroid: { getInitialURL: () => null, canOpenURL: () => true },
  PermissionsAndroid: {
    checkPermission: () => true,
    requestPermission: () => 'granted',
    requestMultiplePermissions: (names: string[]) =>
      Object.fromEntries(names.map((name) => [name, 'granted'])),
  },
  /** All of them are off. */
  NativeReactNativeFeatureFlagsCxx: {},
  NativeMicrotasksCxx: { queueMicrotask },
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (run: (deadline: object) => void) =>
      setTimeout(run, 1, { didTimeout: false, timeRemaining: () => 10 }),
    cancelIdleCallback: clearTimeout,
  },
  NativeRNFBTurboApp: {
    getConstants: () => ({ NATIVE_FIREBASE_APPS: [project], FIREBASE_RAW_JSON: '{}' }),
  },
  RNCDatePicker: {
    open: ({ maximumDate }: { maximumDate: number }) => ({ action: 'dateSetAction', timestamp: maximumDate }),
  },
  RNAppsFlyer: { initSdkWithPromise: () => 'Success' },
  NativeAnimatedModule: {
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
