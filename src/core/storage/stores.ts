import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { openKeyValueStore } from '#/platform/key-value-store';
import type { KeyValueStore } from '#/platform/key-value-store/types';
import { getSecureKey } from '#/platform/secure-key';
import type { MMKVEncryptedStorageKeys, MMKVKeys, StoreOf } from './kept';

/** Without the phone's store the app runs on, and forgets. */
const noStore: KeyValueStore = {
  getString: () => undefined,
  getNumber: () => undefined,
  getBoolean: () => undefined,
  set() {},
  remove() {},
  clearAll() {},
  getAllKeys: () => [],
};

let failure: unknown;

/** Each opens for itself: the phone may fail to give the key of the encrypted one. */
function open(id: string, getKey?: (id: string) => string | undefined): KeyValueStore {
  try {
    return openKeyValueStore(id, getKey?.(id));
  } catch (error) {
    failure ??= error;
    return noStore;
  }
}

/** Lists of games; `kept.ts` names what the other two hold. */
export const MMKVGamesStorage = open('games-storage');
export const MMKVStorage: StoreOf<typeof MMKVKeys> = open('global-app-storage');
export const MMKVEncryptedStorage: StoreOf<typeof MMKVEncryptedStorageKeys> = open(
  'encrypted-storage',
  getSecureKey,
);

if (failure) {
  getLogger().error(new AppError('Failed to load a key-value store', 'MMKV', { error: failure }));
}
