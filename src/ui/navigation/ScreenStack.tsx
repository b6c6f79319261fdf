import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import type { TranslationKey } from '#/constants/translation-keys';
import type { ScreenProps } from '#/core/navigation/routes';
import { translate } from '#/core/translation/i18n';
import { getDefaultNavigationProps, getTitleOptions } from './header-options';
import { withBaseLayout } from './layouts';
import { opensAnew } from './opens-anew';

interface StackScreen<Params> {
  /** Gives way to a `title` among the route's parameters. */
  title: TranslationKey | ((params: Params) => TranslationKey);
  /** For a screen that the stack may begin with. */
  initialParams?: object;
  /** Best a `lazyScreen`, so that a stack opens without the code of all its screens. */
  screen: (props: ScreenProps<Params>) => ReactNode;
  options?: NativeStackNavigationOptions;
}

/** The screens of a stack by their routes, none missing; the first is where the stack begins. */
export type StackScreens<Inner extends object> = {
  readonly [Name in keyof Inner]: StackScreen<Inner[Name]>;
};

const Stack = createNativeStackNavigator();

interface Props<Inner extends object>
  extends Pick<ComponentProps<typeof Stack.Navigator>, 'screenLayout' | 'screenListeners'> {
  screens: StackScreens<Inner>;
  /** Laid over the app's own, for every screen of the stack. */
  headerOptions?: NativeStackNavigationOptions;
}

/** A stack inside a route of the main stack, with the app's own headers. */
export const ScreenStack = <Inner extends object>({
  screens,
  headerOptions,
  screenLayout = withBaseLayout,
  screenListeners,
}: Props<Inner>) => (
  <Stack.Navigator
    screenLayout={screenLayout}
    screenListeners={screenListeners}
    screenOptions={(screen) => ({ ...getDefaultNavigationProps(screen), ...headerOptions })}
    UNSTABLE_router={opensAnew}
  >
    {Object.entries<StackScreen<never>>(screens).map(([name, { title, screen, initialParams, options }]) => (
      <Stack.Screen
        key={name}
        name={name}
        component={screen as ComponentType}
        initialParams={initialParams}
        options={({ route }) => ({
          ...getTitleOptions(
            (route.params as { title?: string } | undefined)?.title ??
              translate(typeof title === 'function' ? title(route.params as never) : title),
          ),
          ...options,
        })}
      />
    ))}
  </Stack.Navigator>
);
