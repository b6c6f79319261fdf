const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Android 7 and 8 load pages without encryption unless an app forbids it, and later ones only where it allows it. */
module.exports = (config, isAllowed) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$['android:usesCleartextTraffic'] = String(isAllowed);
    return project;
  });
