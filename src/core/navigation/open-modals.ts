import { MODAL_ANIMATION_DURATION, navigationRef } from './root-navigation';
import type { Routes } from './routes';

/** Whether the modal lies above the tabs, or, without a name, anything at all. */
export function isModalOpen(name?: keyof Routes): boolean {
  const modals = navigationRef.isReady() ? (navigationRef.getRootState()?.routes.slice(1) ?? []) : [];
  return name ? modals.some((route) => route.name === name) : modals.length > 0;
}

/** Runs once when the modal, or everything above the tabs, is gone and its transition over; returns the canceller. */
export function whenClosed(run: () => void, name?: keyof Routes): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const check = () => {
    clearTimeout(timer);
    if (isModalOpen(name)) return;
    timer = setTimeout(() => {
      stop();
      run();
    }, MODAL_ANIMATION_DURATION);
  };
  const stop = navigationRef.addListener('state', check);
  check();
  return () => {
    clearTimeout(timer);
    stop();
  };
}
