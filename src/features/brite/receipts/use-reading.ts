import type { Signal } from '@preact/signals-core';
import { useEffect } from 'react';
import { DEFAULT_TOAST_DURATION } from '#/core/toast';

/** Whoever closes a receipt sooner was on the way out when it came, and has not read it. */
const GLANCE = 1000;

/** Tells whoever has shown a receipt that it was read: the player has closed it, or has had the time of a notice. */
export function useReading(shownBy: Signal<{ send(event: 'read'): void } | undefined>): void {
  useEffect(() => {
    const shownAt = Date.now();
    const read = () => shownBy.peek()?.send('read');
    const timer = setTimeout(read, DEFAULT_TOAST_DURATION);
    return () => {
      clearTimeout(timer);
      if (Date.now() - shownAt >= GLANCE) read();
    };
  }, [shownBy]);
}
