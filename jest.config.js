const { readSettings, sealSettings } = require('./tools/seal');

/** Unit tests run on the browser forms of the platform layer, so that storage, ciphers and frames are real. */
module.exports = {
  preset: 'jest-expo/web',
  testEnvironmentOptions: { html: pageWithSettings() },
  // Beside the journeys a test may wait long for its turn.
  testTimeout: 30_000,
  setupFiles: ['<rootDir>/tools/jest/setup.js'],
  testMatch: ['<rootDir>/{src,packages,sandbox,tools}/**/*.test.{js,ts,tsx}'],
  moduleNameMapper: {
    // A test may start the sandbox's sockets, which need the server form of this package.
    '^ws$': require.resolve('ws', { paths: [require.resolve('engine.io')] }),
    // Requests leave from Node, which may set every header.
    '^#/platform/http$': '<rootDir>/src/platform/http/index.ts',
    '^#/(.*)$': '<rootDir>/src/$1',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(expo.*|@expo.*|@react-native.*|react-native.*|@react-navigation|@noble|@preact|@shopify|lottie-react-native|htmlparser2|domhandler|domutils|entities|dom-serializer|domelementtype|intl-messageformat|@formatjs|date-fns|@date-fns|json-rules-engine|jsonpath-plus|eventemitter2|axios|socket.io-client|fe-constants|connect-fe-thrilltech)/)',
  ],
};

/** As the server hands it out: the build's settings stand in the page. */
function pageWithSettings() {
  const settings = JSON.stringify(sealSettings(readSettings('sandbox')));
  return `<!doctype html><script id="build-settings" type="application/json">${settings}</script>`;
}
