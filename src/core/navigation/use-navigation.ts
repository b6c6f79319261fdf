import {
  type NavigationProp,
  type ParamListBase,
  useNavigation as useScreenNavigation,
} from '@react-navigation/native';
import { type NavigateOptions, navigateAction, RootNavigation } from './root-navigation';
import type { Navigate, NavigationTarget } from './routes';

/** The screen's own navigation, which never opens a second root. */
export function useNavigation() {
  const navigation = useScreenNavigation<NavigationProp<ParamListBase>>();
  return {
    ...navigation,
    navigate: ((name: string, params?: object, options?: NavigateOptions) =>
      navigation.dispatch(navigateAction(name, params, options))) as Navigate<NavigateOptions>,
    /** As `navigate`, for a place that was found out before. */
    open: ({ screen, params }: NavigationTarget) => navigation.dispatch(navigateAction(screen, params)),
  };
}

/** Leaves the current screen for another one. */
export function useGoBackAndNavigate() {
  const { open } = useNavigation();
  return async (target: NavigationTarget) => {
    RootNavigation.goBack();
    open(target);
  };
}
