import { type ReactNode, useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const PULSE = { duration: 1500 };

/** Lets what is shown breathe while newer data is on its way. */
export function FetchingOverlay({ isFetching, children }: { isFetching?: boolean; children: ReactNode }) {
  const opacity = useSharedValue(1);
  useEffect(() => {
    opacity.set(
      isFetching
        ? withSequence(withTiming(0.45, PULSE), withRepeat(withTiming(0.65, PULSE), -1, true))
        : withTiming(1, { duration: 500 }),
    );
  }, [isFetching]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={style}>{children}</Animated.View>;
}
