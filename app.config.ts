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
  userInterfaceStyle: 'dark',
  platforms: ['android', 'web'],
  web: { bundler: 'metro', output: 'single' },
  extra: { build: sealSettings(readSettings(environment)) },
  android: {
    allowBackup: false,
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
  experiments: { reactCompiler: true },
};

export default config;
