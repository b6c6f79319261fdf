import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import {
  type ComponentType,
  type ReactElement,
  type ReactNode,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { Easing } from 'react-native-reanimated';
import { ROOT_ROUTE } from '#/core/navigation/root-navigation';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { BrokenScreen } from '#/ui/errors/BrokenScreen';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';

interface LayoutProps {
  children: ReactElement;
  navigation: NavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}

/** Keeps a heavy screen's first drawing out of the transition that opens it. */
export const withRenderDelay = <Props extends object>(
  Screen: ComponentType<Props>,
  delay?: number,
  duration?: number,
) =>
  function DelayedScreen(props: Props) {
    return (
      <RenderDelay delay={delay} duration={duration}>
        <Screen {...props} />
      </RenderDelay>
    );
  };

/** A screen that breaks leaves the player a way on; the same holds for the layouts below. */
export const withBaseLayout = ({ children, route }: LayoutProps) => (
  <ContentBoundary name={route.name} fallback={(retry) => <BrokenScreen retry={retry} />}>
    {children}
  </ContentBoundary>
);

export const withRenderDelayLayout = (screen: LayoutProps) => (
  <RenderDelay>{withBaseLayout(screen)}</RenderDelay>
);

/** Drops a tab's content when the player goes to another tab, but not while a modal covers the tabs. */
export const withUnmountOnNavigateAwayLayout = (screen: LayoutProps) => (
  <MountedWhileHere navigation={screen.navigation}>{withBaseLayout(screen)}</MountedWhileHere>
);

interface DelayProps {
  delay?: number;
  duration?: number;
  children: ReactElement;
}

const easeIn = Easing.bezier(0.42, 0, 1, 1);

function RenderDelay({ delay = 200, duration = 200, children }: DelayProps): ReactNode {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), delay);
    return () => clearTimeout(timer);
  }, []);
  if (!isShown) return null;
  return duration ? withEnteringAnimation(children, { duration, easing: easeIn }) : children;
}

function MountedWhileHere({ navigation, children }: Omit<LayoutProps, 'route'>): ReactNode {
  const isKept = () => navigation.isFocused() || isModalOpen(navigation);
  return useSyncExternalStore((onChange) => subscribe(navigation, onChange), isKept, isKept)
    ? children
    : null;
}

const isModalOpen = (navigation: NavigationProp<ParamListBase>) =>
  Boolean(
    navigation
      .getParent()
      ?.getState()
      .routes.some(({ name }) => !name.includes(ROOT_ROUTE)),
  );

function subscribe(navigation: NavigationProp<ParamListBase>, onChange: () => void) {
  const stops = [
    navigation.addListener('focus', onChange),
    navigation.addListener('blur', onChange),
    navigation.getParent()?.addListener('state', onChange),
  ];
  return () => {
    for (const stop of stops) stop?.();
  };
}
