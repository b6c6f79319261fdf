import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackButton } from '#/platform/back-button';

/** The back button closes what lies over a screen, unless another screen has opened in front of both. */
export function useCloseOnBack(isOpen: boolean, close: () => void): void {
  const isFocused = useIsFocused();
  const onBack = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen || !isFocused) return;
    return onBackButton(() => {
      onBack();
      return true;
    });
  }, [isOpen, isFocused]);
}
