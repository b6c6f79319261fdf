import {
  type NavigationProp,
  type ParamListBase,
  useNavigation as useScreenNavigation,
} from '@react-navigation/native';
import type { NavigationTarget } from '#/core/app-slice/types';
import { type NavigateOptions, navigateAction, RootNavigation } from './root-navigation';

/** The screen's own navigation, which never opens a second root. */
export function useNavigation() {
  const navigation = useScreenNavigation<NavigationProp<ParamListBase>>();
  return {
    ...navigation,
    navigate: (name: string, params?: object, options?: NavigateOptions) =>
      navigation.dispatch(navigateAction(name, params, options)),
  };
}

/** Leaves the current screen for another one. */
export function useGoBackAndNavigate() {
  const { navigate } = useNavigation();
  return async ({ screen, params }: NavigationTarget) => {
    RootNavigation.goBack();
    navigate(screen, params);
  };
}
