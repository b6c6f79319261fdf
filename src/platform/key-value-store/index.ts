import type { KeyValueStore } from './types';

/** The library is loaded here, not imported: where its native part is missing, loading it throws. */
export function openKeyValueStore(id: string, encryptionKey?: string): KeyValueStore {
  const { createMMKV } = require('react-native-mmkv') as typeof import('react-native-mmkv');
  return createMMKV(encryptionKey ? { id, encryptionKey, encryptionType: 'AES-256' } : { id });
}
