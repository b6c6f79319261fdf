/*
 * Plays initiateCashout against a scripted back end. Each row gives the pending cash-outs before
 * the withdrawal, the answer to it and the pending cash-outs after it, then what must come of it
 * and how often it may be sent. Only the base query is replaced, so the endpoint's own counting of
 * equal amounts decides between success, failure and an unknown outcome.
 */
import { isOutcomeUnknown } from '#/api/pipeline/send-once';
import { type ApiErrorResult, bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { cashierApi } from './cashier';

const lost = { status: 0, data: 'Network Error' };
const pending = (...initialAmounts: number[]) => ({
  data: { cashoutDetails: initialAmounts.map((initialAmount) => ({ initialAmount })) },
});
/** As some back ends say that nothing is pending, and write an amount. */
const none = { data: { cashoutDetails: null } };
/**
 * The amount comes as text, here '5000' for a withdrawal of 50. It must be read as a number before
 * it is compared, or the cash-out would not be found and the outcome would stay unknown.
 */
const written = (amount: number) => ({ data: { cashoutDetails: [{ initialAmount: String(amount) }] } });
/**
 * Known by identity: a row that answers with this very object also takes the store offline, while
 * { error: lost } has the same content and leaves it online.
 */
const offline = { error: lost };
/**
 * Status 0 alone does not stop a withdrawal: the store is online here, so it is sent, and its
 * clear answer makes the list needless.
 */
const refused = { error: { status: 0, isRefused: true } };

/** A withdrawal of 50, with what is pending before and after it. */
test.each<[string, object, object, object | undefined, string, number]>([
  ['is taken', pending(), { data: { status: 'SUCCESS' } }, undefined, 'SUCCESS', 1],
  ['is taken, but the answer is lost', pending(5000), { error: lost }, pending(5000, 5000), 'SUCCESS', 1],
  ['is the first, of which the answer is lost', none, { error: lost }, written(5000), 'SUCCESS', 1],
  ['may come yet after a time-out', pending(5000), { error: lost }, pending(5000), 'unknown', 1],
  ['may come yet behind a gateway', pending(), { error: { status: 504, data: '' } }, pending(), 'unknown', 1],
  ['has broken the back end', pending(), { error: { status: 500, data: '' } }, pending(20), 'failed', 1],
  ['is refused', pending(), { error: { status: 200, data: { errorId: 100234 } } }, undefined, 'failed', 1],
  [
    'is asked for while the list is refused',
    refused,
    { data: { status: 'SUCCESS' } },
    undefined,
    'SUCCESS',
    1,
  ],
  ['is asked for while the list is lost', offline, { data: { status: 'SUCCESS' } }, undefined, 'SUCCESS', 1],
  ['is not sent without a network', offline, offline, offline, 'failed', 0],
])('a withdrawal that %s', async (_, before, answer, after, outcome, times) => {
  const { onOnline, onOffline } = vedidavurEvorurodiBoApi.internalActions;
  // The online flag lives in the store that all rows share, so each row sets it anew.
  getStore().dispatch(answer === offline ? onOffline() : onOnline());
  // Taken in order, one for each request of the list. A row with undefined as its second entry
  // settles without asking again.
  const lists = [before, after];
  let sent = 0;
  bindBaseQuery(vedidavurEvorurodiBoApi, async ({ url }) => {
    if (url.endsWith('getPendingCashouts')) return lists.shift() as { data: unknown };
    sent += 1;
    return answer as { data: unknown };
  });
  const cashout = {
    ecrExternalId: '7',
    instrumentInfo: { type: 'noncc', optionType: 'BRITEPLAY', currency: 'EUR' },
    txnAmount: 50,
  } as const;
  const { data, error } = await getStore().dispatch(cashierApi.endpoints.initiateCashout.initiate(cashout));

  // For the 500 row, 20 is not the 5000 cents asked for, so the count stays 0 before and after.
  // The endpoint then answers 409, which counts as a certain failure.
  expect(data?.status ?? (isOutcomeUnknown(error as ApiErrorResult) ? 'unknown' : 'failed')).toBe(outcome);
  // A lost answer must not lead to a second sending, which could pay out twice.
  expect(sent).toBe(times);
});
