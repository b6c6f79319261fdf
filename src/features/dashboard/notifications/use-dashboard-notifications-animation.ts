import { type RefObject, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { createDiffClamp } from '#/ui/animations/diff-clamp';
import { useScrollGestures } from '#/ui/lists/scroll-gestures';
import { UserDashboardNotificationsSettings } from './settings';

/** Goes on from where it was when the dashboard is opened anew. */
const getClamp = createDiffClamp();
const clampOf = () => getClamp(0, 0, UserDashboardNotificationsSettings.NOTIFICATION_BAR_HEIGHT);

/** Slides the bar away by as much as the player scrolls down, and back by as much as they scroll up. */
export function useDashboardNotificationsAnimation(scroller: RefObject<ScrollView | null>) {
  const hidden = useSharedValue(0);
  const isScrolledByPlayer = useRef(false);
  const animation = useAnimatedStyle(() => ({
    transform: [{ translateY: withSpring(-hidden.get(), { duration: 300, dampingRatio: 1 }) }],
  }));
  const gestures = useScrollGestures(scroller, {
    onScrollBeginDrag() {
      isScrolledByPlayer.current = true;
    },
    onMomentumScrollEnd() {
      isScrolledByPlayer.current = false;
    },
  });
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isScrolledByPlayer.current) hidden.set(clampOf().getValue(Math.max(0, nativeEvent.contentOffset.y)));
  };
  /** An open bar is shown whole, wherever the page is. */
  const reveal = () => {
    clampOf().emitValue = 0;
    hidden.set(0);
  };
  return { animation, reveal, scrollHandlers: { ...gestures, onScroll } };
}
