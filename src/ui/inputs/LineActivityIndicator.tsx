import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

const LINE_COLOR = AppColors.primary;

/** Runs along the lower edge of the field above it while that is validated. */
export const LineActivityIndicator = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View accessibilityRole="progressbar" style={[styles.box, style]}>
    <View style={styles.track}>
      <Animated.View style={styles.bar} />
    </View>
  </View>
);

const styles = css.create({
  box: {
    alignSelf: 'stretch',
    alignItems: 'flex-start',
    marginTop: -scale(2.5),
    paddingHorizontal: scale(7),
    pointerEvents: 'none',
  },
  track: { width: '100%', height: scale(1), overflow: 'hidden' },
  bar: {
    width: '40%',
    height: '100%',
    backgroundColor: LINE_COLOR,
    animationName: {
      from: { transform: [{ translateX: '-100%' }] },
      to: { transform: [{ translateX: '250%' }] },
    },
    animationDuration: 1200,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
});
