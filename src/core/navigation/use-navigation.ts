import {
  type NavigationAction,
  type NavigationProp,
  NavigationRouteContext,
  type ParamListBase,
  useNavigation as useScreenNavigation,
} from '@react-navigation/native';
import { use } from 'react';
import { leavePlace, replacePlace } from './own-place';
import { type NavigateOptions, navigateAction, RootNavigation } from './root-navigation';
import type { Navigate, NavigationTarget } from './routes';

/**
 * The screen's own navigation. It leads on only while the player is on the screen, so that a late answer moves nobody,
 * and it leaves the screen itself, not what has opened in front of it.
 */
export function useNavigation() {
  const navigation = useScreenNavigation<NavigationProp<ParamListBase>>();
  const key = use(NavigationRouteContext)?.key;
  const go = (action: NavigationAction) => {
    if (navigation.isFocused()) navigation.dispatch(action);
  };
  return {
    ...navigation,
    navigate: ((name: string, params?: object, options?: NavigateOptions) =>
      go(navigateAction(name, params, options))) as Navigate<NavigateOptions>,
    /** As `navigate`, for a place that was found out before. */
    open: ({ screen, params }: NavigationTarget) => go(navigateAction(screen, params)),
    // What lies over every screen, such as the loader, has none of its own.
    goBack: () => (key ? leavePlace(navigation, key) : navigation.goBack()),
    replace: (target: NavigationTarget) => replacePlace(navigation, key, target),
  };
}

/** Leaves the current screen for another one. */
export function useGoBackAndNavigate() {
  const { isFocused, goBack } = useNavigation();
  return async (target: NavigationTarget) => {
    if (!isFocused()) return;
    goBack();
    RootNavigation.open(target);
  };
}
