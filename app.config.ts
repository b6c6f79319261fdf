import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import paymentApps from './src/ui/outside-pages/upi-apps.json';
import { readSettings, sealSettings } from './tools/seal';

/** Which operator the phone's build talks to: a file of settings/. */
const environment = process.env.ZEVLORA_SETTINGS ?? 'sandbox';

/** One face for each weight that the screens use. */
const textFaces = Object.entries({
  400: '400Regular',
  500: '500Medium',
  600: '600SemiBold',
  700: '700Bold',
  900: '900Black',
}).map(([weight, face]) => ({
  weight: Number(weight),
  path: `./node_modules/@expo-google-fonts/bitter/${face}/Bitter_${face}.ttf`,
}));

const settings = readSettings(environment);
/** Joined as the app joins them. */
const { deeplinkingPrefixes = [], codepush } = {
  ...settings.appConfig[settings.env],
  ...settings.appConfig.common,
};

if (settings.updates && !settings.updates.certificate) {
  throw new Error(
    `settings/${environment}.json names updates without a certificate: the app would run scripts that anybody may have written.`,
  );
}

/** Scripts over the air, signed by the operator. */
const updates: Pick<ExpoConfig, 'updates' | 'runtimeVersion'> = settings.updates
  ? {
      runtimeVersion: { policy: 'fingerprint' },
      updates: {
        url: settings.updates.url,
        codeSigningCertificate: settings.updates.certificate,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        requestHeaders: { 'expo-channel-name': codepush?.deploymentKey?.android ?? '' },
        // The app asks by itself.
        checkAutomatically: 'NEVER',
      },
    }
  : { updates: { enabled: false } };

/**
 * The sandbox is tried on emulators too. It has no certificate to speak HTTPS with, and its package is signed with the
 * key that the generated project brings along.
 */
const isSandbox = environment === 'sandbox';
const phoneProcessors = 'armeabi-v7a,arm64-v8a';
/** The generated project allows 512 MB for classes, too little for so many libraries built from source. */
const gradleMemory = { 'org.gradle.jvmargs': '-Xmx4g -XX:MaxMetaspaceSize=1536m' };
const buildProperties = isSandbox
  ? {
      ...gradleMemory,
      reactNativeArchitectures: `${phoneProcessors},x86_64`,
      ZEVLORA_KEYSTORE: 'debug.keystore',
      ZEVLORA_KEYSTORE_PASSWORD: 'android',
      ZEVLORA_KEY_ALIAS: 'androiddebugkey',
      ZEVLORA_KEY_PASSWORD: 'android',
    }
  : { ...gradleMemory, reactNativeArchitectures: phoneProcessors };

/** What Firebase collects before the app has started it is set in firebase.json. */
const googleServicesFile = settings.modulesSupport.firebase ? settings.googleServicesFile : undefined;
const firebasePlugins = googleServicesFile
  ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics', '@react-native-firebase/perf']
  : [];

/** Links of the website that the phone hands to the app. */
const websites = deeplinkingPrefixes
  .filter((prefix) => /^https?:/.test(prefix))
  .map((prefix) => new URL(prefix))
  .map(({ protocol, hostname, port }) => ({
    scheme: protocol.slice(0, -1),
    host: hostname,
    port: port || undefined,
  }));

const config: ExpoConfig = {
  name: 'Zevlora',
  slug: 'zevlora',
  scheme: 'zevlora',
  version,
  orientation: 'portrait',
  icon: './src/assets/images/icon.png',
  userInterfaceStyle: 'dark',
  platforms: ['android', 'web'],
  web: { bundler: 'metro', output: 'single' },
  ...updates,
  extra: { build: sealSettings(settings) },
  android: {
    adaptiveIcon: {
      foregroundImage: './src/assets/images/adaptive-foreground.png',
      backgroundImage: './src/assets/images/adaptive-background.png',
      monochromeImage: './src/assets/images/adaptive-monochrome.png',
    },
    package: 'com.zevlora.app',
    googleServicesFile,
    intentFilters: [{ action: 'VIEW', autoVerify: true, category: ['BROWSABLE', 'DEFAULT'], data: websites }],
    permissions: [
      'INTERNET',
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'CAMERA',
      // Without it a page gets no sound from the microphone.
      'MODIFY_AUDIO_SETTINGS',
      'POST_NOTIFICATIONS',
      'REQUEST_INSTALL_PACKAGES',
    ],
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
  },
  plugins: [
    './tools/phone/with-main-component',
    './tools/phone/with-version-code',
    './tools/phone/with-release-signing',
    ['./tools/phone/with-build-properties', buildProperties],
    ['./tools/phone/with-plain-http', isSandbox],
    './tools/phone/with-links-followed-once',
    './tools/phone/with-no-backup',
    './tools/phone/with-portrait-tablets',
    ['./tools/phone/with-chat', settings.chatRegion ?? 'US'],
    [
      './tools/phone/with-visible-schemes',
      [...paymentApps.map(({ scheme }) => scheme.replace('://', '')), 'market', 'mailto', 'tel'],
    ],
    [
      'expo-font',
      {
        fonts: ['./src/assets/fonts/Zevlora.ttf'],
        android: { fonts: [{ fontFamily: 'Bitter', fontDefinitions: textFaces }] },
      },
    ],
    [
      'expo-splash-screen',
      { image: './src/assets/images/splash.png', imageWidth: 200, backgroundColor: '#000000' },
    ],
    ['expo-notifications', { icon: './src/assets/images/notification.png', color: '#FBCD2B' }],
    ...firebasePlugins,
  ],
  experiments: { reactCompiler: true },
};

export default config;
