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
  sent_verification_codes: 'sent_verification_codes',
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

/** Filtered games lists. */
export const MMKVGamesStorage: KeyValueStore = open('games-storage');
/** Settings and small flags. */
export const MMKVStorage: KeyValueStore = open('global-app-storage');
/** Tokens, session and what is known of the player. */
export const MMKVEncryptedStorage: KeyValueStore = open('encrypted-storage', getSecureKey);

if (failure) {
  getLogger().error(new AppError('Failed to load a key-value store', 'MMKV', { error: failure }));
}
