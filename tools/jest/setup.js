/** What every browser has and jsdom lacks. */
const { webcrypto } = require('node:crypto');
const { TextDecoder, TextEncoder } = require('node:util');

Object.defineProperty(globalThis, 'crypto', { value: webcrypto, configurable: true });
Object.assign(globalThis, {
  TextEncoder,
  TextDecoder,
  matchMedia: (query) => ({
    matches: false,
    media: query,
    addEventListener() {},
    removeEventListener() {},
    addListener() {},
    removeListener() {},
  }),
  ResizeObserver: class {
    observe() {}
    unobserve() {}
    disconnect() {}
  },
});

// The published icon fonts load themselves when first drawn; there is no font file to load here.
jest.mock('expo-font', () => ({ isLoaded: () => true, loadAsync: async () => {} }));

// Beside the journeys one drawing may take longer than the second that `waitFor` and `findBy` would give it.
require('@testing-library/dom').configure({ asyncUtilTimeout: 10_000 });
