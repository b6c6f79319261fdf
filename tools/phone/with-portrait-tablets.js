const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** From Android 16 on, tablets and unfolded phones keep to an app's orientation only where it declares this. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults).property = [
      {
        $: {
          'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
          'android:value': 'true',
        },
      },
    ];
    return project;
  });
