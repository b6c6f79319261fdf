import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  StackActions,
} from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform, StyleSheet } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { dismissKeyboard } from '#/core/utils/timing';
import { FONT_FAMILY } from '#/ui/theme/font';
import { scale } from '#/ui/theme/sizes';
import { BACK_BUTTON, CLOSE_BUTTON, HeaderButton } from './HeaderButton';

type Navigation = Pick<NavigationProp<ParamListBase>, 'getState' | 'getParent' | 'goBack'>;

interface Screen {
  route: RouteProp<ParamListBase>;
  navigation: Navigation;
}

const FIRST_API_LEVEL_WITH_SMOOTH_TRANSITION = 36;

export const DEFAULT_NAVIGATION_PROPS: NativeStackNavigationOptions = {
  headerBackButtonDisplayMode: 'minimal',
  headerBackButtonMenuEnabled: false,
  headerTitleAlign: 'center',
  headerTitleStyle: { fontFamily: FONT_FAMILY, fontSize: 21, fontWeight: '600' },
  animation: Number(Platform.Version) >= FIRST_API_LEVEL_WITH_SMOOTH_TRANSITION ? 'default' : 'fade',
};

/** What the header of a modal screen offers, in the main stack and in every stack nested in it. */
export const getDefaultNavigationProps = ({ route, navigation }: Screen): NativeStackNavigationOptions => ({
  ...DEFAULT_NAVIGATION_PROPS,
  headerLeft: getHeaderBackButton(navigation),
  headerRight: getHeaderCloseButton({ route, navigation }),
});

export const getHeaderBackButton = (navigation: Navigation) => () => (
  <HeaderButton
    label={translate('labels.back', 'Back')}
    settings={BACK_BUTTON}
    style={styles.back}
    onPressHandler={async () => {
      await dismissKeyboard();
      navigation.goBack();
    }}
  />
);

/** Leaves a nested stack at once; its first screen has the back button for that. */
export function getHeaderCloseButton({ route, navigation }: Screen) {
  const position = navigation.getState()?.routes.findIndex(({ name }) => name === route.name) ?? 0;
  const parent = navigation.getParent();
  const returnRoute = parent?.getState()?.routes.at(-2);
  if (position <= 0 || !parent || !returnRoute) return undefined;

  return () => (
    <HeaderButton
      label={translate('labels.close', 'Close')}
      settings={CLOSE_BUTTON}
      style={styles.close}
      onPressHandler={async () => {
        await dismissKeyboard();
        (route.params as { closeSideEffect?: () => void } | undefined)?.closeSideEffect?.();
        parent.dispatch(StackActions.popTo(returnRoute.name));
      }}
    />
  );
}

/** The phone's header has an inset of its own. */
const HEADER_INSET = Platform.OS === 'web' ? scale(12) : 0;

const styles = StyleSheet.create({
  back: {
    width: scale(34),
    height: scale(34),
    paddingRight: scale(3),
    marginLeft: HEADER_INSET - scale(8),
    marginRight: scale(8),
  },
  close: {
    width: scale(32),
    height: scale(32),
    paddingBottom: scale(1),
    marginLeft: scale(8),
    marginRight: HEADER_INSET,
  },
});
