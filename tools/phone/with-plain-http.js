const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Without it a release loads nothing but HTTPS. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$['android:usesCleartextTraffic'] = 'true';
    return project;
  });
