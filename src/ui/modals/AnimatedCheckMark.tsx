import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle, Path } from 'react-native-svg';
import { AppColors } from '#/ui/theme/colors';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const AnimatedPath = Animated.createAnimatedComponent(Path);

const RADIUS = 26.5;
const RING_LENGTH = 2 * Math.PI * RADIUS;
const MARK_LENGTH = 37;

const stroke = { stroke: AppColors.textPrimary, strokeWidth: 3, fill: 'none' };
const easing = Easing.inOut(Easing.ease);

/** A ring that closes around a check mark, drawn once. */
export function AnimatedCheckMark({ size }: { size: number }) {
  const ring = useSharedValue(0);
  const mark = useSharedValue(0);

  useEffect(() => {
    ring.set(withTiming(1, { duration: 1283, easing }));
    mark.set(withDelay(733, withTiming(1, { duration: 767, easing })));
  }, []);

  const ringProps = useAnimatedProps(() => ({ strokeDashoffset: RING_LENGTH * (1 - ring.get()) }));
  const markProps = useAnimatedProps(() => ({ strokeDashoffset: MARK_LENGTH * (1 - mark.get()) }));

  return (
    <Svg width={size} height={size} viewBox="0 0 64 64">
      <AnimatedCircle
        {...stroke}
        cx={32}
        cy={32}
        r={RADIUS}
        transform="rotate(-90 32 32)"
        strokeDasharray={RING_LENGTH}
        animatedProps={ringProps}
      />
      <AnimatedPath
        {...stroke}
        d="M20 33 L28.5 41.5 L45 24"
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeDasharray={MARK_LENGTH}
        animatedProps={markProps}
      />
    </Svg>
  );
}
