import { useSyncExternalStore } from 'react';
import { Dimensions, Platform } from 'react-native';

// A browser's screen is the monitor; the app lives in the window.
const AREA = Platform.OS === 'web' ? 'window' : 'screen';

export type Orientation = 'PORTRAIT' | 'LANDSCAPE';

export function isPortrait(): boolean {
  const { width, height } = Dimensions.get(AREA);
  return height >= width;
}

const read = (): Orientation => (isPortrait() ? 'PORTRAIT' : 'LANDSCAPE');

function subscribe(onChange: () => void) {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
}

export const useOrientation = (): Orientation => useSyncExternalStore(subscribe, read);
