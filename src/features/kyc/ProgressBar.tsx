import { View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

/** Filled as far as `share` says, from 0 to 1; without it, it only shows that something is under way. */
export const ProgressBar = ({ share }: { share?: number }) => (
  <View
    accessibilityRole="progressbar"
    aria-valuenow={share === undefined ? undefined : Math.round(share * 100)}
    style={styles.track}
  >
    {share === undefined ? (
      <Animated.View style={[styles.bar, styles.running]} />
    ) : (
      <Animated.View style={[styles.bar, styles.filling, { width: `${share * 100}%` }]} />
    )}
  </View>
);

const styles = css.create({
  track: {
    height: scale(3),
    overflow: 'hidden',
    borderRadius: scale(2),
    backgroundColor: AppColors.lightGray,
  },
  bar: { height: '100%', backgroundColor: AppColors.primary },
  filling: { transitionProperty: 'width', transitionDuration: 200 },
  running: {
    width: '40%',
    animationName: {
      from: { transform: [{ translateX: '-100%' }] },
      to: { transform: [{ translateX: '250%' }] },
    },
    animationDuration: 1200,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
});
