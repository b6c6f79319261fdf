import { useRef, useState } from 'react';
import { rememberLogin } from '#/api/pipeline/login';
import type { ApiErrorResult } from '#/core/requests/caches';
import { isOutcomeUnknown } from './withdrawals';

/** Nothing for a press that came while another was under way, or whose player has left. */
export type OptInOutcome = 'joined' | 'failed' | 'unknown' | undefined;

/** The guard of a button that joins something: one press is one request, and a doubtful one is remembered. */
export function useOptIn(send: (isInDoubt: boolean) => Promise<{ error?: unknown }>) {
  const [isLoading, setIsLoading] = useState(false);
  // Two quick presses come before the button is drawn as busy.
  const isJoining = useRef(false);
  const isInDoubt = useRef(false);

  async function join(): Promise<OptInOutcome> {
    if (isJoining.current) return undefined;
    isJoining.current = true;
    setIsLoading(true);
    const isSameLogin = rememberLogin();
    const { error } = await send(isInDoubt.current);
    isInDoubt.current = Boolean(error) && isOutcomeUnknown(error as ApiErrorResult);
    isJoining.current = false;
    setIsLoading(false);
    if (!isSameLogin()) return undefined;
    if (!error) return 'joined';
    return isInDoubt.current ? 'unknown' : 'failed';
  }
  return [join, { isLoading }] as const;
}
