import type { ExpoConfig } from 'expo/config';
import { readSettings, type Settings } from '../seal';

jest.mock('../seal', () => ({ ...jest.requireActual('../seal'), readSettings: jest.fn() }));

const sandbox = jest.requireActual('../seal').readSettings('sandbox') as Settings;
const { common = {} } = sandbox.appConfig;

function configure(environment: string | undefined, appConfig: Settings['appConfig']): ExpoConfig {
  jest.mocked(readSettings).mockReturnValue({
    ...sandbox,
    appConfig,
    updates: { url: 'https://updates.example', certificate: './cert.pem' },
  });
  if (environment) process.env.ZEVLORA_SETTINGS = environment;
  else delete process.env.ZEVLORA_SETTINGS;
  let config: ExpoConfig | undefined;
  jest.isolateModules(() => {
    config = require('../../app.config').default;
  });
  return config as ExpoConfig;
}

const pluginsOf = ({ plugins = [] }: ExpoConfig) =>
  Object.fromEntries(plugins.map((plugin) => [plugin].flat()));

test("an operator's package speaks HTTPS alone and is signed with no key that everybody has", () => {
  const operator = pluginsOf(configure('operator', { common }));
  expect(operator['./tools/phone/with-plain-http']).toBe(false);
  expect(operator['./tools/phone/with-build-properties']).toEqual({
    'org.gradle.jvmargs': expect.stringContaining('MaxMetaspaceSize'),
    reactNativeArchitectures: 'armeabi-v7a,arm64-v8a',
  });
  expect(pluginsOf(configure(undefined, { common }))['./tools/phone/with-plain-http']).toBe(true);
});

test('links and the channel of updates are found where the app finds its configuration', () => {
  const { android, updates } = configure('operator', {
    production: {
      deeplinkingPrefixes: ['https://casino.example'],
      codepush: { deploymentKey: { android: 'stable' } },
    },
    common: { host: 'https://api.example' },
  });
  expect(android?.intentFilters?.[0]?.data).toEqual([{ scheme: 'https', host: 'casino.example' }]);
  expect(updates).toMatchObject({
    requestHeaders: { 'expo-channel-name': 'stable' },
    codeSigningCertificate: './cert.pem',
  });
});
