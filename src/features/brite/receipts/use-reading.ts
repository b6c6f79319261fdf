import type { Signal } from '@preact/signals-core';
import { useEffect } from 'react';
import { DEFAULT_TOAST_DURATION } from '#/core/toast';

/** Tells whoever has shown a receipt that it was read: the player has closed it, or has had the time of a notice. */
export function useReading(shownBy: Signal<{ send(event: 'read'): void } | undefined>): void {
  useEffect(() => {
    const read = () => shownBy.peek()?.send('read');
    const timer = setTimeout(read, DEFAULT_TOAST_DURATION);
    return () => {
      clearTimeout(timer);
      read();
    };
  }, [shownBy]);
}
