import type { ThrillTechWinner } from 'connect-fe-thrilltech';
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { usePlayState } from '#/ui/layout/in-view';
import { scale } from '#/ui/theme/sizes';
import { ThrillTechWinnersDisplayVariant } from '../vocabulary';
import { CARD_HEIGHT, JackpotWinnerCard } from './JackpotWinnerCard';
import { addUpWins, useGetUserInitials, useLastWinners } from './winners';

const CARD_SPACING = scale(4);
const CONTAINER_SPACING = scale(20);
/** Points a second. */
const SPEED = 30;

/** Who has won lately, after the total of it all: a list to scroll, or a row that passes by itself. */
export function JackpotWinners({ variant }: { variant: ThrillTechWinnersDisplayVariant }) {
  const winners = useLastWinners() ?? [];
  return variant === ThrillTechWinnersDisplayVariant.Feed ? (
    <WinnersFeed winners={winners} />
  ) : (
    <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      <JackpotWinnerCard variant={variant} amount={addUpWins(winners)} />
      {winners.map((winner) => (
        <WinnerCard key={keyOf(winner)} variant={variant} winner={winner} />
      ))}
    </ScrollView>
  );
}

const keyOf = ({ timestamp, userId, winPotId }: ThrillTechWinner) => `${timestamp} ${userId} ${winPotId}`;

interface WinnerCardProps {
  variant: ThrillTechWinnersDisplayVariant;
  winner: ThrillTechWinner;
  width?: number;
  height?: number;
}

function WinnerCard({ winner, ...look }: WinnerCardProps) {
  const { getUserInitials } = useGetUserInitials();
  const { winPotId, userConvertedData, timestamp, userId } = winner;
  return (
    <JackpotWinnerCard
      {...look}
      pot={winPotId}
      amount={userConvertedData}
      timestamp={timestamp}
      initials={getUserInitials(userId)}
    />
  );
}

function WinnersFeed({ winners }: { winners: ThrillTechWinner[] }) {
  const variant = ThrillTechWinnersDisplayVariant.Feed;
  const width = useSafeAreaFrame().width - 2 * CONTAINER_SPACING;
  const pairs = winners.flatMap((winner, i) => (i % 2 ? [] : [[winner, ...winners.slice(i + 1, i + 2)]]));
  return (
    <Marquee length={(pairs.length + 1) * (width + CARD_SPACING)}>
      <JackpotWinnerCard variant={variant} amount={addUpWins(winners)} width={width} height={CARD_HEIGHT} />
      {pairs.map((pair) => (
        <View key={pair.map(keyOf).join()} style={styles.column}>
          {pair.map((winner) => (
            <WinnerCard
              key={keyOf(winner)}
              variant={variant}
              winner={winner}
              width={width}
              height={(CARD_HEIGHT - CARD_SPACING) / 2}
            />
          ))}
        </View>
      ))}
    </Marquee>
  );
}

/** Passes to the left without end: a second copy follows the row. */
function Marquee({ length, children }: { length: number; children: ReactNode }) {
  const view = useRef<View>(null);
  const animationPlayState = usePlayState(view);
  return (
    <View ref={view} style={styles.window}>
      <Animated.View
        key={length}
        style={[
          styles.row,
          {
            animationName: {
              from: { transform: [{ translateX: 0 }] },
              to: { transform: [{ translateX: -length }] },
            },
            animationDuration: (length / SPEED) * 1000,
            animationTimingFunction: 'linear',
            animationIterationCount: 'infinite',
            animationPlayState,
          },
        ]}
      >
        {children}
        <View aria-hidden style={styles.row}>
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: CARD_SPACING, paddingBottom: scale(8) },
  window: { height: CARD_HEIGHT, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: CARD_SPACING },
  column: { gap: CARD_SPACING },
});
