import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedRef,
  useAnimatedStyle,
  useScrollOffset,
} from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { BannerElement } from '#/api/platform-layer/promotions';
import { useIsRestWanted } from '#/platform/accessibility';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Slide } from './Slide';

export const PROMO_BANNER_SLIDE_INTERVAL = 5000;

/** Full-screen slides that go on by themselves whenever nobody has moved them for a while. */
export function Carousel({ slides }: { slides: readonly BannerElement[][] }) {
  const { width } = useSafeAreaFrame();
  const list = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(list);
  const index = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isInUse = useRef(false);
  // A slide is drawn when the one before it is reached.
  const [farthest, setFarthest] = useState(0);
  const count = slides.length;
  const isRestWanted = useIsRestWanted();

  const show = (slide: number, animated: boolean) => list.current?.scrollTo({ x: slide * width, animated });
  const waitForNext = () => {
    clearTimeout(timer.current);
    if (count < 2 || isRestWanted || isInUse.current) return;
    timer.current = setTimeout(() => {
      show((index.current + 1) % count, true);
      waitForNext();
    }, PROMO_BANNER_SLIDE_INTERVAL);
  };
  /** Nobody is taken away from the amount that they are choosing. */
  const stay = () => {
    isInUse.current = true;
    clearTimeout(timer.current);
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    index.current = Math.round(nativeEvent.contentOffset.x / width);
    setFarthest((last) => Math.max(last, index.current));
    waitForNext();
  };

  const begin = useEffectEvent(() => {
    show(index.current, false);
    waitForNext();
  });
  useEffect(() => {
    begin();
    return () => clearTimeout(timer.current);
  }, [slides, width, isRestWanted]);

  return (
    <View style={styles.frame}>
      <Animated.ScrollView
        ref={list}
        testID="PromoBanners-carousel"
        horizontal
        pagingEnabled
        decelerationRate="fast"
        scrollEnabled={count > 1}
        showsHorizontalScrollIndicator={false}
        onScroll={follow}
        scrollEventThrottle={100}
      >
        {slides.map((slide, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slide is known by its place.
          <View key={position} style={{ width, height: '100%' }}>
            {position <= farthest + 1 && (
              <Slide elements={slide} offset={offset} start={position * width} width={width} onUse={stay} />
            )}
          </View>
        ))}
      </Animated.ScrollView>
      {count > 1 && (
        <View aria-hidden style={styles.dots}>
          {slides.map((_, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a slide is known by its place.
            <Dot key={position} offset={offset} start={position * width} width={width} />
          ))}
        </View>
      )}
    </View>
  );
}

interface DotProps {
  offset: SharedValue<number>;
  start: number;
  width: number;
}

function Dot({ offset, start, width }: DotProps) {
  const look = useAnimatedStyle(() => {
    const nearness = interpolate(Math.abs(offset.value - start), [0, width], [1, 0], 'clamp');
    return { width: scale(6) + nearness * scale(14), opacity: 0.3 + nearness * 0.7 };
  });
  return <Animated.View style={[styles.dot, look]} />;
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  dots: {
    position: 'absolute',
    bottom: scale(10),
    alignSelf: 'center',
    flexDirection: 'row',
    gap: scale(5),
    pointerEvents: 'none',
  },
  dot: { height: scale(6), borderRadius: scale(3), backgroundColor: AppColors.black },
});
