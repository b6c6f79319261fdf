import {
  useGetDepositLimitsQuery,
  useGetGameplayLimitsQuery,
  useGetLossLimitsQuery,
  useGetPendingGameplayLimitsQuery,
  useGetPendingLossLimitsQuery,
  useGetPendingWagerLimitsQuery,
  useGetWagerLimitsQuery,
} from '#/api/back-office/limits';
import { type PlayerQueryOptions as Options, usePlayerQuery } from './query-options';

/** Holds the pending changes too. */
export const useDepositLimits = (options?: Options) => useGetDepositLimitsQuery(...usePlayerQuery(options));

export const useLossLimits = (options?: Options) => useGetLossLimitsQuery(...usePlayerQuery(options));
export const useWagerLimits = (options?: Options) => useGetWagerLimitsQuery(...usePlayerQuery(options));
export const useGameplayLimits = (options?: Options) => useGetGameplayLimitsQuery(...usePlayerQuery(options));

export const usePendingLossLimits = (options?: Options) =>
  useGetPendingLossLimitsQuery(...usePlayerQuery(options));
export const usePendingWagerLimits = (options?: Options) =>
  useGetPendingWagerLimitsQuery(...usePlayerQuery(options));
export const usePendingGameplayLimits = (options?: Options) =>
  useGetPendingGameplayLimitsQuery(...usePlayerQuery(options));
