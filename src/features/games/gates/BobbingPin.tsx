import Animated, { css, FadeInDown } from 'react-native-reanimated';
import { SvgXml } from 'react-native-svg';
import { DEFAULT_ANIMATION_DURATION } from '#/constants/animations';
import { Location } from '#/icons/pictures';
import { scale } from '#/ui/theme/sizes';

const SIZE = scale(110);

/** The sign of everything that has to do with where the player is. */
export const BobbingPin = () => (
  <Animated.View aria-hidden entering={FadeInDown.duration(DEFAULT_ANIMATION_DURATION)}>
    <Animated.View style={styles.bobbing}>
      <SvgXml xml={Location} width={SIZE} height={SIZE} />
    </Animated.View>
  </Animated.View>
);

const styles = css.create({
  bobbing: {
    animationName: {
      from: { transform: [{ translateY: scale(-20) }] },
      to: { transform: [{ translateY: 0 }] },
    },
    animationDuration: 800,
    animationDelay: 300,
    animationDirection: 'alternate',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  },
});
