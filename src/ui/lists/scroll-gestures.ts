interface Gestures {
  onScrollBeginDrag: () => void;
  onMomentumScrollEnd: () => void;
}

/** The list's own events; a browser has none (see the other form of this file). */
export const useScrollGestures = (_: unknown, gestures: Gestures): Gestures => gestures;
