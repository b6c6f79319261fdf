import { signal } from '@preact/signals-core';
import { NavigationRouteContext, usePreventRemove, useRoute } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { selectIsLoggedIn, selectPendingRegulatorySteps } from '#/core/auth/selectors';
import type { RootState } from '#/core/store/store';

/**
 * Whether the player still has something to do before anything else, or it is not known yet: to prove who they are, to
 * accept new terms, to answer the regulator. Nobody pays or is led elsewhere before that.
 */
export const selectIsHeldBack = (state: RootState): boolean =>
  selectIsLoggedIn(state) && (!state.app.areDutiesKnown || selectOwesRegulator(state));

/** Also while a player has closed the check of their documents, which stands in place of the tabs. */
export const selectOwesRegulator = (state: RootState): boolean =>
  selectIsLoggedIn(state) &&
  selectPendingRegulatorySteps(state).some(({ representation }) => representation === 'modal');

const drawnDuties = new Set<string>();

/** Until then the navigator itself refuses to let go of the screen. */
export const isDutyDrawn = (routeKey: string) => drawnDuties.has(routeKey);

/** For what stands in place of a screen: what cannot be drawn cannot be done either, and nobody is held before it. */
export function useNoDuty(): void {
  const key = use(NavigationRouteContext)?.key;
  useEffect(() => {
    if (key) drawnDuties.add(key);
  }, [key]);
}

/** How many screens hold the player. What is typed there goes with the screen, so fetching anew takes none away. */
export const heldDutiesSignal = signal(0);

/** For a screen that comes first: refuses to be left while it is held, and hears of each attempt. */
export function useDuty(isHeld: boolean, onAttempt: () => void = () => {}): void {
  const { key } = useRoute();
  usePreventRemove(isHeld, onAttempt);
  useEffect(() => {
    if (!isHeld) return;
    heldDutiesSignal.value += 1;
    return () => {
      heldDutiesSignal.value -= 1;
    };
  }, [isHeld]);
  useEffect(() => {
    drawnDuties.add(key);
  }, [key]);
}
