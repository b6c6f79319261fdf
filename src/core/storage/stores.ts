import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { openKeyValueStore } from '#/platform/key-value-store';
import type { KeyValueStore } from '#/platform/key-value-store/types';
import { getSecureKey } from '#/platform/secure-key';

export const MMKVKeys = {
  app_update_prompt_timestamp: 'app_update_prompt_timestamp',
  is_balance_notification_shown: 'is_balance_notification_shown',
  app_variant: 'app_variant',
} as const;

export const MMKVEncryptedStorageKeys = {
  last_known_user_ecr_external_id: 'last_known_user_ecr_external_id',
} as const;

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

function openStores() {
  try {
    return {
      games: openKeyValueStore('games-storage'),
      plain: openKeyValueStore('global-app-storage'),
      encrypted: openKeyValueStore('encrypted-storage', getSecureKey('encrypted-storage')),
    };
  } catch (failure) {
    return { games: noStore, plain: noStore, encrypted: noStore, failure };
  }
}

const stores = openStores();

/** Filtered games lists. */
export const MMKVGamesStorage: KeyValueStore = stores.games;
/** Settings and small flags. */
export const MMKVStorage: KeyValueStore = stores.plain;
/** Tokens, session and what is known of the player. */
export const MMKVEncryptedStorage: KeyValueStore = stores.encrypted;

if (stores.failure) {
  getLogger().error(
    new AppError('Failed to load the key-value store library', 'MMKV', { error: stores.failure }),
  );
}
