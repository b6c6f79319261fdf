import { useRef } from 'react';
import { rememberLogin } from '#/api/pipeline/login';
import { usePress } from '#/core/hooks/use-press';
import type { ApiErrorResult } from '#/core/requests/caches';
import { isOutcomeUnknown } from '../pipeline/send-once';

/** Nothing for a press that came while another was under way, or whose player has left. */
export type CallOutcome = 'done' | 'failed' | 'unknown' | undefined;

/** The guard of a button that joins or claims: one press is one request, and a doubtful one is remembered. */
export function useCallOnce(send: (isInDoubt: boolean) => Promise<{ error?: unknown }>) {
  const isInDoubt = useRef(false);
  const [press, isLoading] = usePress(async (): Promise<CallOutcome> => {
    const isSameLogin = rememberLogin();
    const { error } = await send(isInDoubt.current);
    isInDoubt.current = Boolean(error) && isOutcomeUnknown(error as ApiErrorResult);
    if (!isSameLogin()) return undefined;
    if (!error) return 'done';
    return isInDoubt.current ? 'unknown' : 'failed';
  });
  return [press, { isLoading }] as const;
}
