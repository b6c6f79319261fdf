import { type Ref, startTransition } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/**
 * Lets a list draw what comes into reach in the pauses between frames. Drawn at once, each section would hold up the
 * scrolling, and throw away what React had begun of the one before.
 */
export const PatientScrollView = ({ onScroll, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView
    scrollEventThrottle={1}
    {...props}
    onScroll={(event) => startTransition(() => onScroll?.(event))}
  />
);
