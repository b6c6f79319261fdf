import { useSyncExternalStore } from 'react';

const reducedMotion = window.matchMedia?.('(prefers-reduced-motion: reduce)');

function subscribe(onChange: () => void) {
  reducedMotion?.addEventListener('change', onChange);
  return () => reducedMotion?.removeEventListener('change', onChange);
}

/** A browser does not tell whether its page is read out. */
export const useIsRestWanted = (): boolean =>
  useSyncExternalStore(subscribe, () => reducedMotion?.matches ?? false);

/** By this a screen reader pronounces the texts. */
export function setPageLanguage(language: string): void {
  document.documentElement.lang = language;
}
