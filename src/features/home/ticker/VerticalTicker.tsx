import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { selectTickerPauseTime } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { getVerticalTimes, TICKER_HEIGHT } from './ticker-times';

interface Props {
  items: readonly ReactNode[];
  movementSpeed: number;
}

const easeOut = cubicBezier(0.33, 1, 0.68, 1);
const easeIn = cubicBezier(0.32, 0, 0.67, 0);

/** One message at a time: it comes from above, rests and leaves below. A lone one stays. */
export function VerticalTicker({ items, movementSpeed }: Props) {
  const { slide, pause, period } = getVerticalTimes(movementSpeed, useAppSelector(selectTickerPauseTime));
  const [turn, setTurn] = useState(0);
  const count = items.length;
  useEffect(() => {
    if (count < 2) return;
    const timer = setInterval(() => setTurn((last) => last + 1), period);
    return () => clearInterval(timer);
  }, [period, count]);

  const shown = items[turn % count];
  if (count < 2) return <View style={styles.row}>{shown}</View>;
  return (
    <Animated.View
      key={turn}
      style={[
        styles.row,
        {
          animationName: getKeyframes(slide / period, (slide + pause) / period),
          animationDuration: period,
          animationFillMode: 'both',
        },
      ]}
    >
      {shown}
    </Animated.View>
  );
}

const at = (translateY: number) => ({ transform: [{ translateY }] });

/** When a message has arrived and when it leaves, as parts of its whole time. */
const getKeyframes = (arrival: number, departure: number) => ({
  from: { ...at(-TICKER_HEIGHT), animationTimingFunction: easeOut },
  [`${arrival * 100}%`]: at(0),
  [`${departure * 100}%`]: { ...at(0), animationTimingFunction: easeIn },
  to: at(TICKER_HEIGHT),
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
