import type { Signal } from '@preact/signals-core';
import { useEffect } from 'react';

/** Whoever leaves a receipt sooner was on the way out when it came, and has not read it. */
const GLANCE = 1000;

/**
 * Tells whoever has shown a receipt that it was read. A press on one of its own buttons says so at once: they are wrapped in
 * what this returns.
 */
export function useReading(
  shownBy: Signal<{ send(event: 'read'): void } | undefined>,
): (go: () => void) => () => void {
  useEffect(() => {
    const timer = setTimeout(() => shownBy.peek()?.send('read'), GLANCE);
    return () => clearTimeout(timer);
  }, [shownBy]);
  return (go) => () => {
    shownBy.peek()?.send('read');
    go();
  };
}
