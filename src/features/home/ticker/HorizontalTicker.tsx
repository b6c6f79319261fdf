import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { getHorizontalPass } from './ticker-times';

interface Props {
  items: readonly ReactNode[];
  movementSpeed: number;
}

/** All messages in one row that passes from right to left without end. */
export function HorizontalTicker({ items, movementSpeed }: Props) {
  const { width } = useSafeAreaFrame();
  const { distance, duration } = getHorizontalPass(width, items.length, movementSpeed);
  return (
    <Animated.View
      key={`${distance} ${duration}`}
      style={[
        styles.row,
        {
          animationName: {
            from: { transform: [{ translateX: width }] },
            to: { transform: [{ translateX: -distance }] },
          },
          animationDuration: duration,
          animationTimingFunction: 'linear',
          animationIterationCount: 'infinite',
        },
      ]}
    >
      {items}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { position: 'absolute', left: 0, flexDirection: 'row' } });
