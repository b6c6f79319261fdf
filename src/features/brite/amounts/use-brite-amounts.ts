/*
 * Gathers the remote data behind the amounts and hands it to the pure functions of the rules.
 * Affiliate settings are shared by the limits and the suggested deposits, while the withdrawal
 * preset uses the market's configuration alone. Waiting for the limits and for the last deposit
 * goes through useShortWait, so a slow answer gives way to a fallback and may still change the
 * result later.
 */
import { endOfDay, startOfDay, subYears } from 'date-fns';
import { useEffect } from 'react';
import { useGetMinMaxTxnLimitQuery } from '#/api/back-office/cashier';
import { useGetPastPaymentsQuery } from '#/api/back-office/funds';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import { useWithdrawableBalance } from '#/api/player/use-balance';
import { BRITE_PAYMENT_METHOD_KEY, PAYMENT_TRANSACTION_TYPES } from '#/constants/payments';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { useCurrencyByAuth } from '#/core/hooks/use-currency';
import { useShortWait } from '#/core/hooks/use-short-wait';
import { getLogger } from '#/core/logger/logger';
import { selectAccountCreatedDate } from '#/core/player/selectors';
import { selectBriteAffiliatePnpConfig, selectBritePnpConfig } from '#/core/remote-config/selectors';
import { skipToken, useAppSelector } from '#/core/store/hooks';
import { inSeconds } from '#/core/utils/dates';
import { completeLimits, getWithdrawalPreset, suggestDeposits } from './rules';

/**
 * Settings stay undefined both without an affiliate and for an affiliate that the configuration
 * does not list.
 */
function useAffiliateSettings() {
  const { affiliateData, isLoading } = useAffiliateTracking();
  const { affiliateId } = affiliateData;
  const settings = useAppSelector(selectBriteAffiliatePnpConfig);
  return { affiliateId, settings: affiliateId ? settings?.[affiliateId] : undefined, isLoading };
}

/** Whoever came through an affiliate has that affiliate's limits, everybody else those of their currency. */
export function useBriteLimits() {
  const currency = useCurrencyByAuth();
  const { affiliateId, settings, isLoading } = useAffiliateSettings();
  const limits = useGetMinMaxTxnLimitQuery(
    currency ? { option: BRITE_PAYMENT_METHOD_KEY, currency } : skipToken,
  );
  const areLimitsAwaited = useShortWait(limits.isLoading);
  // The choice hangs on the affiliate's id, not on its settings: an affiliate with no amounts
  // configured gets 20 and 25,000, not the limits of the currency.
  const ofAffiliate = { minTxnLimit: settings?.minimumAmount, maxTxnLimit: settings?.maximumAmount };
  return {
    ...completeLimits(affiliateId ? ofAffiliate : limits.currentData),
    isLoading: isLoading || areLimitsAwaited,
  };
}

/** In currency units, 0 for a player who has never deposited; nothing while it is waited for. */
export function useGetLastDepositAmount(initialAmount?: number): number | undefined {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const createdAt = useAppSelector(selectAccountCreatedDate);
  const now = new Date();
  // Whole days keep the arguments equal from one render to the next. With the bare time they would
  // change every second, and each change would be a new request.
  const { currentData, isLoading, isError, error } = useGetPastPaymentsQuery(
    isLoggedIn && !initialAmount
      ? {
          startDate: inSeconds(startOfDay(createdAt ?? subYears(now, 1))),
          endDate: inSeconds(endOfDay(now)),
          transactionTypes: [PAYMENT_TRANSACTION_TYPES.DEPOSIT],
          size: 1,
          historyType: 'account',
        }
      : skipToken,
  );
  // In an effect, so that a failure is logged when it occurs and not on every render.
  useEffect(() => {
    if (isError) getLogger().warn('Failed to fetch last transaction');
  }, [isError]);
  const isAwaited = useShortWait(isLoading && !error);

  // An amount handed in is already in currency units and skips the request. A logged-in player
  // with an initial 0 goes on to the history.
  if (initialAmount || !isLoggedIn) return initialAmount;
  // The history counts in hundredths: 12345 becomes 123.45. A failed or overdue request gives 0,
  // the same as no deposit, so the operator's own amounts are offered.
  return isAwaited ? undefined : (currentData?.[0]?.transactionAmount ?? 0) / 100;
}

interface DepositHistory {
  minTxnLimit: number;
  previousDeposit?: number;
  length?: number;
}

/**
 * A last deposit that rounds to 100, with a minimum of 20, preselects 100 and offers half of it
 * rounded to the step, then 200, 300 and 400.
 */
export function useBritePredefinedDepositAmounts(history: DepositHistory) {
  const { settings, isLoading } = useAffiliateSettings();
  const ofMarket = useAppSelector(selectBritePnpConfig);
  return { ...suggestDeposits(settings ?? ofMarket, history), isLoading };
}

export function useBritePredefinedWithdrawableAmounts(minTxnLimit: number) {
  // The balance is returned as it came, because the preset treats unknown as 0 and the caller has
  // to tell the two apart.
  const [withdrawableAmount] = useWithdrawableBalance({ refetch: 10 });
  const { withdrawalRoundUp } = useAppSelector(selectBritePnpConfig);
  return {
    preselectedWithdrawableAmount: getWithdrawalPreset(
      withdrawalRoundUp,
      withdrawableAmount ?? 0,
      minTxnLimit,
    ),
    withdrawableAmount,
  };
}
