import { useGetBalanceQuery } from '#/core/requests/core-endpoints';
import { useCurrencySymbolByCurrencyCode } from '#/core/static-config/hooks';
import { type CurrencyOptions, formatCurrency } from '#/core/translation/currency';
import {
  type AmountPair,
  getRealBalance,
  getRealBonus,
  getTotalBonus,
  parsePocketBalance,
  toAmountPair,
} from './balance';
import { type RefetchOption, useIsPlayerReady, usePlayerId } from './query-options';

/** Nothing while a request is under way, so that a screen shows its placeholder during every fetch. */
function useBalance({ refetch = false }: RefetchOption = {}) {
  const isReady = useIsPlayerReady();
  const playerId = usePlayerId();
  const { currentData, isFetching } = useGetBalanceQuery(undefined, {
    skip: !isReady || !playerId,
    refetchOnMountOrArgChange: refetch,
  });
  return isFetching ? undefined : currentData;
}

function useAmountText([amount, currency]: AmountPair, options?: CurrencyOptions): string | undefined {
  const unit = useCurrencySymbolByCurrencyCode(currency) ?? currency ?? '';
  return amount === undefined ? undefined : formatCurrency(amount, unit, options);
}

export const useTotalBalance = (options?: RefetchOption) =>
  toAmountPair(useBalance(options), ({ realCashBalance, crpBalance, wrpBalance, drpBalance }) =>
    getRealBalance(realCashBalance, crpBalance, wrpBalance, drpBalance),
  );

const useTotalBonus = (options?: RefetchOption) =>
  toAmountPair(useBalance(options), ({ crpBalance, wrpBalance, drpBalance }) =>
    getTotalBonus(crpBalance, wrpBalance, drpBalance),
  );

export const useRealBonus = (options?: RefetchOption) =>
  toAmountPair(useBalance(options), ({ crpBalance, wrpBalance }) => getRealBonus(crpBalance, wrpBalance));

export const useWithdrawableBalance = (options?: RefetchOption) =>
  toAmountPair(useBalance(options), ({ realCashBalance }) => parsePocketBalance(realCashBalance));

export const useTotalBalanceWithCurrencySymbol = (options?: RefetchOption) =>
  useAmountText(useTotalBalance(options));

/** @public */
export const useTotalBonusWithCurrencySymbol = (options?: RefetchOption) =>
  useAmountText(useTotalBonus(options));

export const useRealBonusWithCurrencySymbol = (options?: RefetchOption) =>
  useAmountText(useRealBonus(options), { stripInsignificantZeros: true });

export const useWithdrawableBalanceWithCurrencySymbol = (options?: RefetchOption) =>
  useAmountText(useWithdrawableBalance(options));
