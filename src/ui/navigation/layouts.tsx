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

export const withRenderDelayLayout = ({ children }: LayoutProps) => <RenderDelay>{children}</RenderDelay>;

export const withBaseLayout = ({ children }: LayoutProps) => children;

/** Drops a tab's content when the player goes to another tab, but not while a modal covers the tabs. */
export const withUnmountOnNavigateAwayLayout = (props: LayoutProps) => <MountedWhileChosen {...props} />;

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

/** The tab is out of focus under a modal, but still the one that its navigator shows. */
function MountedWhileChosen({ navigation, route, children }: LayoutProps): ReactNode {
  const subscribe = (onChange: () => void) => navigation.addListener('state', onChange);
  const isChosen = () => {
    const { routes, index } = navigation.getState();
    return routes[index]?.key === route.key;
  };
  return useSyncExternalStore(subscribe, isChosen, isChosen) ? children : null;
}
