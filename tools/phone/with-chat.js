const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const REGIONS = { US: 'us', EU: 'eu', AU: 'aus' };

/**
 * The chat service's SDK reads from the manifest which of its servers to ask. Its own plugin would also take over the
 * push messages, and so would the service that it declares: they belong to Firebase here.
 */
module.exports = (config, region) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      'io.intercom.android.sdk.server.region',
      `@integer/intercom_server_region_${REGIONS[region]}`,
    );
    const pushService = {
      'android:name': 'io.intercom.android.sdk.fcm.IntercomFcmMessengerService',
      'tools:node': 'remove',
    };
    application.service = [...(application.service ?? []), { $: pushService }];
    return project;
  });
