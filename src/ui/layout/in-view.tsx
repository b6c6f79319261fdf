import {
  createContext,
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { Dimensions, ScrollView, type ScrollViewProps, View } from 'react-native';

/** Look where they are now; whoever has been seen leaves. */
const WatchersContext = createContext(new Set<() => void>());

/** A page that tells the `InView` parts in it when the player has come to them. */
export function InViewScrollView({
  onScroll,
  onContentSizeChange,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const [watchers] = useState(() => new Set<() => void>());
  const look = () => {
    for (const watch of watchers) watch();
  };
  return (
    <WatchersContext value={watchers}>
      <ScrollView
        scrollEventThrottle={16}
        {...props}
        onScroll={(event) => {
          onScroll?.(event);
          look();
        }}
        onContentSizeChange={(width, height) => {
          onContentSizeChange?.(width, height);
          look();
        }}
      />
    </WatchersContext>
  );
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
