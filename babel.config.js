/** A phone's animation thread gets its functions as text as well. A browser has no such thread. */
const workletsForBrowser = () => ({
  plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
});

module.exports = (api) => {
  const isForBrowser = api.caller((caller) => caller?.platform) === 'web';
  const expo = [
    'babel-preset-expo',
    { 'react-compiler': {}, worklets: !isForBrowser, reanimated: !isForBrowser },
  ];
  // The last preset runs first.
  return { presets: isForBrowser ? [workletsForBrowser, expo] : [expo] };
};
