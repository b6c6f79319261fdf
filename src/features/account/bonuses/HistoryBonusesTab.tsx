import { useEffect, useEffectEvent, useState } from 'react';
import { useGetBonusHistoryForUserInfiniteQuery } from '#/api/back-office/bonuses';
import { BONUS_STATUS } from '#/constants/bonuses';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { useNavigation } from '#/core/navigation/use-navigation';
import { RecordsList } from '#/ui/lists/RecordsList';
import { BonusesFooter } from './BonusesFooter';
import { BonusRow } from './BonusRow';
import { describePastBonus, getHistoryWindow } from './describe-bonus';
import { NoBonusFound } from './NoBonusFound';

const ENDED = [BONUS_STATUS.COMPLETED, BONUS_STATUS.DROPPED, BONUS_STATUS.EXPIRED];

/** The bonuses that ended in the last month. */
export function HistoryBonusesTab() {
  const navigation = useNavigation();
  const symbol = useUserCurrencySymbol();
  const [query] = useState(() => ({ bonusStatus: ENDED, ...getHistoryWindow(new Date()) }));
  const { currentData, isFetching, isError, hasNextPage, fetchNextPage, refetch } =
    useGetBonusHistoryForUserInfiniteQuery(query);

  const onFocus = useEffectEvent(() => {
    if (isError && !currentData) refetch();
  });
  useEffect(() => navigation.addListener('focus', () => onFocus()), []);

  const loadMore = () => {
    if (!isFetching && hasNextPage) fetchNextPage();
  };
  return (
    <RecordsList
      testID="HistoryBonusesTab-list"
      items={currentData?.pages.flat().filter((bonus) => bonus !== undefined) ?? []}
      keyOf={(_, index) => String(index)}
      dayOf={({ offeredDate }) => new Date(Number(offeredDate) * 1000)}
      renderItem={(bonus, _, place) => <BonusRow {...describePastBonus(bonus, symbol)} {...place} />}
      isLoading={isFetching}
      hasFailed={isError}
      onEndReached={loadMore}
      onRetry={currentData ? loadMore : refetch}
      onRefresh={refetch}
      empty={<NoBonusFound type="history" />}
      footer={<BonusesFooter />}
    />
  );
}
