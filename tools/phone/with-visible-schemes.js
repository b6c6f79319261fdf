const { withAndroidManifest } = require('expo/config-plugins');

/** Android tells an app only about those other apps whose links it has announced. */
module.exports = (config, schemes) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const intent = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [...(manifest.queries ?? []), { intent }];
    return project;
  });
