import { View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

/** Of a cycle at 30 frames a second. */
const FRAMES = 39;
/** When each dot starts to brighten, is bright, starts to fade, is faint. */
const DOTS = [
  [0, 15, 17.5, 30],
  [10, 20, 22.5, 35],
  [15, 25, 27.5, FRAMES],
] as const;

/** At the foot of a list that is fetching its next page. */
export const LoadingDots = () => (
  <View accessibilityRole="progressbar" style={styles.row}>
    {DOTS.map((frames) => (
      <Animated.View key={frames[0]} style={[styles.dot, { animationName: blink(frames) }]} />
    ))}
  </View>
);

const at = (frame: number) => `${(frame / FRAMES) * 100}%` as const;
const faint = { opacity: 0.3 };
const bright = { opacity: 1 };

const blink = ([rise, top, fall, end]: (typeof DOTS)[number]) => ({
  [at(0)]: faint,
  [at(rise)]: faint,
  [at(top)]: bright,
  [at(fall)]: bright,
  [at(end)]: faint,
  [at(FRAMES)]: faint,
});

const styles = css.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(4),
    width: scale(42),
    height: scale(17),
  },
  dot: {
    width: scale(7),
    height: scale(7),
    borderRadius: scale(3.5),
    backgroundColor: AppColors.yellow,
    animationDuration: (FRAMES / 30) * 1000,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
});
