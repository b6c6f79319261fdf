import { StackActions, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { beginPayment, openPaymentsSignal } from '#/core/navigation/open-payments';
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
  /** There is nothing to guard, as on an error page in the page's place. */
  isFree?: boolean;
  /** Asks the player first; called with what leaves. Without it the screen is left at once. */
  confirm?(leave: () => void): void;
  onLeave?(): void;
  onLeft?(): void;
}

/**
 * Ends a screen with a payment page in order and only once, whichever way it is left: by the player, by the page,
 * or by a navigation that would drop the screen. The page is to be drawn while `isOpen`. Until the screen is gone,
 * nothing that the app does by itself takes it away: maintenance, an update, a link from outside.
 */
export function useGuardedLeave({ isFree = false, confirm, onLeave, onLeft }: Callbacks = {}) {
  const { key } = useRoute();
  useEffect(() => beginPayment(key), [key]);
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
  usePreventRemove(!isFree && !exit?.isDue, ({ data: { action } }) => {
    const follow = () => leave(() => navigationRef.dispatch(action));
    if (confirm && !exit) confirm(follow);
    else follow();
  });

  useEffect(() => {
    if (!exit) return;
    if (exit.isDue) {
      afterNavigation(exit.go).then(exit.next);
      return;
    }
    const timer = setTimeout(() => setExit({ ...exit, isDue: true }), PAGE_REMOVAL_TIME);
    return () => clearTimeout(timer);
  }, [exit]);

  const onDropped = useEffectEvent(() => {
    if (onLeft && !exit?.isDue) eventManager.once(AppEventsList.afterAppReady, () => onLeft());
  });
  // The end of a session takes the screen away unasked; nobody would read a notice before the app is back.
  useEffect(() => () => onDropped(), []);

  return { isOpen: !exit, leave };
}

/** Closes a modal and what has opened above it; what lies beneath, such as a running game, stays. */
export const closeModal = (name: string) => closeFrom(findLastRoute((route) => route.name === name));

/** Closes what has opened above the payment that is open. */
export function returnToPayment(): void {
  const payments = openPaymentsSignal.peek();
  const showsPayment = ({ key = '', state }: OpenRoute): boolean =>
    payments.includes(key) || Boolean(state?.routes.some(showsPayment));
  closeFrom(findLastRoute(showsPayment) + 1);
}

interface OpenRoute {
  name: string;
  key?: string;
  state?: { routes: readonly OpenRoute[] };
}

const findLastRoute = (isWanted: (route: OpenRoute) => boolean) =>
  navigationRef.getRootState()?.routes.findLastIndex(isWanted) ?? -1;

function closeFrom(position: number): void {
  const { key, routes = [] } = navigationRef.getRootState() ?? {};
  const count = routes.length - position;
  if (position > 0 && count > 0) navigationRef.dispatch({ ...StackActions.pop(count), target: key });
}
