/** Bundles for Android, generates the native project and looks whether it holds what the app relies on. */
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { compileModules } from './phone/compile-modules.mjs';
import { bundleForAndroid, generateAndroidProject, installPackages, main, Problem, root } from './steps.mjs';

/** All that the app may ask the phone for, and what it is for. */
const permissions = {
  INTERNET: 'every request',
  ACCESS_COARSE_LOCATION: 'Android wants it beside the fine one',
  ACCESS_FINE_LOCATION: 'the check that a player is where the licence holds',
  'com.google.android.gms.permission.AD_ID': 'the advertisement that brought a player',
  ACCESS_NETWORK_STATE: 'whether there is a connection',
  ACCESS_WIFI_STATE: 'of which kind it is',
  CAMERA: 'photos of documents, the check of identity',
  RECORD_AUDIO: 'the check of identity, which may be a video call',
  MODIFY_AUDIO_SETTINGS: 'without it a page hears nothing from the microphone',
  POST_NOTIFICATIONS: 'push messages',
  VIBRATE: 'push messages',
  WAKE_LOCK: 'push messages to a sleeping phone',
  RECEIVE_BOOT_COMPLETED: 'planned notices after a restart of the phone',
  REQUEST_INSTALL_PACKAGES: 'updates of the app by itself',
  READ_EXTERNAL_STORAGE: 'attachments of the chat, up to Android 12',
  WRITE_EXTERNAL_STORAGE: 'photos by the camera, up to Android 9',
};

const read = (path) => readFileSync(join(root, path), 'utf8');

function findPermissions(manifest) {
  const lines = manifest.match(/<uses-permission\s[^>]+>/g) ?? [];
  return lines
    .filter((line) => !line.includes('tools:node="remove"'))
    .map((line) => /"(?:android\.permission\.)?([^"]+)"/.exec(line)[1]);
}

function findLinked(command) {
  const args = [command, '--json', '--platform', 'android'];
  const { stdout } = spawnSync(join(root, 'node_modules/.bin/expo-modules-autolinking'), args, { cwd: root });
  return JSON.parse(stdout);
}

/** The application of a player's package, as the least settings that the README asks for make it. */
function readOperatorApplication() {
  const file = join(root, 'settings/check.json');
  const { common } = JSON.parse(read('settings/sandbox.json')).appConfig;
  const needed = [
    'storeUrl',
    'deeplinkingPrefixes',
    'host',
    'defaultBrandWebsiteUrl',
    'brandWebsiteUrlPattern',
    'API_AUTH_TOKEN',
    'API_AUTH_CLIENT',
    'SECRET_KEY',
  ];
  const settings = {
    env: 'production',
    predefinedEnv: 'production',
    partnerID: 'check',
    labelID: 'check',
    passphrase: 'check',
    appConfig: { common: Object.fromEntries(needed.map((name) => [name, common[name]])) },
  };
  writeFileSync(file, JSON.stringify(settings));
  try {
    const { stdout, stderr } = spawnSync(
      join(root, 'node_modules/.bin/expo'),
      ['config', '--type', 'introspect', '--json'],
      { cwd: root, encoding: 'utf8', env: { ...process.env, ZEVLORA_SETTINGS: 'check', EXPO_OFFLINE: '1' } },
    );
    if (!stdout) throw new Problem(`Settings made after the README's table do not do:\n${stderr}`);
    return JSON.parse(stdout)._internal.modResults.android.manifest.manifest.application[0].$;
  } finally {
    rmSync(file);
  }
}

/** What the packages ask for; an SDK that one of them fetches for the build may want more. */
function findPermissionsOfPackages(libraries) {
  const folders = [
    ...Object.values(libraries).map(({ platforms }) => platforms.android.sourceDir),
    ...findLinked('resolve').modules.flatMap(({ projects }) => projects.map(({ sourceDir }) => sourceDir)),
  ];
  return folders
    .map((folder) => join(folder, 'src/main/AndroidManifest.xml'))
    .filter(existsSync)
    .flatMap((manifest) => findPermissions(readFileSync(manifest, 'utf8')));
}

/** The manifests that their libraries write anew whenever Gradle runs. */
function findRewrittenManifests(libraries) {
  return Object.values(libraries)
    .map(({ platforms }) => relative(root, platforms.android.sourceDir))
    .filter((folder) => existsSync(join(root, folder, 'build.gradle')))
    .filter((folder) => /manifest\w*\.write\(/i.test(read(`${folder}/build.gradle`)))
    .map((folder) => `${folder}/src/main/AndroidManifest.xml`);
}

await main(async () => {
  await installPackages();
  await compileModules();
  await bundleForAndroid();
  const bundleFolder = 'dist/android/_expo/static/js/android';
  const bundles = readdirSync(join(root, bundleFolder));
  await generateAndroidProject();
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const gradle = read('android/app/build.gradle');
  const properties = read('android/gradle.properties');
  const activity = read('android/app/src/main/java/com/zevlora/app/MainActivity.kt');
  const firebase = JSON.parse(read('firebase.json'))['react-native'];
  const application = /<application [^>]+>/.exec(manifest)?.[0] ?? '';
  const release = gradle.slice(gradle.indexOf('buildTypes {')).split(/\n {8}release \{/)[1] ?? '';
  const firebasePlugins = ['gms.google-services', 'firebase.crashlytics', 'firebase.firebase-perf'];
  const backupAnswers = ['allowBackup="false"', 'fullBackupContent="false"', 'dataExtractionRules="@xml/'];
  const libraries = findLinked('react-native-config').dependencies;
  const asked = new Set([...findPermissions(manifest), ...findPermissionsOfPackages(libraries)]);
  const webViews = libraries['react-native-webview'].platforms.android.packageImportPath;

  const expected = {
    'Hermes bytecode': bundles.some((file) => file.endsWith('.hbc')),
    'the package id': gradle.includes("applicationId 'com.zevlora.app'"),
    'a version code that grows': Number(/versionCode (\d+)/.exec(gradle)?.[1]) > 5_000_000,
    'the signing of releases': /^\s*signingConfig signingConfigs\.release$/m.test(release),
    'the processors of phones and emulators': /^reactNativeArchitectures=armeabi-v7a,arm64-v8a,x86_64$/m.test(
      properties,
    ),
    'room for Gradle':
      Number(/^org\.gradle\.jvmargs=.*MaxMetaspaceSize=(\d+)m/m.exec(properties)?.[1]) > 1024,
    'a runtime version that Gradle leaves as it is': findRewrittenManifests(libraries).every((file) =>
      read('.fingerprintignore').includes(file),
    ),
    'the key of the sandbox': /^ZEVLORA_KEYSTORE=debug\.keystore$/m.test(properties),
    'the way to the sandbox': application.includes('usesCleartextTraffic="true"'),
    'the refusal of plain HTTP in a package for players':
      readOperatorApplication()['android:usesCleartextTraffic'] === 'false',
    'the id of the bundle': bundles.some((file) =>
      read(`${bundleFolder}/${file}`).includes('datadog-debug-id-'),
    ),
    'the root component': activity.includes('getMainComponentName(): String = "Zevlora"'),
    'the deep-link scheme': manifest.includes('android:scheme="zevlora"'),
    'the end of a link that was followed': activity.includes(
      'if (savedInstanceState != null || isComingBack)',
    ),
    'the newest link': /fun onNewIntent\(.*\{\s*setIntent\(intent\)\s*super\.onNewIntent/.test(activity),
    'the way to mail and telephone': ['mailto', 'tel'].every((scheme) =>
      manifest.includes(`android:scheme="${scheme}"`),
    ),
    'the portrait lock': manifest.includes('android:screenOrientation="portrait"'),
    'the portrait lock of tablets': manifest.includes('ALLOW_RESTRICTED_RESIZABILITY" android:value="true"'),
    'the refusal of backups': backupAnswers.every((answer) => application.includes(`android:${answer}`)),
    // The attribution SDK answers otherwise, and the build stops unless the app insists.
    'the last word on backups': /tools:replace="[^"]*allowBackup[^"]*dataExtraction/.test(application),
    'the guarded web view': webViews.includes('GuardedWebViewPackage'),
    'the Firebase project': existsSync(join(root, 'android/app/google-services.json')),
    'the Firebase build steps': firebasePlugins.every((name) => gradle.includes(`'com.google.${name}'`)),
    'the icon of push messages': manifest.includes('com.google.firebase.messaging.default_notification_icon'),
    // Two packages name the colour; the build fails unless they name the same one.
    'one colour of push messages':
      /default_notification_color" android:resource="([^"]+)"/.exec(manifest)?.[1] ===
      firebase.messaging_android_notification_color,
    ...Object.fromEntries(
      Object.keys(permissions).map((name) => [`the permission ${name}`, asked.has(name)]),
    ),
  };
  const missing = Object.keys(expected).filter((name) => !expected[name]);
  if (missing.length) throw new Problem(`The Android build lacks ${missing.join(', ')}.`);
  const needless = [...asked].filter((name) => !(name in permissions));
  if (needless.length) {
    throw new Problem(
      `The Android build asks for ${needless.join(', ')}, which nothing needs: block it in app.config.ts, or say here what for.`,
    );
  }
  console.log(`The Android build holds all ${Object.keys(expected).length} things it must.`);
});
