import {
  type NavigationAction,
  type NavigationState,
  type Router,
  StackActions,
} from '@react-navigation/native';

interface Payload {
  name: string;
  params?: Record<string, unknown>;
  merge?: boolean;
  pop?: boolean;
}

/**
 * Another document, promotion or category is another screen: nothing of the last one stays, and back leads to it. The
 * library would only give the open screen other parameters.
 */
export const opensAnew = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    router.getStateForAction(state, onAnotherScreen(state, action), options),
});

/** The same way, but to a screen of its own where it would change the subject of the one in front. */
export function onAnotherScreen<Action extends NavigationAction>(
  state: NavigationState,
  action: Action,
): Action {
  if (action.type !== 'NAVIGATE') return action;
  const { name, params = {}, merge, pop } = action.payload as unknown as Payload;
  const open = state.routes[state.index];
  const shown = (open?.params ?? {}) as Record<string, unknown>;
  const isOther = Object.entries(params).some(
    ([key, value]) => JSON.stringify(value) !== JSON.stringify(shown[key]),
  );
  if (open?.name !== name || !isOther || merge || pop) return action;
  return { ...action, ...StackActions.push(name, params) };
}
