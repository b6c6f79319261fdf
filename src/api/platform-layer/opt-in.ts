import type { ApiErrorResult, BaseQueryArgs } from '#/core/requests/caches';
import type { OstrixResponse } from './calls';
import { isOutcomeUnknown } from './withdrawals';

type Answer = { data: unknown; error?: undefined } | { error: ApiErrorResult; data?: undefined };
type Outcome = { data: null; error?: undefined } | { error: ApiErrorResult; data?: undefined };

interface OptIn {
  id: number | string;
  /** Nobody knows how the last try ended. */
  isInDoubt?: boolean;
  join: BaseQueryArgs;
  /** Lists what the player can join, and whether they have. */
  list: BaseQueryArgs;
}

const NOT_JOINED = 409;

/** Joins once. After a lost answer the list tells whether the player is in; without it nobody knows. */
export async function optInOnce(
  request: (call: BaseQueryArgs) => PromiseLike<Answer> | Answer,
  { id, isInDoubt = false, join, list }: OptIn,
): Promise<Outcome> {
  async function lookUp(): Promise<Outcome> {
    const answer = await request(list);
    const entries = (answer.data as OstrixResponse<({ id?: unknown; hasOptedIn?: unknown } | null)[]>)?.data;
    if (!Array.isArray(entries)) return { error: { status: 0 } };
    const isIn = entries.some((entry) => String(entry?.id) === String(id) && entry?.hasOptedIn === true);
    return isIn ? { data: null } : { error: { status: NOT_JOINED } };
  }

  if (isInDoubt) {
    const outcome = await lookUp();
    if (outcome.error?.status !== NOT_JOINED) return outcome;
  }
  const { data, error } = await request(join);
  if (error) return isOutcomeUnknown(error) ? lookUp() : { error };
  const answer = data as OstrixResponse<{ optin?: boolean } | null> | undefined;
  const isIn = answer?.status === 'Success' && answer.data?.optin === true;
  return isIn ? { data: null } : { error: { status: NOT_JOINED, data: answer } };
}
