import { openKeyValueStore } from '#/platform/key-value-store';
import type { AsyncStore as Store } from './types';

const store = openKeyValueStore('async-storage');

/** The library's own browser form shares its storage with the other stores, and clearing it would empty them all. */
export const AsyncStore: Store = {
  getItem: async (key) => store.getString(key) ?? null,
  setItem: async (key, value) => store.set(key, value),
  removeItem: async (key) => store.remove(key),
  clear: async () => store.clearAll(),
};
