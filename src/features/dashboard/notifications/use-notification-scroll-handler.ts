import { useRef } from 'react';
import type { GestureResponderEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const CLOSING_DISTANCE = 70;
const CLOSING_VELOCITY = -1;

/** Closes an open list by a swipe upwards that it has no more room to follow. */
export function useNotificationScrollHandler(onClose: () => void) {
  const startY = useRef<number | undefined>(undefined);
  /** As long as the list has not moved since the touch began. */
  const isArmed = useRef(false);
  const isAtEnd = useRef(false);

  const disarm = () => {
    startY.current = undefined;
    isArmed.current = false;
  };
  const close = () => {
    disarm();
    isAtEnd.current = false;
    onClose();
  };
  return {
    handleTouchStart: ({ nativeEvent }: GestureResponderEvent) => {
      startY.current = (nativeEvent.touches[0] ?? nativeEvent).pageY;
      isArmed.current = true;
    },
    handleTouchMove: ({ nativeEvent }: GestureResponderEvent) => {
      if (!isArmed.current || startY.current === undefined) return;
      const { pageY } = nativeEvent.touches[0] ?? nativeEvent;
      if (startY.current - pageY > CLOSING_DISTANCE) close();
    },
    handleScroll: ({ nativeEvent: { layoutMeasurement, contentOffset, contentSize } }: ScrollEvent) => {
      isAtEnd.current = layoutMeasurement.height + contentOffset.y >= contentSize.height - 5;
      isArmed.current = false;
    },
    handleScrollEndDrag: ({ nativeEvent }: ScrollEvent) => {
      if (isAtEnd.current && isArmed.current && (nativeEvent.velocity?.y ?? 0) < CLOSING_VELOCITY) close();
      disarm();
    },
  };
}
