import { subMonths } from 'date-fns';
import { useEffect } from 'react';
import { useLazyGetPastPaymentsQuery } from '#/api/back-office/funds';
import { PAYMENT_TRANSACTION_TYPES } from '#/constants/payments';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { useUserCurrency } from '#/core/hooks/use-currency';
import { selectAccountCreatedDate } from '#/core/player/selectors';
import { useBalanceConfig } from '#/core/static-config/hooks';
import { useAppSelector } from '#/core/store/hooks';
import { inSeconds } from '#/core/utils/dates';
import { getAverageDeposit, getThreshold } from './threshold';

const appStart = Date.now();

/** Worked out from the player's own deposits; 0 until then. */
export function useLowBalanceNotificationThreshold(): number {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const createdTime = useAppSelector(selectAccountCreatedDate);
  const currency = useUserCurrency() ?? '';
  const { depositTargets, averageDeposits } = useBalanceConfig().data ?? {};
  const depositSize = depositTargets?.depositSize;
  const [fetchHistory, { data: deposits }] = useLazyGetPastPaymentsQuery();

  useEffect(() => {
    if (!isLoggedIn || !depositSize) return;
    fetchHistory(
      {
        historyType: 'account',
        transactionTypes: [PAYMENT_TRANSACTION_TYPES.DEPOSIT],
        size: depositSize,
        startDate: inSeconds(createdTime ?? subMonths(appStart, 3)),
        endDate: inSeconds(Date.now()),
      },
      true,
    );
  }, [fetchHistory, isLoggedIn, depositSize, createdTime]);

  const thresholds = averageDeposits?.[currency] ?? averageDeposits?.default;
  const read = deposits?.filter((deposit) => deposit !== undefined);
  const average = read && getAverageDeposit(read, depositTargets);
  return thresholds && average ? getThreshold(average, thresholds) : 0;
}
