import type { ApiErrorResult } from '#/core/requests/caches';
import { service } from '#/core/services';
import { isPlainRecord } from '#/core/utils/objects';

/**
 * The answer got lost, or somebody on the way answered instead of the back end: the account may be there all the same.
 * A refusal is a record; one of the back office, which comes as a success, leaves nothing behind. Without a status
 * nothing was sent.
 */
export const isOutcomeUnknown = ({ status, data }: Partial<ApiErrorResult>): boolean =>
  status !== undefined && data !== undefined && (status === 0 || status >= 500 || !isPlainRecord(data));

/** The id of the account that the e-mail address has; null when it has none, nothing when nobody answers. */
export async function findAccount(email: string): Promise<string | null | undefined> {
  try {
    const answer = await service('fieldChecks')?.checkIsUniqueEmail({ emailID: email });
    return answer && (answer.externalId || null);
  } catch {
    return undefined;
  }
}
