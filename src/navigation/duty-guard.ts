import type { NavigationAction, NavigationState, PartialState, Router } from '@react-navigation/native';
import { selectAppReady } from '#/core/app-slice/selectors';
import { isDutyDrawn, selectOwesRegulator } from '#/core/navigation/duties';
import { isPaymentOpen } from '#/core/navigation/open-payments';
import { navigationRef } from '#/core/navigation/root-navigation';
import { getState } from '#/core/store/store';
import { onAnotherScreen } from '#/ui/navigation/opens-anew';
import { MODAL_ROUTES, type ModalRoute } from './modal-routes';

type Routes = (NavigationState | PartialState<NavigationState>)['routes'];

const find = (name: string): ModalRoute<never> | undefined =>
  (MODAL_ROUTES as Partial<Record<string, ModalRoute<never>>>)[name];
export const isDuty = ({ name }: { name: string }) => Boolean(find(name)?.isDuty);
const opensAnywhere = ({ name }: { name: string }) =>
  Boolean(find(name)?.isDuty || find(name)?.opensAnywhere);

/** Whether a screen lies open that the player has to get through first. */
export const isDutyOpen = (): boolean =>
  navigationRef.isReady() && Boolean(navigationRef.getRootState()?.routes.some(isDuty));

/**
 * Wherever a way comes from, a press, a link, a late answer: it does not lead past what the player has to do first, and
 * nowhere while the app is closed. The way is then as if it had not been taken.
 */
export const keepDuties = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const { name = '' } = (action.payload ?? {}) as { name?: string };
    const way = find(name)?.hasSubject ? onAnotherScreen(state, action) : action;
    const next = router.getStateForAction(state, way, options);
    return next && !isAllowed(state.routes, next.routes) ? state : next;
  },
});

function isAllowed(open: Routes, next: Routes): boolean {
  const stays = (key: string | undefined) => next.some((route) => route.key === key);
  if (open.some((route) => isDuty(route) && !isDutyDrawn(route.key ?? '') && !stays(route.key))) return false;

  const isNew = ({ key }: Routes[number]) => !open.some((route) => route.key === key);
  // A payment that has begun goes on: to the bank's page, and to what became of the money.
  const isClosed = !selectAppReady(getState()) || (selectOwesRegulator(getState()) && !isPaymentOpen());
  const firstDuty = isClosed ? 0 : next.findIndex(isDuty);
  return firstDuty < 0 || next.slice(firstDuty + 1).every((route) => !isNew(route) || opensAnywhere(route));
}
