import axios, { type CancelToken, type CancelTokenSource } from 'axios';
import { setAuthIsLoading } from '#/core/auth/slice';
import { getStore } from '#/core/store/store';

/**
 * Every way in is an attempt, be it by password, code, bank or registration, and only the newest one counts. On a slow
 * line the answer may come after the player went away and somebody else logged in.
 */
export interface LoginAttempt {
  /** True when another attempt has begun or the player has given this one up: its answer means nothing any more. */
  isOver(): boolean;
  /** Keeps a request that is sent again and again from opening a session for nobody. */
  cancelToken: CancelToken;
}

let newest: CancelTokenSource | undefined;

export async function attemptLogin<Result>(run: (attempt: LoginAttempt) => Promise<Result>): Promise<Result> {
  giveUpLogin();
  const own = axios.CancelToken.source();
  newest = own;
  getStore().dispatch(setAuthIsLoading(true));
  const isOver = () => newest !== own;
  try {
    return await run({ isOver, cancelToken: own.token });
  } finally {
    if (!isOver()) giveUpLogin();
  }
}

export function giveUpLogin(): void {
  if (!newest) return;
  newest.cancel();
  newest = undefined;
  getStore().dispatch(setAuthIsLoading(false));
}
