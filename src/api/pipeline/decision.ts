import { isPlainRecord } from '#/core/utils/objects';

/**
 * A refusal that says why by a code was decided on, whatever its HTTP status: it stays the same however often it is
 * asked for.
 */
export function isDecision(body: unknown): boolean {
  const reason = isPlainRecord(body) ? body.data : undefined;
  return isPlainRecord(reason) && Boolean(reason.code || reason.errorCode);
}
