import { useEffect, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { GAME_DRAWER_ANIMATION_DURATION } from '#/constants/animations';
import { useJackpotDrawerStore } from './drawer-store';

const slide = { duration: GAME_DRAWER_ANIMATION_DURATION, easing: Easing.inOut(Easing.quad) };

/** Slides the drawer in from the right; its content is there only while any of it can be seen. */
export function useJackpotDrawer() {
  const { isExpanded } = useJackpotDrawerStore();
  const [isClosed, setIsClosed] = useState(!isExpanded);
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(isExpanded ? 1 : 0, slide));
    const timer = setTimeout(() => setIsClosed(!isExpanded), isExpanded ? 0 : slide.duration + 100);
    return () => clearTimeout(timer);
  }, [isExpanded]);

  return {
    isExpanded,
    shouldRenderContent: isExpanded || !isClosed,
    animatedContainerStyle: useAnimatedStyle(() => ({
      transform: [{ translateX: `${100 * (1 - progress.get())}%` }],
    })),
    shadeStyle: useAnimatedStyle(() => ({ opacity: progress.get() })),
  };
}
