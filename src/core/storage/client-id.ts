import { randomId } from '#/core/crypto/random';
import { MMKVStorage } from './stores';

/** Kept here too, so that an app without storage has one id for as long as it runs. */
let clientId: string | undefined;

function restoreOrCreate(): string {
  const stored = MMKVStorage.getString('client_id');
  if (stored) return stored;
  const created = randomId(10);
  MMKVStorage.set('client_id', created);
  return created;
}

/** Identifies the installation. */
export const ClientId = {
  get(): string {
    clientId ??= restoreOrCreate();
    return clientId;
  },
};
