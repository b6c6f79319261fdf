/*
 * Shows the tier tabs and, below them, the leaders of the chosen tier. The state is the index of
 * that tier and whether the list has been expanded; choosing a tier resets the expansion and the
 * scroll position. Only the dashboard variant shortens the list to winCount rows, limits its
 * height and offers the button for the rest.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown, LinearTransition } from 'react-native-reanimated';
import type { HallOfFameTier } from '#/api/platform-layer/gamification-records';
import { ELEMENT_ID } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { useGameMenuRoom } from '#/ui/layout/OverGameLayout';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { HallOfFameCard } from './HallOfFameCard';
import { HallOfFameTiers } from './HallOfFameTiers';
import {
  HALL_OF_FAME_CARD_SIZES,
  HallOfFameWidgetVariant,
  HALL_OF_FAME_WIDGET_SIZES as SIZES,
} from './widget-settings';

/**
 * A card with one gap. With winCount 3, the closed dashboard list takes three cards, two gaps
 * between them, a third gap and the button. The height limit below adds up to the same, three of
 * these rows plus the button height, so expanding doesn't make the widget taller.
 */
const ROW_HEIGHT = HALL_OF_FAME_CARD_SIZES.CARD_HEIGHT + SIZES.ITEM_GAP;

interface Props {
  tiers?: readonly HallOfFameTier[];
  /** Rows that the dashboard shows at first. */
  winCount: number;
  variant: HallOfFameWidgetVariant;
}

/** The leaders of one tier, in the order in which the platform layer keeps them. */
export function HallOfFameLeaderboard({ tiers = [], winCount, variant }: Props) {
  const list = useRef<ScrollView>(null);
  const [activeTier, setActiveTier] = useState(0);
  const [isExpanded, setIsExpanded] = useState(false);
  const menuRoom = useGameMenuRoom();

  // The index is kept, not the tier, so refreshed data shows up at once. An index without a tier
  // gives an empty list and thus the placeholder.
  const leaders = tiers[activeTier]?.leaderboard ?? [];
  // A shortened list can't be scrolled either, as all its rows are in view.
  const isShortened = variant === HallOfFameWidgetVariant.Dashboard && !isExpanded;

  function openTier(index: number) {
    setActiveTier(index);
    setIsExpanded(false);
    // The same ScrollView serves all tiers and would otherwise keep the offset of the previous
    // one.
    list.current?.scrollTo({ y: 0 });
  }
  function showMore() {
    setIsExpanded(true);
    trackElement('', ELEMENT_ID.HOF_SHOW_MORE);
  }
  // The key joins player and win time: a leader who merely changes place keeps the card, which
  // slides to its new position, while a new highest win brings in a new card. The button needs
  // more leaders than winCount: with a winCount of 3, three leaders show no button and four do. In
  // the game variant the bottom padding leaves room for the game menu.
  return (
    <View style={styles.board}>
      <HallOfFameTiers tiers={tiers} activeTier={activeTier} onPress={openTier} />
      <ScrollView
        ref={list}
        nestedScrollEnabled
        scrollEnabled={!isShortened}
        showsVerticalScrollIndicator={false}
        removeClippedSubviews={false}
        // The opened list scrolls within the room that its first rows and the button took.
        style={
          variant === HallOfFameWidgetVariant.Dashboard && {
            maxHeight: ROW_HEIGHT * winCount + SIZES.BUTTON_HEIGHT,
          }
        }
        contentContainerStyle={[
          styles.rows,
          variant === HallOfFameWidgetVariant.Game && { paddingBottom: menuRoom },
        ]}
      >
        {leaders.length > 0 ? (
          leaders.slice(0, isShortened ? winCount : undefined).map((leader, index) => (
            <Animated.View
              key={`${leader.externalUserId}-${leader.highestWinAt}`}
              entering={entering}
              exiting={exiting}
              layout={LinearTransition}
            >
              <HallOfFameCard leader={leader} index={index} />
            </Animated.View>
          ))
        ) : (
          <HallOfFamePlaceholderCard />
        )}
      </ScrollView>
      {isShortened && leaders.length > winCount ? (
        <Button title={translate('labels.showMore')} onPress={showMore} />
      ) : null}
    </View>
  );
}

/**
 * As tall as a leader card, so an empty tier takes the room of one row.
 */
const HallOfFamePlaceholderCard = () => (
  <Animated.View entering={entering} exiting={exiting} style={styles.placeholder}>
    <Text style={styles.placeholderText}>{translate('hallOfFame.cardPlaceholder')}</Text>
  </Animated.View>
);

/**
 * Shared by the cards and the placeholder. Being declared below them is fine, since they are read
 * only when rendering.
 */
const entering = FadeInDown.duration(300);
const exiting = FadeOutDown.duration(300);

const styles = StyleSheet.create({
  board: { flexShrink: 1, gap: SIZES.ITEM_GAP },
  rows: { gap: SIZES.ITEM_GAP },
  placeholder: {
    alignItems: 'center',
    justifyContent: 'center',
    height: HALL_OF_FAME_CARD_SIZES.CARD_HEIGHT,
    padding: scale(10),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.gamificationItemBackground,
  },
  placeholderText: { fontSize: scale(14), textAlign: 'center', color: alpha(AppColors.white, 0.8) },
});
