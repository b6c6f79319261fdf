import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import {
  cancelAnimation,
  Easing,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedStyle,
  useScrollOffset,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { followChange } from '#/ui/animations/diff-clamp';
import { useScrollGestures } from '#/ui/lists/scroll-gestures';
import { CATEGORY_BAR_HEIGHT, getHeaderHeight } from './heights';

export const EXPAND_HEADER_ON_SCROLL_STOP_AFTER_MS = 1000;

const snap = { duration: 700, easing: Easing.out(Easing.exp) };

/**
 * Slides the header away as the player scrolls down, and back as they scroll up. All that happens for each scroll
 * event happens on the UI thread.
 */
export function useLobbyHeaderAnimation<Item>() {
  const list = useRef<FlashListRef<Item>>(null);
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const headerHeight = getHeaderHeight(isLoggedIn);

  const scroller = useAnimatedRef<ScrollView>();
  const scrollOffset = useScrollOffset(scroller);
  /** 0 while the header is shown, its height once it is gone. */
  const headerOffset = useSharedValue(0);
  /** Where the header is, or is heading for: the next drag goes on from there. */
  const restingOffset = useSharedValue(0);
  const isDragging = useSharedValue(false);

  /** Before the effects run, because the offset is looked for in one of them. */
  const listRef = (view: FlashListRef<Item> | null) => {
    list.current = view;
    const scrollView = view?.getNativeScrollRef();
    if (scrollView) scroller(scrollView as ScrollView);
  };

  useAnimatedReaction(
    () => scrollOffset.get(),
    (offset, previous) => {
      if (previous === null || offset === previous) return;
      const isUp = offset < previous;
      if (isDragging.get() || (isLoggedIn && isUp)) {
        const range = {
          min: 0,
          max: headerHeight,
          lastInputVal: Math.max(previous, 0),
          emitValue: restingOffset.get(),
        };
        const next = followChange(range, Math.max(offset, 0));
        restingOffset.set(next);
        headerOffset.set(next);
        return;
      }
      const target = isLoggedIn || offset <= 0 ? 0 : headerHeight;
      if (restingOffset.get() === target) return;
      restingOffset.set(target);
      headerOffset.set(withTiming(target, snap));
    },
    [isLoggedIn, headerHeight],
  );

  const expansion = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(expansion.current), []);
  const show = () => {
    restingOffset.set(0);
    headerOffset.set(withTiming(0, snap));
  };
  const gestures = useScrollGestures(list, {
    onScrollBeginDrag() {
      isDragging.set(true);
      clearTimeout(expansion.current);
      cancelAnimation(headerOffset);
    },
    onMomentumScrollEnd() {
      isDragging.set(false);
      clearTimeout(expansion.current);
      if (scrollOffset.get() <= 0) show();
      else if (isLoggedIn) expansion.current = setTimeout(show, EXPAND_HEADER_ON_SCROLL_STOP_AFTER_MS);
    },
  });

  const headerAnimation = useAnimatedStyle(() => ({
    transform: [{ translateY: withSpring(-headerOffset.get(), { duration: 100, dampingRatio: 1 }) }],
  }));

  return {
    list,
    listRef,
    gestures,
    headerAnimation,
    headerOffset,
    headerHeight,
    fullHeaderHeight: headerHeight + CATEGORY_BAR_HEIGHT,
  };
}
