import { useRef } from 'react';
import type { ScrollViewProps, ViewStyle } from 'react-native';
import type { CardStops } from './card-stops';

const REST = 100;

/** A browser stops at each child of a paged list, and tells only that it scrolls. */
export function useCardStops({ interval, inset, onStop }: CardStops): ScrollViewProps {
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  return {
    pagingEnabled: true,
    style: { scrollPaddingInline: inset } as ViewStyle,
    onScroll({ nativeEvent }) {
      const index = Math.round(nativeEvent.contentOffset.x / interval);
      clearTimeout(rest.current);
      rest.current = setTimeout(() => onStop(index), REST);
    },
    scrollEventThrottle: 16,
  };
}
