import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useEffectEvent } from 'react';

interface Gestures {
  onScrollBeginDrag: () => void;
  onMomentumScrollEnd: () => void;
}

/** Tells the player's own scrolling from the app's by the finger or the wheel that began it. */
export function useScrollGestures<Item>(
  list: RefObject<FlashListRef<Item> | null>,
  gestures: Gestures,
): Partial<Gestures> {
  const begin = useEffectEvent(gestures.onScrollBeginDrag);
  const end = useEffectEvent(gestures.onMomentumScrollEnd);
  useEffect(() => {
    const scroller: HTMLElement | undefined = list.current?.getScrollableNode();
    if (!scroller) return;
    const onBegin = () => begin();
    const onEnd = () => end();
    const options = { passive: true };
    scroller.addEventListener('touchmove', onBegin, options);
    scroller.addEventListener('wheel', onBegin, options);
    scroller.addEventListener('scrollend', onEnd);
    return () => {
      scroller.removeEventListener('touchmove', onBegin);
      scroller.removeEventListener('wheel', onBegin);
      scroller.removeEventListener('scrollend', onEnd);
    };
  }, []);
  return {};
}
