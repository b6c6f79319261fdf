import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Dimensions, Platform, StyleSheet } from 'react-native';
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

const TITLE_SIZE = 21;
const LEAST_TITLE_SIZE = 14;
/** Of the buttons at both ends. */
const BUTTONS_WIDTH = 2 * 52;
/** Of an average letter, as a share of its size. */
const LETTER_WIDTH = 0.52;

function getTitleStyle(fontSize: number) {
  return { fontFamily: FONT_FAMILY, fontSize, fontWeight: '600' } as const;
}

export const DEFAULT_NAVIGATION_PROPS: NativeStackNavigationOptions = {
  headerBackButtonDisplayMode: 'minimal',
  headerBackButtonMenuEnabled: false,
  headerTitleAlign: 'center',
  headerTitleStyle: getTitleStyle(TITLE_SIZE),
  animation: Number(Platform.Version) >= FIRST_API_LEVEL_WITH_SMOOTH_TRANSITION ? 'default' : 'fade',
};

/** A header cuts a title that is too long; smaller letters keep it whole on a narrow phone or in large text. */
export function getTitleOptions(title: string): NativeStackNavigationOptions {
  const { width, fontScale } = Dimensions.get('window');
  const fitting = Math.floor((width - BUTTONS_WIDTH) / (title.length * LETTER_WIDTH));
  const fontSize = Math.min(TITLE_SIZE, Math.max(LEAST_TITLE_SIZE, fitting) / fontScale);
  return { title, headerTitleStyle: getTitleStyle(fontSize) };
}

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
  if (position <= 0 || !parent?.getState()?.routes.at(-2)) return undefined;

  return () => (
    <HeaderButton
      label={translate('labels.close', 'Close')}
      settings={CLOSE_BUTTON}
      style={styles.close}
      onPressHandler={async () => {
        await dismissKeyboard();
        (route.params as { closeSideEffect?: () => void } | undefined)?.closeSideEffect?.();
        parent.goBack();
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
