import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { isPlainRecord } from '#/core/utils/objects';
import type { SentCodes } from './verification-context';

/**
 * When codes went out to the player. The phone may end the app while they read the mail, and another code would make
 * the one that they have just copied worthless.
 */
export function restoreSentCodes(player: string | undefined): SentCodes {
  try {
    const kept: unknown = JSON.parse(MMKVEncryptedStorage.getString('sent_verification_codes') ?? 'null');
    if (!player || !isPlainRecord(kept) || kept.player !== player || !isPlainRecord(kept.codes)) return {};
    const now = Date.now();
    return Object.fromEntries(Object.entries(kept.codes).filter(([, sentAt]) => Number(sentAt) <= now));
  } catch {
    return {};
  }
}

export const keepSentCodes = (player: string | undefined, codes: SentCodes): void =>
  MMKVEncryptedStorage.set('sent_verification_codes', JSON.stringify({ player, codes }));
