import type { KeyValueStore } from './types';

/** The browser keeps its storage by origin; there is no key of the phone to encipher it with. */
export function openKeyValueStore(id: string, _encryptionKey?: string): KeyValueStore {
  const prefix = `${id}/`;
  const read = (key: string): unknown => JSON.parse(localStorage.getItem(prefix + key) ?? 'null');
  const getAllKeys = () =>
    Object.keys(localStorage)
      .filter((key) => key.startsWith(prefix))
      .map((key) => key.slice(prefix.length));
  const remove = (key: string) => localStorage.removeItem(prefix + key);

  return {
    getString(key) {
      const value = read(key);
      return typeof value === 'string' ? value : undefined;
    },
    getNumber(key) {
      const value = read(key);
      return typeof value === 'number' ? value : undefined;
    },
    getBoolean(key) {
      const value = read(key);
      return typeof value === 'boolean' ? value : undefined;
    },
    set(key, value) {
      remove(key);
      try {
        localStorage.setItem(prefix + key, JSON.stringify(value));
      } catch {
        // A browser keeps only a few megabytes: a games list that is larger is fetched anew next time.
      }
    },
    remove,
    clearAll: () => getAllKeys().forEach(remove),
    getAllKeys,
  };
}
