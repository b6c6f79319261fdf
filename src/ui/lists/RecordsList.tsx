import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { isToday, isValid, isYesterday } from 'date-fns';
import type { ReactElement } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { LoadingDots } from '#/ui/animations/LoadingDots';
import { Button } from '#/ui/buttons/Button';
import { useDayFormat } from '#/ui/inputs/use-day-format';
import { Loader } from '#/ui/loader/Loader';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** Lets the records of a day be drawn as one card. */
export interface PlaceInDay {
  isFirst: boolean;
  isLast: boolean;
}

interface Props<Item> {
  items: readonly Item[];
  renderItem: (item: Item, index: number, place: PlaceInDay) => ReactElement;
  keyOf: (item: Item, index: number) => string;
  /** With it, each day's records stand under a heading. */
  dayOf?: (item: Item) => Date;
  isLoading: boolean;
  /** The next records could not be loaded; the player may try again. */
  hasFailed?: boolean;
  /** Not for a list that comes whole. */
  onEndReached?: () => void;
  /** By default asks for what comes next, or for a whole list anew. */
  onRetry?: () => void;
  onRefresh: () => void;
  /** In place of a list without records. */
  empty: ReactElement;
  /** After the last record. */
  footer?: ReactElement;
  testID?: string;
}

type Row<Item> = { item: Item; index: number; place: PlaceInDay } | { day: Date };

/** A history that grows as the player scrolls, and begins anew when they pull it down. */
export function RecordsList<Item>({
  items,
  renderItem,
  keyOf,
  dayOf,
  isLoading,
  hasFailed = false,
  onEndReached,
  onRefresh,
  onRetry = onEndReached ?? onRefresh,
  empty,
  footer,
  testID,
}: Props<Item>) {
  const rows = withDays(items, dayOf);
  const draw: ListRenderItem<Row<Item>> = ({ item: row }) =>
    'day' in row ? <DayHeading day={row.day} /> : renderItem(row.item, row.index, row.place);
  return (
    <FlashList
      testID={testID}
      data={rows}
      keyExtractor={(row) => ('day' in row ? String(row.day) : keyOf(row.item, row.index))}
      getItemType={(row) => ('day' in row ? 'day' : 'record')}
      renderItem={draw}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.2}
      // Never held on: the list's own loader tells of the new start.
      refreshControl={
        <RefreshControl refreshing={false} onRefresh={onRefresh} colors={[AppColors.primary]} />
      }
      showsVerticalScrollIndicator={false}
      ListEmptyComponent={isLoading ? <Loader /> : hasFailed ? null : empty}
      ListFooterComponent={
        <>
          {isLoading && items.length > 0 && (
            <View style={styles.footer}>
              <LoadingDots />
            </View>
          )}
          {hasFailed && !isLoading && (
            <View style={styles.footer}>
              <Text style={styles.failure}>{translate('errors.somethingWentWrong')}</Text>
              <Button type="outline" title={translate('generic.tryAgain')} onPress={onRetry} />
            </View>
          )}
          {items.length > 0 && footer}
        </>
      }
      contentContainerStyle={styles.content}
    />
  );
}

/** A day stands where its first record does, and takes in those that come later. */
function withDays<Item>(items: readonly Item[], dayOf: Props<Item>['dayOf']): Row<Item>[] {
  const days = new Map<string, { item: Item; index: number }[]>();
  for (const [index, item] of items.entries()) {
    const day = dayOf?.(item).toDateString() ?? '';
    const records = days.get(day);
    if (records) records.push({ item, index });
    else days.set(day, [{ item, index }]);
  }
  return [...days.values()].flatMap((records) => {
    const day = records[0] && dayOf?.(records[0].item);
    return [
      ...(day && isValid(day) ? [{ day }] : []),
      ...records.map((record, position) => ({
        ...record,
        place: { isFirst: position === 0, isLast: position === records.length - 1 },
      })),
    ];
  });
}

function DayHeading({ day }: { day: Date }) {
  const format = useDayFormat();
  const name = isToday(day)
    ? translate('calendar.todayLabel')
    : isYesterday(day)
      ? translate('calendar.yesterdayLabel')
      : format(day);
  return (
    <Text accessibilityRole="header" style={styles.day}>
      {name}
    </Text>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(12) },
  day: {
    paddingTop: scale(16),
    paddingBottom: scale(8),
    fontSize: scale(13),
    fontWeight: '700',
    color: AppColors.textPrimary,
  },
  footer: { gap: scale(12), paddingVertical: scale(16), alignItems: 'center' },
  failure: { fontSize: scale(15), color: AppColors.textPrimary },
});
