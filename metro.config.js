const { getDatadogExpoConfig } = require('@datadog/mobile-react-native/metro');
const { readSettings } = require('./tools/seal');

/** Expo's own, with an id in the phone's bundle by which the log service finds the source of an error. */
const config = getDatadogExpoConfig(__dirname);

/** A module runs when something first uses it, so that the start does not pay for screens that nobody has opened. */
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.assetExts.push('woff2');

/** `npm run phone` and the benchmark run the phone's scripts where no second thread can take the animations. */
if (process.env.RUNS_WITHOUT_PHONE) {
  config.resolver.resolveRequest = (context, name, platform) => {
    const isWorklets = name.startsWith('.') && context.originModulePath.includes('/react-native-worklets/');
    return context.resolveRequest(
      isWorklets ? { ...context, preferNativePlatform: false } : context,
      name,
      platform,
    );
  };
}

/** A package for players carries neither the gallery of components nor the sandbox's texts, which that shows. */
const environment = process.env.ZEVLORA_SETTINGS ?? 'sandbox';
if (environment !== 'sandbox' && readSettings(environment).predefinedEnv === 'production') {
  const resolveOthers = config.resolver.resolveRequest;
  config.resolver.resolveRequest = (context, name, platform) =>
    name.endsWith('/gallery/PhoneGallery')
      ? { type: 'empty' }
      : (resolveOthers ?? context.resolveRequest)(context, name, platform);
}

module.exports = config;
