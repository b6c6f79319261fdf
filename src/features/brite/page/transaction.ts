import { cashierApi, type PnpTransaction } from '#/api/back-office/cashier';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { getStore } from '#/core/store/store';
import { isPlainRecord } from '#/core/utils/objects';
import { sleep } from '#/core/utils/timing';
import {
  getNegativeCategoryUserStatusCheck,
  getTransactionCompletition,
  hasAgreedToPay,
} from '../rules/outcomes';
import type { BriteTransactionDetails } from '../rules/types';

const PAUSE = 4000;

interface TransactionQuestion {
  txnId: number | string;
  /** How often the back office is asked again while the transaction is on its way. */
  furtherAttempts: number;
  isAutoRegisterFlow?: boolean;
  /** Nobody waits for the answer any more. */
  isOver(): boolean;
}

/** What has become of a transaction, or of what was last heard of it; nothing when the back office gave no answer. */
export async function getBriteTransactionInfoWithRefetch({
  txnId,
  furtherAttempts,
  isAutoRegisterFlow,
  isOver,
}: TransactionQuestion): Promise<BriteTransactionDetails | undefined> {
  let details: BriteTransactionDetails | undefined;
  for (let left = furtherAttempts; ; left -= 1) {
    details = (await fetchTransaction(txnId)) ?? details;
    const status = details?.txnStatus;
    getLogger().debug('[Brite] GetBriteTransactionInfoWithRefetch', { attemptsLeft: left, status });
    const isKnown =
      getTransactionCompletition(status, isAutoRegisterFlow) || getNegativeCategoryUserStatusCheck(status);
    if (isKnown || left <= 0 || isOver()) return details;
    await sleep(PAUSE);
    if (isOver()) return details;
  }
}

/** Whether the player has agreed to a payment that the app has stopped following. */
export const isMoneyOnItsWay = async (txnId: number | string = ''): Promise<boolean> =>
  hasAgreedToPay((await fetchTransaction(txnId))?.txnStatus);

async function fetchTransaction(txnId: number | string): Promise<BriteTransactionDetails | undefined> {
  const { data, error } = await getStore().dispatch(
    cashierApi.endpoints.getUserDetailsFromPnpTransaction.initiate(
      { txnId },
      { subscribe: false, forceRefetch: true },
    ),
  );
  if (data) return readTransaction(data);
  getLogger().error(
    new AppError(
      '[Brite] FetchTransactionDetails exception',
      'GetBriteTransactionDetailsError',
      error ?? 'Missing response data',
    ),
  );
}

/** What the bank told of the player may be missing or spoilt; the payment counts all the same. */
function readTransaction(transaction: PnpTransaction): BriteTransactionDetails {
  const attributes = readAttributes(transaction.attributes);
  if (!Object.keys(attributes).length) {
    const { externalEcrId = '', txnId = '', txnStatus = '', uuid = '' } = transaction;
    getLogger().warn('[Brite] Missing KYC', {
      playerId: externalEcrId,
      txnId: String(txnId),
      txnStatus,
      briteTxnUuid: uuid,
    });
  }
  return { ...transaction, attributes };
}

function readAttributes(attributes: PnpTransaction['attributes']): Record<string, unknown> {
  try {
    const read: unknown = typeof attributes === 'string' ? JSON.parse(attributes) : attributes;
    return isPlainRecord(read) ? read : {};
  } catch {
    return {};
  }
}
