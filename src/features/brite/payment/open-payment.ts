import { MMKVEncryptedStorage } from '#/core/storage/stores';
import type { BriteSession } from '../rules/types';

/**
 * The payment at the bank, kept on the phone until it is over: the app may be ended while the player agrees to it in the
 * bank's own app. Enciphered, because the id also logs in whoever has paid.
 */
const KEY = 'open_payment';

type TxnId = BriteSession['txnId'];

export const getOpenPayment = (): string | undefined => MMKVEncryptedStorage.getString(KEY);

export const rememberOpenPayment = (txnId: TxnId) => MMKVEncryptedStorage.set(KEY, String(txnId));

export function forgetOpenPayment(txnId: TxnId): void {
  if (getOpenPayment() === String(txnId)) MMKVEncryptedStorage.remove(KEY);
}
