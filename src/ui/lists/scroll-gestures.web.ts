import { type RefObject, useEffect, useEffectEvent } from 'react';

interface Gestures {
  onScrollBeginDrag: () => void;
  onMomentumScrollEnd: () => void;
}

/** Tells the player's own scrolling from the app's by the finger or the wheel that began it. */
export function useScrollGestures(
  list: RefObject<{ getScrollableNode(): HTMLElement | undefined } | null>,
  gestures: Gestures,
): Partial<Gestures> {
  const begin = useEffectEvent(gestures.onScrollBeginDrag);
  const end = useEffectEvent(gestures.onMomentumScrollEnd);
  useEffect(() => {
    const scroller = list.current?.getScrollableNode();
    if (!scroller) return;
    const onBegin = () => begin();
    const onEnd = () => end();
    const options = { passive: true };
    scroller.addEventListener('touchmove', onBegin, options);
    scroller.addEventListener('wheel', onBegin, options);
    scroller.addEventListener('scrollend', onEnd);
    const stopKeeping = keepPlace(scroller);
    return () => {
      stopKeeping();
      scroller.removeEventListener('touchmove', onBegin);
      scroller.removeEventListener('wheel', onBegin);
      scroller.removeEventListener('scrollend', onEnd);
    };
  }, [list]);
  return {};
}

const LONGEST_RETURN = 30;

/** A browser hides the screens below a modal, and a hidden list forgets how far it was scrolled. */
function keepPlace(scroller: HTMLElement): () => void {
  let place = 0;
  let isAway = false;
  const remember = () => {
    // A list that has just been hidden tells of its 0 before anybody knows that it is away.
    if (!isAway && scroller.clientHeight) place = scroller.scrollTop;
  };
  /** The list first has to measure its rows again. */
  const goBack = (framesLeft: number) => {
    scroller.scrollTop = place;
    if (scroller.scrollTop < place - 1 && framesLeft) requestAnimationFrame(() => goBack(framesLeft - 1));
    else isAway = false;
  };
  const visibility = new ResizeObserver(() => {
    if (!scroller.clientHeight) isAway = true;
    else if (isAway) goBack(LONGEST_RETURN);
  });
  scroller.addEventListener('scroll', remember, { passive: true });
  visibility.observe(scroller);
  return () => {
    scroller.removeEventListener('scroll', remember);
    visibility.disconnect();
  };
}
