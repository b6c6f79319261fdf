import {
  useGetDepositLimitsQuery,
  useGetGameplayLimitsQuery,
  useGetLossLimitsQuery,
  useGetPendingGameplayLimitsQuery,
  useGetPendingLossLimitsQuery,
  useGetPendingWagerLimitsQuery,
  useGetWagerLimitsQuery,
} from '#/api/back-office/limits';
import { howFresh, type PlayerQueryOptions as Options, useAskingPlayer } from './query-options';

/** Holds the pending changes too. */
export const useDepositLimits = (options?: Options) =>
  useGetDepositLimitsQuery(useAskingPlayer(options), howFresh(options));

export const useLossLimits = (options?: Options) =>
  useGetLossLimitsQuery(useAskingPlayer(options), howFresh(options));
export const useWagerLimits = (options?: Options) =>
  useGetWagerLimitsQuery(useAskingPlayer(options), howFresh(options));
export const useGameplayLimits = (options?: Options) =>
  useGetGameplayLimitsQuery(useAskingPlayer(options), howFresh(options));

export const usePendingLossLimits = (options?: Options) =>
  useGetPendingLossLimitsQuery(useAskingPlayer(options), howFresh(options));
export const usePendingWagerLimits = (options?: Options) =>
  useGetPendingWagerLimitsQuery(useAskingPlayer(options), howFresh(options));
export const usePendingGameplayLimits = (options?: Options) =>
  useGetPendingGameplayLimitsQuery(useAskingPlayer(options), howFresh(options));
