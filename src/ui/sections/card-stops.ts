import type { ScrollViewProps } from 'react-native';

export interface CardStops {
  count: number;
  /** From the start of a card to the start of the next. */
  interval: number;
  /** Beside the first card and the last. */
  inset: number;
  onStop: (index: number) => void;
}

/** Makes a list come to rest card by card. */
export const useCardStops = ({ count, interval, onStop }: CardStops): ScrollViewProps => ({
  snapToOffsets: Array.from({ length: count }, (_, index) => index * interval),
  decelerationRate: 'fast',
  onMomentumScrollEnd: ({ nativeEvent }) => onStop(Math.round(nativeEvent.contentOffset.x / interval)),
});
