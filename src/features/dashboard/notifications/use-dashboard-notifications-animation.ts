import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { createDiffClamp } from '#/ui/animations/diff-clamp';
import { UserDashboardNotificationsSettings } from './settings';

/** Goes on from where it was when the dashboard is opened anew. */
const getClamp = createDiffClamp();

/** Slides the bar away by as much as the player scrolls down, and back by as much as they scroll up. */
export function useDashboardNotificationsAnimation() {
  const hidden = useSharedValue(0);
  const isScrolledByPlayer = useRef(false);
  const animation = useAnimatedStyle(() => ({
    transform: [{ translateY: withSpring(-hidden.get(), { duration: 300, dampingRatio: 1 }) }],
  }));
  const gestures = {
    onScrollBeginDrag: () => {
      isScrolledByPlayer.current = true;
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (!isScrolledByPlayer.current) return;
      const clamp = getClamp(0, 0, UserDashboardNotificationsSettings.NOTIFICATION_BAR_HEIGHT);
      hidden.set(clamp.getValue(Math.max(0, nativeEvent.contentOffset.y)));
    },
    onMomentumScrollEnd: () => {
      isScrolledByPlayer.current = false;
    },
  };
  return { animation, gestures };
}
