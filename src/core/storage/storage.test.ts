/*
 * Runs the storage modules through simulated starts of the app. `start` loads them afresh, while
 * `localStorage` carries the kept values from one start to the next. Two tests replace a platform
 * module before starting, to see what remains usable when the phone's store or its key fails.
 */
import type { AppSettings } from './kept';

/** The stores open when their module loads, so each start of the app is a fresh set of modules. */
function start(): {
  getAppSettingsFromStorage: () => AppSettings;
  ClientId: { get(): string };
  stores: typeof import('./stores');
} {
  // Without this, `require` would return the modules already loaded, with their open stores and
  // the remembered client id. The three modules loaded next share one new instance of `./stores`.
  jest.resetModules();
  return {
    stores: require('./stores'),
    ...require('./app-settings'),
    ...require('./client-id'),
  };
}

beforeEach(() => localStorage.clear());
// Mocks set with `doMock` outlast `resetModules`, so they are taken back here for the next test.
afterEach(() => {
  jest.dontMock('#/platform/key-value-store');
  jest.dontMock('#/platform/secure-key');
});

test('the installation keeps its id', () => {
  const id = start().ClientId.get();
  expect(id).toMatch(/^[\w-]{10}$/);
  expect(start().ClientId.get()).toBe(id);
});

// The first text fails in `JSON.parse`; the other two parse, but are no settings record.
test.each(['{"language":', 'null', '[]'])('unreadable settings %s are dropped', (text) => {
  start().stores.MMKVStorage.set('appSettings', text);
  const { getAppSettingsFromStorage, stores } = start();
  expect(getAppSettingsFromStorage()).toEqual({});
  // The bad entry itself is gone, not merely ignored.
  expect(stores.MMKVStorage.getAllKeys()).toEqual([]);
});

test('the stores are apart, and a value is read as what it was written', () => {
  const { MMKVStorage, MMKVEncryptedStorage, MMKVGamesStorage } = start().stores;
  MMKVStorage.set('sessionStartTime', 5);
  MMKVEncryptedStorage.set('accessToken', '5');
  // Clearing comes after the writes to the other two stores, so the checks below show that it
  // leaves them alone.
  MMKVGamesStorage.clearAll();
  expect(MMKVStorage.getNumber('sessionStartTime')).toBe(5);
  // @ts-expect-error It is no text.
  expect(MMKVStorage.getString('sessionStartTime')).toBeUndefined();
  expect(MMKVEncryptedStorage.getAllKeys()).toEqual(['accessToken']);
});

test('without the library the app runs on, with one id for as long as it runs', () => {
  jest.doMock('#/platform/key-value-store', () => ({
    openKeyValueStore() {
      throw new Error('no native part');
    },
  }));
  const { ClientId, getAppSettingsFromStorage, stores } = start();
  stores.MMKVStorage.set('client_id', 'b');
  expect(stores.MMKVStorage.getString('client_id')).toBeUndefined();
  expect(getAppSettingsFromStorage()).toEqual({});
  // Nothing can be stored here, so the equal ids come from the variable in the `ClientId` module.
  expect(ClientId.get()).toBe(ClientId.get());
});

// Only the encrypted store asks for a key, and each store catches its own failure to open, so the
// other two still keep values.
test('a key that the phone does not give closes the encrypted store alone', () => {
  jest.doMock('#/platform/secure-key', () => ({
    getSecureKey() {
      throw new Error('no key');
    },
  }));
  const { MMKVStorage, MMKVEncryptedStorage, MMKVGamesStorage } = start().stores;
  MMKVStorage.set('client_id', 'b');
  MMKVGamesStorage.set('a', 'b');
  MMKVEncryptedStorage.set('email', 'b');
  expect(MMKVStorage.getString('client_id')).toBe('b');
  expect(MMKVGamesStorage.getString('a')).toBe('b');
  expect(MMKVEncryptedStorage.getString('email')).toBeUndefined();
});
