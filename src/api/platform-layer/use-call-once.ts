import { useRef, useState } from 'react';
import { rememberLogin } from '#/api/pipeline/login';
import type { ApiErrorResult } from '#/core/requests/caches';
import { isOutcomeUnknown } from '../pipeline/send-once';

/** Nothing for a press that came while another was under way, or whose player has left. */
type CallOutcome = 'done' | 'failed' | 'unknown' | undefined;

/** The guard of a button that joins or claims: one press is one request, and a doubtful one is remembered. */
export function useCallOnce(send: (isInDoubt: boolean) => Promise<{ error?: unknown }>) {
  const [isLoading, setIsLoading] = useState(false);
  // Two quick presses come before the button is drawn as busy.
  const isSending = useRef(false);
  const isInDoubt = useRef(false);

  async function press(): Promise<CallOutcome> {
    if (isSending.current) return undefined;
    isSending.current = true;
    setIsLoading(true);
    const isSameLogin = rememberLogin();
    const { error } = await send(isInDoubt.current);
    isInDoubt.current = Boolean(error) && isOutcomeUnknown(error as ApiErrorResult);
    isSending.current = false;
    setIsLoading(false);
    if (!isSameLogin()) return undefined;
    if (!error) return 'done';
    return isInDoubt.current ? 'unknown' : 'failed';
  }
  return [press, { isLoading }] as const;
}
