import {
  useGetDepositLimitsQuery,
  useGetGameplayLimitsQuery,
  useGetLossLimitsQuery,
  useGetPendingGameplayLimitsQuery,
  useGetPendingLossLimitsQuery,
  useGetPendingWagerLimitsQuery,
  useGetWagerLimitsQuery,
} from '#/api/back-office/limits';
import { ofThisQuestion } from '#/core/requests/of-this-question';
import { howFresh, type PlayerQueryOptions as Options, useAskingPlayer } from './query-options';

/** Holds the pending changes too. */
export const useDepositLimits = (options?: Options) =>
  ofThisQuestion(useGetDepositLimitsQuery(useAskingPlayer(options), howFresh(options)));

export const useLossLimits = (options?: Options) =>
  ofThisQuestion(useGetLossLimitsQuery(useAskingPlayer(options), howFresh(options)));
export const useWagerLimits = (options?: Options) =>
  ofThisQuestion(useGetWagerLimitsQuery(useAskingPlayer(options), howFresh(options)));
export const useGameplayLimits = (options?: Options) =>
  ofThisQuestion(useGetGameplayLimitsQuery(useAskingPlayer(options), howFresh(options)));

export const usePendingLossLimits = (options?: Options) =>
  ofThisQuestion(useGetPendingLossLimitsQuery(useAskingPlayer(options), howFresh(options)));
export const usePendingWagerLimits = (options?: Options) =>
  ofThisQuestion(useGetPendingWagerLimitsQuery(useAskingPlayer(options), howFresh(options)));
export const usePendingGameplayLimits = (options?: Options) =>
  ofThisQuestion(useGetPendingGameplayLimitsQuery(useAskingPlayer(options), howFresh(options)));
