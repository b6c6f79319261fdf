import { endOfToday, startOfToday, subDays } from 'date-fns';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePagedRecords } from '#/core/hooks/use-paged-records';
import { sleep } from '#/core/utils/timing';
import { DateRangePicker } from '#/ui/inputs/DateRangePicker';
import { RecordsList } from '#/ui/lists/RecordsList';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const title = 'A long history';
export const group = 'Content';
export const caption = 'A list that loads as it is scrolled, for the days chosen';

const PAGE = 20;

async function load({ to }: { to: number }, page: number) {
  await sleep(400);
  return Array.from({ length: page < 3 ? PAGE : 5 }, (_, index) => {
    const id = page * PAGE + index;
    return { id, day: subDays(to, Math.floor(id / 8)) };
  });
}

export function Example() {
  const [range, setRange] = useState(() => ({ from: subDays(startOfToday(), 6), to: endOfToday() }));
  const { items, isLoading, loadMore, refresh } = usePagedRecords({
    query: { to: range.to.getTime() },
    load,
    pageSize: PAGE,
  });
  return (
    <View style={styles.screen}>
      <View style={styles.range}>
        <DateRangePicker value={range} onChange={setRange} limitRange={6} />
      </View>
      <RecordsList
        items={items}
        keyOf={({ id }) => String(id)}
        dayOf={({ day }) => day}
        renderItem={({ id }) => <Text style={styles.record}>{`Bet ${id + 1}`}</Text>}
        isLoading={isLoading}
        onEndReached={loadMore}
        onRefresh={refresh}
        empty={<Text>No bets</Text>}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.background },
  range: { padding: DEFAULT_HORIZONTAL_PADDING },
  record: { minHeight: scale(40), fontSize: scale(14), color: AppColors.textPrimary },
});
