import { View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

const DOT_COLORS = {
  light: { first: AppColors.primary, second: AppColors.secondary },
  dark: { first: AppColors.white, second: AppColors.secondary },
};

interface Props {
  variant?: keyof typeof DOT_COLORS;
  containerHeight?: number;
}

/** Two dots that grow in turn while they circle each other. */
export function BrandActivityIndicator({ variant = 'light', containerHeight = 200 }: Props) {
  const { first, second } = DOT_COLORS[variant];
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={translate('labels.loading', 'Loading')}
      style={[styles.container, { height: containerHeight }]}
    >
      <Animated.View style={styles.square}>
        <Animated.View style={[styles.dot, styles.first, { backgroundColor: first }]} />
        <Animated.View style={[styles.dot, styles.second, { backgroundColor: second }]} />
      </Animated.View>
    </View>
  );
}

const grow = { transform: [{ scale: 1 }] };
const shrink = { transform: [{ scale: 0 }] };

const styles = css.create({
  container: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  square: {
    width: scale(50),
    height: scale(50),
    animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
    animationDuration: 1000,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
  dot: {
    position: 'absolute',
    width: scale(35),
    height: scale(35),
    borderRadius: scale(35),
    animationDuration: 500,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  },
  first: { top: scale(15), right: scale(15), animationName: { from: shrink, to: grow } },
  second: { bottom: scale(15), left: scale(15), animationName: { from: grow, to: shrink } },
});
