import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';
import { askAgainFor } from '#/core/requests/ask-again';
import type { ApiBaseQuery, ApiErrorResult, BaseQueryArgs, Patience } from '#/core/requests/caches';
import { nextTick } from '#/core/utils/timing';

type Settings = Partial<BaseQueryArgs>;

const QUIET = { bypassMaintenanceMode: true, showToastOnNetworkError: false } as const satisfies Settings;

const SETTINGS: Readonly<Record<Patience, Settings>> = {
  long: {},
  short: { ...QUIET, retry: 0, timeout: 4000 },
  // Of a single try a 503 says too little to lock the whole app.
  once: { retry: 0, bypassMaintenanceMode: true },
};

/** The queries that are being asked a second time, now that nobody waits for them. */
const overdue = new Set<string>();

/**
 * Gives each call what its patience means. For an answer that only adds something a few seconds may not be enough on a
 * slow line: everything has gone on without it, but where its place is still shown it is asked for once more, quietly
 * and with time, and joins the rest.
 */
export const withPatience =
  (ask: (call: BaseQueryArgs) => ReturnType<ApiBaseQuery>): ApiBaseQuery =>
  async (call, api) => {
    const isOverdue = overdue.delete(api.queryCacheKey ?? '');
    const answer = await ask({ ...(isOverdue ? QUIET : SETTINGS[call.patience]), ...call });
    if (call.patience === 'short' && !isOverdue && isWithoutAnswer(answer.error)) askOnceMore(api);
    return answer;
  };

const isWithoutAnswer = (error: ApiErrorResult | undefined) =>
  error !== undefined && !error.isRefused && (error.status === 0 || error.status >= 500);

function askOnceMore({ type, queryCacheKey, dispatch }: BaseQueryApi): void {
  if (type !== 'query' || !queryCacheKey) return;
  // Once the failure stands in the cache.
  nextTick(() => {
    overdue.add(queryCacheKey);
    if (!dispatch(askAgainFor(queryCacheKey))) overdue.delete(queryCacheKey);
  });
}
