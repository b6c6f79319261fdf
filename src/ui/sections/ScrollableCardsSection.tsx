import { type ReactElement, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { withTransition } from '#/ui/animations/with-animation';
import { CardSkeleton } from '#/ui/cards/CardSkeleton';
import { CARD_TEMPLATE_SIZES } from '#/ui/cards/card-settings';
import { useCardStops } from './card-stops';
import { DashboardComponentTitle } from './DashboardComponentTitle';
import { DashboardDivider } from './DashboardDivider';
import { FetchingOverlay } from './FetchingOverlay';
import { Pagination } from './Pagination';
import { CARDS_SECTION_SETTINGS, CARDS_SECTION_SIZES, SECTION_INSET } from './section-sizes';

const { ITEM_GAP } = CARDS_SECTION_SETTINGS;
const { CARD_BOTTOM_MARGIN, CARD_SECTION_HEIGHT, CARD_SECTION_HEIGHT_WITH_PAGINATION } = CARDS_SECTION_SIZES;

interface CardRecord {
  id?: number | string;
  slug?: string;
}

const getRecordKey = ({ id, slug }: CardRecord, index: number) => String(id ?? slug ?? index);

const PLAIN_SKELETON = <CardSkeleton />;

interface Props<Item> {
  /** A text gets the section's usual title row. */
  title?: ReactNode;
  description?: ReactNode;
  dataItems?: readonly Item[];
  isInitialLoading?: boolean;
  isFetching?: boolean;
  /** Draws a card as wide as the screen less 40 scaled units. */
  renderItem: (item: Item, index: number) => ReactElement;
  /** For a row of several kinds of cards, whose ids may be equal. */
  getKey?: (item: Item, index: number) => string;
  /** Each time that another card has come to rest before the player. */
  onCardShown?: (item: Item) => void;
  containerStyle?: StyleProp<ViewStyle>;
  cardHeight?: number;
  /** What the cards look like while they load. */
  skeleton?: ReactElement;
  hasBullets?: boolean;
}

/** A titled row of large cards that come to rest one by one. A section without cards is not there. */
export function ScrollableCardsSection<Item extends CardRecord>({
  title,
  description,
  dataItems = [],
  isInitialLoading = false,
  isFetching = false,
  renderItem,
  getKey = getRecordKey,
  onCardShown,
  containerStyle,
  cardHeight = CARD_TEMPLATE_SIZES.CARD_HEIGHT,
  skeleton = PLAIN_SKELETON,
  hasBullets = true,
}: Props<Item>) {
  const interval = useSafeAreaFrame().width - 2 * SECTION_INSET + ITEM_GAP;
  const list = useRef<FlatList<Item>>(null);
  const [selected, setSelected] = useState(0);
  const last = Math.max(dataItems.length - 1, 0);
  const stops = useCardStops({
    count: dataItems.length,
    interval,
    inset: SECTION_INSET,
    onStop: setSelected,
  });

  const scrollTo = (index: number, animated: boolean) =>
    list.current?.scrollToOffset({ offset: index * interval, animated });
  const select = (index: number) => {
    setSelected(index);
    scrollTo(index, true);
  };
  // A list that has become shorter keeps showing its last card.
  const stayWithin = useEffectEvent(select);
  useEffect(() => {
    if (selected > last) stayWithin(last);
  }, [selected, last]);

  const shown = dataItems[selected];
  const reportShown = useEffectEvent(() => shown && onCardShown?.(shown));
  useEffect(() => {
    reportShown();
  }, [shown && getKey(shown, selected)]);

  if (!isInitialLoading && dataItems.length === 0) return null;
  const carousel = (
    <View>
      <FlatList
        ref={list}
        horizontal
        data={dataItems}
        keyExtractor={getKey}
        renderItem={({ item, index }) => renderItem(item, index)}
        getItemLayout={(_, index) => ({ length: interval, offset: interval * index, index })}
        showsHorizontalScrollIndicator={false}
        initialNumToRender={2}
        maxToRenderPerBatch={2}
        windowSize={5}
        updateCellsBatchingPeriod={300}
        removeClippedSubviews={false}
        onLayout={() => last > 0 && scrollTo(Math.min(last, selected), false)}
        {...stops}
        style={[stops.style, { height: cardHeight, marginBottom: CARD_BOTTOM_MARGIN }]}
        contentContainerStyle={styles.cards}
      />
      {hasBullets && <Pagination selectedSlide={selected} items={dataItems} onBulletPress={select} />}
    </View>
  );
  const usualHeight = hasBullets ? CARD_SECTION_HEIGHT_WITH_PAGINATION : CARD_SECTION_HEIGHT;
  const minHeight = usualHeight + cardHeight - CARD_TEMPLATE_SIZES.CARD_HEIGHT;
  return (
    <FetchingOverlay isFetching={isFetching && !isInitialLoading}>
      <View style={[{ minHeight }, containerStyle]}>
        {toRow(title)}
        {toRow(description)}
        {withTransition(skeleton, carousel, isInitialLoading, { duration: 200 })}
      </View>
      <DashboardDivider />
    </FetchingOverlay>
  );
}

const toRow = (content: ReactNode) =>
  typeof content === 'string' ? <DashboardComponentTitle title={content} /> : content;

const styles = StyleSheet.create({ cards: { gap: ITEM_GAP, paddingHorizontal: SECTION_INSET } });
