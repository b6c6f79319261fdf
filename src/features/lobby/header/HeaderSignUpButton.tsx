import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { HeaderBar, HeaderLogo } from './HeaderBar';
import { HEADER_BAR_HEIGHT } from './heights';

const ANIMATION_DURATION = 300;

interface Props {
  /** How far the lobby's header has been scrolled away. */
  scrollValue: SharedValue<number>;
  onLogoPress: () => void;
}

/** The logo at the top of the lobby; an invitation to join once the visitor scrolls. */
export const HeaderSignUpButton = ({ scrollValue, onLogoPress }: Props) => (
  <Animated.View style={styles.box}>
    <Layer scrollValue={scrollValue} shownWhen={0}>
      <HeaderBar leftIcon={<HeaderLogo />} onPress={onLogoPress} />
    </Layer>
    <Layer scrollValue={scrollValue} shownWhen={1}>
      <Text style={styles.text}>{translate('generic.joinNow')}</Text>
      <Touchable
        accessibilityLabel={translate('generic.joinNow')}
        onPress={() => RootNavigation.navigate('RegistrationModal')}
        style={styles.button}
      >
        <BrandIcon name="Arrow-Right" />
      </Touchable>
    </Layer>
  </Animated.View>
);

interface LayerProps {
  scrollValue: SharedValue<number>;
  shownWhen: 0 | 1;
  children: ReactNode;
}

/** Slides out at once; the other one waits for it before it slides in. */
function Layer({ scrollValue, shownWhen, children }: LayerProps) {
  const animation = useAnimatedStyle(() => {
    const scrolled = Math.min(1, Math.max(0, scrollValue.get()));
    const shown = shownWhen ? scrolled : 1 - scrolled;
    const delay = shown === 1 ? ANIMATION_DURATION : 0;
    const shift = { duration: ANIMATION_DURATION, easing: Easing.inOut(Easing.ease) };
    return {
      opacity: withDelay(delay, withTiming(shown, { duration: ANIMATION_DURATION / 1.5 })),
      transform: [{ translateY: withDelay(delay, withTiming(-HEADER_BAR_HEIGHT * (1 - shown), shift)) }],
      pointerEvents: shown > 0.5 ? 'auto' : 'none',
    };
  });
  return <Animated.View style={[styles.layer, animation]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  box: { height: HEADER_BAR_HEIGHT, overflow: 'hidden', backgroundColor: AppColors.background },
  layer: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scale(20),
  },
  text: { fontSize: scale(20), fontWeight: '800', color: AppColors.textPrimary },
  button: { width: scale(50), height: scale(45), alignItems: 'center', justifyContent: 'center' },
});
