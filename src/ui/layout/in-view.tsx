import {
  createContext,
  type ReactNode,
  type Ref,
  type RefObject,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { Dimensions, ScrollView, type ScrollViewProps, View } from 'react-native';

/** Look where they are now; whoever has been seen leaves. */
const WatchersContext = createContext(new Set<() => void>());

/** Whether the page moves, which needs all the time there is; unknown outside of such a page. */
const MovingContext = createContext<boolean | undefined>(undefined);
const STOPPED_AFTER = 200;

/** A page that tells the `InView` parts in it when the player has come to them. */
export function InViewScrollView({
  onScroll,
  onContentSizeChange,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const [watchers] = useState(() => new Set<() => void>());
  const [isMoving, setIsMoving] = useState(false);
  const stop = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(stop.current), []);
  const move = () => {
    for (const watch of watchers) watch();
    setIsMoving(true);
    clearTimeout(stop.current);
    stop.current = setTimeout(() => setIsMoving(false), STOPPED_AFTER);
  };
  return (
    <WatchersContext value={watchers}>
      <MovingContext value={isMoving}>
        <ScrollView
          scrollEventThrottle={16}
          {...props}
          onScroll={(event) => {
            onScroll?.(event);
            move();
          }}
          onContentSizeChange={(width, height) => {
            onContentSizeChange?.(width, height);
            move();
          }}
        />
      </MovingContext>
    </WatchersContext>
  );
}

/**
 * For endless motion, which costs as much where nobody sees it: paused while the page moves, and after that until it
 * comes to rest with the view in sight.
 */
export function usePlayState(view: RefObject<View | null>): 'running' | 'paused' {
  const isMoving = use(MovingContext);
  const [isInSight, setIsInSight] = useState(true);
  useEffect(() => {
    if (isMoving !== false) return;
    view.current?.measureInWindow((_x, top, _width, height) => {
      // A hidden page has no size, and shows the same when it is back.
      if (height > 0) setIsInSight(top < Dimensions.get('window').height && top + height > 0);
    });
  }, [isMoving, view]);
  return isInSight && !isMoving ? 'running' : 'paused';
}

interface Props {
  /** Once, when a part of it has reached the middle third of the screen: what only passes the edge is not looked at. */
  onSeen: () => void;
  children: ReactNode;
}

export function InView({ onSeen, children }: Props) {
  const watchers = use(WatchersContext);
  const view = useRef<View>(null);
  const report = useEffectEvent(onSeen);
  useEffect(() => {
    const watch = () =>
      view.current?.measureInWindow((_x, top, _width, height) => {
        const third = Dimensions.get('window').height / 3;
        const isSeen = height > 0 && top < 2 * third && top + height > third;
        if (isSeen && watchers.delete(watch)) report();
      });
    watchers.add(watch);
    watch();
    return () => {
      watchers.delete(watch);
    };
  }, [watchers]);
  return (
    <View ref={view} collapsable={false}>
      {children}
    </View>
  );
}
