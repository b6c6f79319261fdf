const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** A module runs when something first uses it, so that the start does not pay for screens that nobody has opened. */
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.assetExts.push('woff2');

module.exports = config;
