import type { PlayerQueryOptions } from '#/api/player/query-options';
import {
  useDepositLimits,
  useGameplayLimits,
  useLossLimits,
  usePendingGameplayLimits,
  usePendingLossLimits,
  usePendingWagerLimits,
  useWagerLimits,
} from '#/api/player/use-limits';
import { useResponsibleGamblingConfig } from '#/api/player/use-responsible-gambling-config';
import { type LimitType, LimitTypes } from '#/constants/limits';
import { selectIsZeroDepositLimitValid } from '#/core/player/selectors';
import { useAppSelector } from '#/core/store/hooks';
import {
  extractActiveRgLimits,
  extractActiveUserLimits,
  remapRgDepositLimitsToPendingLimits,
  sortZeroLimits,
} from './active-limits';

/** All limits of the player: deposit, loss, wager and gameplay, each by period. */
export function useActiveLimits(options?: PlayerQueryOptions) {
  const { settings } = useResponsibleGamblingConfig();
  const areZerosAllowed = useAppSelector(selectIsZeroDepositLimitValid);
  const deposit = useDepositLimits(options);
  const loss = useLossLimits(options);
  const pendingLoss = usePendingLossLimits(options);
  const wager = useWagerLimits(options);
  const pendingWager = usePendingWagerLimits(options);
  const gameplay = useGameplayLimits(options);
  const pendingGameplay = usePendingGameplayLimits(options);

  const byType = {
    deposit: [deposit],
    loss: [loss, pendingLoss],
    wager: [wager, pendingWager],
    gameplay: [gameplay, pendingGameplay],
  };
  const requests = Object.values(byType).flat();
  const userLimits = [
    extractActiveUserLimits(loss.currentData?.limits, pendingLoss.currentData, LimitTypes.LOSS),
    extractActiveUserLimits(wager.currentData?.limits, pendingWager.currentData, LimitTypes.WAGER),
    extractActiveUserLimits(gameplay.currentData?.limits, pendingGameplay.currentData, LimitTypes.GAMEPLAY),
  ];
  return {
    activeLimits: [extractActiveRgLimits(deposit.currentData ?? {}, areZerosAllowed), ...userLimits].flatMap(
      sortZeroLimits,
    ),
    isLoading: requests.some(({ isLoading }) => isLoading),
    isFetching: requests.some(({ isFetching }) => isFetching),
    /**
     * Limits that could not be read, or are being asked for again, must not pass for none. A market may well not know
     * every type; every one knows deposit limits.
     */
    isIncomplete: Object.values(LimitTypes).some(
      (type) =>
        (settings ? settings[type] : type === LimitTypes.DEPOSIT) &&
        byType[type].some(({ isError, isFetching, currentData }) => !currentData && (isError || isFetching)),
    ),
    refetch: () => {
      for (const request of requests) if (!request.isUninitialized) request.refetch();
    },
  };
}

/** The limits of one type, as the back office answers them; the others are not asked for. */
export function useGetLimitsByType(type: LimitType) {
  const optionsFor = (one: LimitType) => ({ skip: type !== one });
  const limits = {
    deposit: useDepositLimits(optionsFor(LimitTypes.DEPOSIT)),
    loss: useLossLimits(optionsFor(LimitTypes.LOSS)),
    wager: useWagerLimits(optionsFor(LimitTypes.WAGER)),
    gameplay: useGameplayLimits(optionsFor(LimitTypes.GAMEPLAY)),
  };
  return limits[type];
}

/** The pending changes of one type. */
export function usePendingLimitsByType(type: LimitType) {
  const optionsFor = (one: LimitType) => ({ skip: type !== one });
  const deposit = useDepositLimits(optionsFor(LimitTypes.DEPOSIT));
  const limits = {
    deposit: { ...deposit, currentData: remapRgDepositLimitsToPendingLimits(deposit.currentData) },
    loss: usePendingLossLimits(optionsFor(LimitTypes.LOSS)),
    wager: usePendingWagerLimits(optionsFor(LimitTypes.WAGER)),
    gameplay: usePendingGameplayLimits(optionsFor(LimitTypes.GAMEPLAY)),
  };
  return limits[type];
}
