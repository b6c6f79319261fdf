import {
  CommonActions,
  type NavigationAction,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
  TabActions,
} from '@react-navigation/native';
import { navigateAction, navigationRef, ROOT_ROUTE } from './root-navigation';
import type { NavigationTarget } from './routes';

type Navigation = NavigationProp<ParamListBase>;

/**
 * Takes out the screen with that key, also from beneath others, and does nothing when it is gone. The library's own
 * `goBack` and `replace` act on whatever lies in front.
 */
export function leavePlace(navigation: Navigation, key: string | undefined): void {
  const state = navigation.getState();
  const position = state.routes.findIndex((route) => route.key === key);
  if (position < 0) return;
  const parent = navigation.getParent();
  if (state.type === 'stack' && position > 0) {
    dispatchFrom(navigation, key, CommonActions.goBack());
  } else if (state.type === 'tab' && position === state.index && (state.history?.length ?? 0) > 1) {
    dispatchFrom(navigation, key, CommonActions.goBack());
  } else if (state.type === 'stack' && parent && state.routes.length > 1) {
    // The first of a stack goes from beneath those that the player went on to.
    const routes = state.routes.slice(1);
    dispatchFrom(navigation, key, CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  } else if (parent) {
    leavePlace(parent, findHolder(navigationRef.getRootState(), state.key));
  }
}

/** The key of the screen that a stack or the tabs are in. Only the whole tree knows it at any time. */
function findHolder(
  tree: NavigationState | PartialState<NavigationState> | undefined,
  key: string,
): string | undefined {
  for (const route of tree?.routes ?? []) {
    const holder = route.state?.key === key ? route.key : findHolder(route.state, key);
    if (holder) return holder;
  }
}

/** Puts another screen in the place of the one with that key. What lies above stays. */
export function replacePlace(
  navigation: Navigation,
  key: string | undefined,
  { screen, params }: NavigationTarget,
): void {
  const state = navigation.getState();
  if (!state.routes.some((route) => route.key === key)) return;
  const own = params && { ...params };
  if (state.routeNames.includes(screen)) {
    dispatchFrom(navigation, key, StackActions.replace(screen, own));
  } else if (state.type === 'tab' && screen === ROOT_ROUTE && own && 'screen' in own) {
    // One tab gives way to another; a way through the root would close what lies above the tabs.
    if (state.routes[state.index]?.key !== key) return;
    dispatchFrom(navigation, key, TabActions.jumpTo(own.screen, 'params' in own ? own.params : undefined));
  } else if (navigation.isFocused()) {
    navigation.dispatch(navigateAction(screen, own));
  }
}

const dispatchFrom = (navigation: Navigation, source: string | undefined, action: NavigationAction): void =>
  navigation.dispatch({ ...action, source, target: navigation.getState().key });
