import type { ApiErrorResult, BaseQueryArgs } from '#/core/requests/caches';
import { isPlainRecord } from '#/core/utils/objects';
import { isDecision } from './decision';

/** For whoever looks up what became of a lost answer, by `settle`, before the player hears of it. */
export const SETTLED_BY_CALLER = {
  patience: 'once',
  showToastOnNetworkError: false,
} as const satisfies Partial<BaseQueryArgs>;

/**
 * The answer got lost, or somebody on the way answered instead of the back end: the call may have taken effect all the
 * same. Without a status or data nothing was sent.
 */
export const isOutcomeUnknown = ({ status, data, isRefused }: Partial<ApiErrorResult>): boolean =>
  !isRefused &&
  !isDecision(data) &&
  status !== undefined &&
  data !== undefined &&
  (status === 0 || status >= 500 || !isPlainRecord(data));

/**
 * How a change has ended. Whether one holds whose answer got lost, `isDone` finds out. Of a refusal the player has been
 * told by the check of the answer; of a failure by nobody yet.
 */
export async function settle(
  { error }: { error?: unknown },
  isDone: () => Promise<boolean>,
): Promise<'done' | 'refused' | 'failed'> {
  if (!error) return 'done';
  if ((error as ApiErrorResult).isRefused) return 'refused';
  return isOutcomeUnknown(error as ApiErrorResult) && (await isDone()) ? 'done' : 'failed';
}
