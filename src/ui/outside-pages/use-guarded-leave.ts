import { StackActions, usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { afterNavigation, navigationRef } from '#/core/navigation/root-navigation';

/** The page goes first, then its screen: a web view that is torn down in a transition flashes. */
const PAGE_REMOVAL_TIME = 50;

interface Exit {
  go: () => void;
  /** For what a change of screen would undo: notices, the next modal. */
  next: () => void;
  isDue: boolean;
}

interface Callbacks {
  onLeave?(): void;
  onLeft?(): void;
}

/**
 * Ends a screen with a payment page in order and only once, whichever way it is left: by the player, by the page,
 * or by a navigation that would drop the screen. The page is to be drawn while `isOpen`.
 */
export function useGuardedLeave({ onLeave, onLeft }: Callbacks = {}) {
  const [exit, setExit] = useState<Exit>();

  const leave = (go: () => void, next?: () => void) => {
    if (exit) return;
    onLeave?.();
    const finish = () => {
      next?.();
      onLeft?.();
    };
    setExit({ go, next: finish, isDue: false });
  };
  usePreventRemove(!exit?.isDue, ({ data: { action } }) => leave(() => navigationRef.dispatch(action)));

  useEffect(() => {
    if (!exit) return;
    if (exit.isDue) {
      afterNavigation(exit.go).then(exit.next);
      return;
    }
    const timer = setTimeout(() => setExit({ ...exit, isDue: true }), PAGE_REMOVAL_TIME);
    return () => clearTimeout(timer);
  }, [exit]);

  return { isOpen: !exit, leave };
}

/** Closes a modal and what has opened above it; what lies beneath, such as a running game, stays. */
export function closeModal(name: string): void {
  const { key, routes = [] } = navigationRef.getRootState() ?? {};
  const position = routes.findLastIndex((route) => route.name === name);
  if (position > 0) navigationRef.dispatch({ ...StackActions.pop(routes.length - position), target: key });
}
