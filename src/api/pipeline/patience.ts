import type { ApiBaseQuery, BaseQueryArgs, Patience } from '#/core/requests/caches';
import { SHORT_WAIT } from '#/core/utils/timing';

type Settings = Partial<BaseQueryArgs>;

const QUIET = { bypassMaintenanceMode: true, showToastOnNetworkError: false } as const satisfies Settings;

const SETTINGS: Readonly<Record<Patience, Settings>> = {
  long: {},
  late: QUIET,
  short: { ...QUIET, retry: 0, timeout: SHORT_WAIT },
  // Of a single try a 503 says too little to lock the whole app.
  once: { retry: 0, bypassMaintenanceMode: true },
};

/** Gives the call all that its patience means; what its row says itself holds. */
export const withPatience =
  (ask: (call: BaseQueryArgs) => ReturnType<ApiBaseQuery>): ApiBaseQuery =>
  (call) =>
    ask({ ...SETTINGS[call.patience], ...call });
