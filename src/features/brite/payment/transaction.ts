import { cashierApi, type PnpTransaction } from '#/api/back-office/cashier';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { selectStaticAuthFlow } from '#/core/remote-config/selectors';
import { getState, getStore } from '#/core/store/store';
import { isPlainRecord } from '#/core/utils/objects';
import { sleep } from '#/core/utils/timing';
import { PNP_PLAYER_NOT_REGISTERED } from '../rules/constants';
import {
  getNegativeCategoryUserStatusCheck,
  getTransactionCompletition,
  hasAgreedToPay,
  hasNotBegunToPay,
} from '../rules/outcomes';
import type { BriteTransactionDetails } from '../rules/types';

const PAUSE = 4000;
const DEFAULT_RETRY_CHECKS = 3;

/** How often the back office is asked again while a transaction is on its way, or an answer is lost. */
export const getRetryChecks = () => selectStaticAuthFlow(getState())?.retryChecks || DEFAULT_RETRY_CHECKS;

interface TransactionQuestion {
  txnId: number | string;
  /** How often the back office is asked again while the transaction is on its way, or an answer is lost. */
  furtherAttempts: number;
  isAutoRegisterFlow?: boolean;
  /** The bank has failed: what has not begun to move by now never will. */
  hasFailed?: boolean;
  /** Nobody waits for the answer any more. */
  isOver(): boolean;
}

/** What has become of a transaction, or of what was last heard of it; nothing when the back office gave no answer. */
export async function followTransaction({
  txnId,
  furtherAttempts,
  isAutoRegisterFlow,
  hasFailed = false,
  isOver,
}: TransactionQuestion): Promise<BriteTransactionDetails | undefined> {
  let details: BriteTransactionDetails | undefined;
  for (let left = furtherAttempts; ; left -= 1) {
    details = (await fetchTransaction(txnId)) ?? details;
    const status = details?.txnStatus;
    getLogger().debug('[Brite] GetBriteTransactionInfoWithRefetch', { attemptsLeft: left, status });
    const isKnown =
      (hasFailed && details) ||
      getTransactionCompletition(status, isAutoRegisterFlow) ||
      getNegativeCategoryUserStatusCheck(status);
    if (isKnown || left <= 0 || isOver()) break;
    await sleep(PAUSE);
    if (isOver()) break;
  }
  return details && hasFailed && hasNotBegunToPay(details.txnStatus)
    ? { ...details, txnStatus: 'DEPOSIT_FAILED' }
    : details;
}

/**
 * Whether the player has agreed to a payment that the app has stopped following. The bank may still be about to ask; once
 * it knows the player, that is waited for.
 */
export async function findMoney(
  txnId: number | string = '',
  furtherAttempts = 0,
): Promise<'coming' | 'unpaid' | 'unanswered'> {
  const details = await fetchTransaction(txnId);
  if (hasAgreedToPay(details?.txnStatus)) return 'coming';
  const isOpen = !details || details.txnStatus === 'KYC_VERIFIED';
  if (!isOpen || furtherAttempts <= 0) return details ? 'unpaid' : 'unanswered';
  await sleep(PAUSE);
  return findMoney(txnId, furtherAttempts - 1);
}

/** A refusal to tell is no news of the transaction. That there is no account is. */
const isNews = ({ status, txnStatus, errorId }: PnpTransaction) =>
  Boolean(txnStatus) ||
  status === PS_RESPONSE_STATUS.SUCCESS ||
  Number(errorId) === PNP_PLAYER_NOT_REGISTERED;

async function fetchTransaction(txnId: number | string): Promise<BriteTransactionDetails | undefined> {
  const { data, error } = await getStore().dispatch(
    cashierApi.endpoints.getUserDetailsFromPnpTransaction.initiate(
      { txnId },
      { subscribe: false, forceRefetch: true },
    ),
  );
  if (data && isNews(data)) return readTransaction(data);
  getLogger().error(
    new AppError(
      '[Brite] FetchTransactionDetails exception',
      'GetBriteTransactionDetailsError',
      error ?? (data ? { status: data.status, errorId: data.errorId } : 'Missing response data'),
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
