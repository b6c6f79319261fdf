import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { ToastOptions } from '#/core/toast';

export interface AnnouncedProps {
  notice: ToastOptions | undefined;
  children: ReactNode;
}

/** Has the screen reader say a notice, which takes no focus and is soon gone. */
export function Announced({ notice, children }: AnnouncedProps) {
  useEffect(() => {
    const text = [notice?.title, notice?.message].filter(Boolean).join('. ');
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [notice]);
  return children;
}
