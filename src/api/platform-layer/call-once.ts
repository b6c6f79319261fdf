import type { ApiErrorResult, BaseQueryArgs } from '#/core/requests/caches';
import { isPlainRecord } from '#/core/utils/objects';
import { isOutcomeUnknown } from '../pipeline/send-once';
import type { OstrixResponse } from './calls';

type Answer = { data: unknown; error?: undefined } | { error: ApiErrorResult; data?: undefined };
type Outcome = { data: null; error?: undefined } | { error: ApiErrorResult; data?: undefined };
type Entry = Record<string, unknown>;

export interface InDoubt {
  /** Nobody knows how the last try ended. */
  isInDoubt?: boolean;
}

interface Once extends InDoubt {
  call: BaseQueryArgs;
  /** Lists what the call is about, and so tells whether it has taken effect; `isDone` may have to look further. */
  list: BaseQueryArgs;
  isDone: (entries: Entry[]) => boolean | Promise<boolean | undefined>;
  /** For a call that can be refused by its data alone. */
  isAccepted?: (data: unknown) => boolean;
}

const NOT_DONE = 409;
const UNKNOWN: Outcome = { error: { status: 0, data: null } };

/** For what must not happen twice. After a lost answer the list tells how it ended; without it nobody knows. */
export async function callOnce(
  request: (call: BaseQueryArgs) => PromiseLike<Answer> | Answer,
  { isInDoubt = false, call, list, isDone, isAccepted = () => true }: Once,
): Promise<Outcome> {
  async function lookUp(): Promise<Outcome> {
    const answer = await request({ ...list, patience: 'long', showToastOnNetworkError: false });
    // Without any entry the list may be missing.
    const entries = answer.error ? undefined : ((answer.data as OstrixResponse | null)?.data ?? []);
    const hasTakenEffect = Array.isArray(entries) ? await isDone(entries.filter(isPlainRecord)) : undefined;
    if (hasTakenEffect === undefined) return UNKNOWN;
    return hasTakenEffect ? { data: null } : { error: { status: NOT_DONE } };
  }

  if (isInDoubt) {
    const outcome = await lookUp();
    if (outcome.error?.status !== NOT_DONE) return outcome;
  }
  const { data, error } = await request(call);
  if (error) return isOutcomeUnknown(error) ? lookUp() : { error };
  return isAccepted((data as OstrixResponse | undefined)?.data)
    ? { data: null }
    : { error: { status: NOT_DONE, data } };
}
