import { useEffect, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { GAME_DRAWER_ANIMATION_DURATION } from '#/constants/animations';

const slide = { duration: GAME_DRAWER_ANIMATION_DURATION, easing: Easing.inOut(Easing.quad) };

/** Slides a drawer in from the right; its content is there only while any of it can be seen. */
export function useDrawerMotion(isOpen: boolean) {
  const [isClosed, setIsClosed] = useState(!isOpen);
  /** From 0, closed, to 1. */
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(isOpen ? 1 : 0, slide));
    const timer = setTimeout(() => setIsClosed(!isOpen), isOpen ? 0 : slide.duration + 100);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return {
    progress,
    shouldRenderContent: isOpen || !isClosed,
    slideStyle: useAnimatedStyle(() => ({
      transform: [{ translateX: `${100 * (1 - progress.get())}%` }],
    })),
    shadeStyle: useAnimatedStyle(() => ({ opacity: progress.get() })),
  };
}
