/** Bundles for Android, generates the native project and looks whether it holds what the app relies on. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { bundleForAndroid, generateAndroidProject, installPackages, main, Problem, root } from './steps.mjs';

const permissions = [
  'INTERNET',
  'ACCESS_FINE_LOCATION',
  'CAMERA',
  'POST_NOTIFICATIONS',
  'REQUEST_INSTALL_PACKAGES',
];

await main(async () => {
  await installPackages();
  await bundleForAndroid();
  const bundles = readdirSync(join(root, 'dist/android/_expo/static/js/android'));
  await generateAndroidProject();
  const manifest = readFileSync(join(root, 'android/app/src/main/AndroidManifest.xml'), 'utf8');
  const gradle = readFileSync(join(root, 'android/app/build.gradle'), 'utf8');
  const activity = readFileSync(
    join(root, 'android/app/src/main/java/com/zevlora/app/MainActivity.kt'),
    'utf8',
  );
  const firebase = JSON.parse(readFileSync(join(root, 'firebase.json'), 'utf8'));
  const firebasePlugins = ['gms.google-services', 'firebase.crashlytics', 'firebase.firebase-perf'];
  const expected = {
    'Hermes bytecode': bundles.some((file) => file.endsWith('.hbc')),
    'the package id': gradle.includes("applicationId 'com.zevlora.app'"),
    'the root component': activity.includes('getMainComponentName(): String = "Zevlora"'),
    'the deep-link scheme': manifest.includes('android:scheme="zevlora"'),
    'the portrait lock': manifest.includes('android:screenOrientation="portrait"'),
    'the Firebase project': existsSync(join(root, 'android/app/google-services.json')),
    'the Firebase build steps': firebasePlugins.every((name) => gradle.includes(`'com.google.${name}'`)),
    'the icon of push messages': manifest.includes('com.google.firebase.messaging.default_notification_icon'),
    // Two packages name the colour; the build fails unless they name the same one.
    'one colour of push messages':
      /default_notification_color" android:resource="([^"]+)"/.exec(manifest)?.[1] ===
      firebase['react-native'].messaging_android_notification_color,
    ...Object.fromEntries(
      permissions.map((name) => [`the permission ${name}`, manifest.includes(`android.permission.${name}"`)]),
    ),
  };
  const missing = Object.keys(expected).filter((name) => !expected[name]);
  if (missing.length) throw new Problem(`The Android build lacks ${missing.join(', ')}.`);
  console.log(`The Android build holds all ${Object.keys(expected).length} things it must.`);
});
