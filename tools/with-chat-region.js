const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const REGIONS = { US: 'us', EU: 'eu', AU: 'aus' };

/**
 * The chat service's SDK reads from the manifest which of its servers to ask. Its own plugin would also take over the
 * push messages, which belong to Firebase here.
 */
module.exports = (config, region) =>
  withAndroidManifest(config, (project) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults),
      'io.intercom.android.sdk.server.region',
      `@integer/intercom_server_region_${REGIONS[region]}`,
    );
    return project;
  });
