import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** What moves by itself should rest for players who want less motion or have the screen read out to them. */
export function useIsRestWanted(): boolean {
  const [isMotionReduced, setIsMotionReduced] = useState(false);
  const [isReadOut, setIsReadOut] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setIsMotionReduced);
    AccessibilityInfo.isScreenReaderEnabled().then(setIsReadOut);
    const subscriptions = [
      AccessibilityInfo.addEventListener('reduceMotionChanged', setIsMotionReduced),
      AccessibilityInfo.addEventListener('screenReaderChanged', setIsReadOut),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isMotionReduced || isReadOut;
}

/** A phone's screen reader goes by the language of the phone. */
export const setPageLanguage = (_: string): void => {};
