import { startOfDay, subMonths } from 'date-fns';
import { useState } from 'react';
import { type BetTransaction, useLazyGetBetHistoryQuery } from '#/api/back-office/funds';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { getImgSlugFromGameName } from '#/core/utils/strings';
import { getGameThumbUrl } from '#/features/games/entry';
import { FALLBACK_IMAGE } from '#/features/lobby/entry';
import { BaseTransactionsTab } from './BaseTransactionsTab';
import { describeBet, timeOf } from './describe-transactions';
import { TransactionItem } from './TransactionItem';

/** Where bets are many: the last two months, a week at a time. */
const MONTHS = 2;
const LONGEST_RANGE = 6;

export function BetsTab() {
  const [ask] = useLazyGetBetHistoryQuery();
  const symbol = useUserCurrencySymbol();
  const isLimited = useFeatureFlags()?.limit_bets_date_range;
  const [limitFromDate] = useState(() => startOfDay(subMonths(Date.now(), MONTHS)));
  return (
    <BaseTransactionsTab
      tabName="BetsTab"
      ask={ask}
      timeOf={timeOf}
      rangeLimitOptions={isLimited ? { limitFromDate, limitRange: LONGEST_RANGE } : undefined}
      renderTransaction={(bet) => (
        <TransactionItem
          {...describeBet(bet, symbol)}
          thumbnail={getThumbnail(bet)}
          vendorName={bet.vendorName}
        />
      )}
    />
  );
}

function getThumbnail({ gameName }: BetTransaction): string {
  const slug = getImgSlugFromGameName(gameName);
  return slug ? getGameThumbUrl(slug) : FALLBACK_IMAGE;
}
