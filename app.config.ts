import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Zevlora',
  slug: 'zevlora',
  version: '5.1.4',
  orientation: 'portrait',
  platforms: ['android', 'web'],
  web: { bundler: 'metro', output: 'single' },
  android: { package: 'com.zevlora.app' },
  experiments: { reactCompiler: true },
};
export default config;
