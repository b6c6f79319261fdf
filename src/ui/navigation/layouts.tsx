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
  <MountedWhileChosen {...screen}>{withBaseLayout(screen)}</MountedWhileChosen>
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
  }, [delay]);
  if (!isShown) return null;
  return duration ? withEnteringAnimation(children, { duration, easing: easeIn }) : children;
}

const MountedWhileChosen = ({ children, ...screen }: LayoutProps): ReactNode =>
  useIsChosen(screen) ? children : null;

/** Whether the tab is the one that its navigator shows. Under a modal it is out of focus, but still chosen. */
export function useIsChosen({ navigation, route }: Omit<LayoutProps, 'children'>): boolean {
  const subscribe = (onChange: () => void) => navigation.addListener('state', onChange);
  const isChosen = () => {
    const { routes, index } = navigation.getState();
    return routes[index]?.key === route.key;
  };
  return useSyncExternalStore(subscribe, isChosen, isChosen);
}
