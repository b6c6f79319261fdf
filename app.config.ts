import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import { readSettings, sealSettings } from './tools/seal';

/** Which operator the phone's build talks to: a file of settings/. */
const environment = process.env.ZEVLORA_SETTINGS ?? 'sandbox';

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
  extra: { build: sealSettings(readSettings(environment)) },
  android: {
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: './src/assets/images/adaptive-foreground.png',
      backgroundImage: './src/assets/images/adaptive-background.png',
      monochromeImage: './src/assets/images/adaptive-monochrome.png',
    },
    package: 'com.zevlora.app',
    permissions: [
      'INTERNET',
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'CAMERA',
      'POST_NOTIFICATIONS',
      'REQUEST_INSTALL_PACKAGES',
    ],
  },
  plugins: [
    ['expo-font', { fonts: ['./src/assets/fonts/Zevlora.ttf'] }],
    [
      'expo-splash-screen',
      { image: './src/assets/images/splash.png', imageWidth: 200, backgroundColor: '#000000' },
    ],
    ['expo-notifications', { icon: './src/assets/images/notification.png', color: '#FBCD2B' }],
  ],
  experiments: { reactCompiler: true },
};

export default config;
