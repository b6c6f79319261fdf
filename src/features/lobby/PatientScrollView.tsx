import { type Ref, startTransition, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
} from 'react-native';

/** The list draws a few hundred units more than is seen. Counted in steps, or each scrolled unit would be a drawing. */
const STEP = 100;
const STEPS_AHEAD = 2;

/**
 * Lets a list draw what comes into reach in the pauses between frames. Drawn at once, each section would hold up the
 * scrolling, and throw away what React had begun of the one before. Where no pause comes before the player has scrolled
 * past all that is drawn, a late frame is better than an empty one.
 */
export function PatientScrollView({ onScroll, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const [drawnFor, setDrawnFor] = useState(0);
  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = Math.round(event.nativeEvent.contentOffset.y / STEP);
    const draw = () => {
      setDrawnFor(place);
      onScroll?.(event);
    };
    if (Math.abs(place - drawnFor) > STEPS_AHEAD) draw();
    else startTransition(draw);
  };
  return <ScrollView scrollEventThrottle={1} {...props} onScroll={follow} />;
}
