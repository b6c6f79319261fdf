import {
  useGetDepositLimitsQuery,
  useGetGameplayLimitsQuery,
  useGetLossLimitsQuery,
  useGetPendingGameplayLimitsQuery,
  useGetPendingLossLimitsQuery,
  useGetPendingWagerLimitsQuery,
  useGetWagerLimitsQuery,
} from '#/api/back-office/limits';
import { useThisQuestion } from '#/core/requests/use-this-question';
import { howFresh, type PlayerQueryOptions as Options, useAskingPlayer } from './query-options';

/** Holds the pending changes too. */
export const useDepositLimits = (options?: Options) =>
  useThisQuestion(useGetDepositLimitsQuery(useAskingPlayer(options), howFresh(options)));

export const useLossLimits = (options?: Options) =>
  useThisQuestion(useGetLossLimitsQuery(useAskingPlayer(options), howFresh(options)));
export const useWagerLimits = (options?: Options) =>
  useThisQuestion(useGetWagerLimitsQuery(useAskingPlayer(options), howFresh(options)));
export const useGameplayLimits = (options?: Options) =>
  useThisQuestion(useGetGameplayLimitsQuery(useAskingPlayer(options), howFresh(options)));

export const usePendingLossLimits = (options?: Options) =>
  useThisQuestion(useGetPendingLossLimitsQuery(useAskingPlayer(options), howFresh(options)));
export const usePendingWagerLimits = (options?: Options) =>
  useThisQuestion(useGetPendingWagerLimitsQuery(useAskingPlayer(options), howFresh(options)));
export const usePendingGameplayLimits = (options?: Options) =>
  useThisQuestion(useGetPendingGameplayLimitsQuery(useAskingPlayer(options), howFresh(options)));
