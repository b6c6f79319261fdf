import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import type { BriteSession } from '../rules/types';

/**
 * The payments at the bank, kept on the phone until they are over: the app may be ended while the player agrees to one in
 * the bank's own app, and the next one may begin before anybody knows. Enciphered, because the id also logs in whoever has
 * paid.
 */
const KEY = 'open_payments';
/** Whose withdrawal has no answer yet: there is one at a time, without an id until then. */
const WITHDRAWAL_KEY = 'open_withdrawal';
/** Some are never heard of again. */
const MOST = 3;

type TxnId = BriteSession['txnId'];

export const getOpenPayments = (): string[] =>
  (MMKVEncryptedStorage.getString(KEY) ?? '').split(',').filter(Boolean);

const keep = (txnIds: string[]) => write(KEY, txnIds.slice(-MOST).join());

/** A full phone refuses to write. Then nobody hears of the payment after the app has ended, but it goes on. */
function write(key: typeof KEY | typeof WITHDRAWAL_KEY, value: string): void {
  try {
    MMKVEncryptedStorage.set(key, value);
  } catch (failure) {
    getLogger().error(new AppError(`Could not keep ${key}`, 'MMKVEncryptedStorage', failure));
  }
}

export const rememberOpenPayment = (txnId: TxnId) => keep([...getOpenPayments(), String(txnId)]);

export function forgetOpenPayment(txnId: TxnId): void {
  const open = getOpenPayments();
  if (open.includes(String(txnId))) keep(open.filter((one) => one !== String(txnId)));
}

export const getOpenWithdrawal = () => MMKVEncryptedStorage.getString(WITHDRAWAL_KEY);
export const rememberOpenWithdrawal = (player: string) => write(WITHDRAWAL_KEY, player);
export const forgetOpenWithdrawal = () => MMKVEncryptedStorage.remove(WITHDRAWAL_KEY);
