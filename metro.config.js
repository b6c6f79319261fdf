const { getDatadogExpoConfig } = require('@datadog/mobile-react-native/metro');

/** Expo's own, with an id in the phone's bundle by which the log service finds the source of an error. */
const config = getDatadogExpoConfig(__dirname);

/** A module runs when something first uses it, so that the start does not pay for screens that nobody has opened. */
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.assetExts.push('woff2');

module.exports = config;
