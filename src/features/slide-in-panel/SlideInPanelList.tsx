import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { useGameMenuRoom } from '#/ui/layout/OverGameLayout';
import { scale } from '#/ui/theme/sizes';

export const CARD_WIDTH = scale(276);

interface Props<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactElement;
}

/** Draws few cards at a time: a game is running. */
export function SlideInPanelList<Item>({ data, renderItem }: Props<Item>) {
  const paddingBottom = useGameMenuRoom();
  return (
    <FlatList
      data={data}
      renderItem={({ item, index }) => withEnteringAnimation(renderItem(item, index))}
      showsVerticalScrollIndicator={false}
      initialNumToRender={3}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={300}
      windowSize={5}
      removeClippedSubviews={false}
      contentContainerStyle={[styles.cards, { paddingBottom }]}
    />
  );
}

const styles = StyleSheet.create({ cards: { gap: scale(7), padding: scale(7) } });
