import Animated, { css, cubicBezier } from 'react-native-reanimated';
import { translate } from '#/core/translation/i18n';
import { AppColors, alpha } from '#/ui/theme/colors';
import { useOrientation } from '#/ui/theme/orientation';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { AnimatedCheckMark } from './AnimatedCheckMark';

const DURATION = 3000;

interface Props {
  successText?: string;
}

export function SuccessAnimation({ successText = translate('generic.successful') }: Props) {
  const isPortrait = useOrientation() === 'PORTRAIT';
  return (
    <Animated.View
      accessibilityRole="alert"
      style={[styles.card, isPortrait ? styles.portrait : styles.landscape]}
    >
      <AnimatedCheckMark size={scale(70)} />
      <Animated.View style={styles.caption}>
        <Text style={styles.text}>{successText}</Text>
      </Animated.View>
    </Animated.View>
  );
}

/** Milliseconds since the card appeared, as a key frame. */
const at = (milliseconds: number) => `${(milliseconds / DURATION) * 100}%` as const;

const shrunk = [{ scale: 0 }];
const full = [{ scale: 1 }];
const low = [{ translateY: 0 }];
const raised = [{ translateY: -18 }];

const timeline = {
  animationDuration: DURATION,
  animationFillMode: 'both',
  animationTimingFunction: cubicBezier(0.55, 0, 1, 0.45),
} as const;

const styles = css.create({
  card: {
    ...timeline,
    position: 'absolute',
    zIndex: 950,
    alignItems: 'center',
    justifyContent: 'center',
    padding: scale(16),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.primary,
    // It may lie over cards of its own colour.
    boxShadow: `0 ${scale(8)}px ${scale(40)}px ${alpha(AppColors.black, 0.6)}`,
    animationName: {
      [at(0)]: { opacity: 0, transform: shrunk },
      [at(200)]: { transform: shrunk },
      [at(500)]: { opacity: 1, transform: full },
      [at(2750)]: { opacity: 1 },
      [at(2800)]: { transform: full },
      [at(2900)]: { transform: shrunk },
      [at(3000)]: { opacity: 0, transform: shrunk },
    },
  },
  portrait: { height: scale(300), bottom: '30%', left: scale(16), right: scale(16) },
  landscape: { height: scale(240), bottom: '15%', left: scale(160), right: scale(160) },
  caption: {
    ...timeline,
    marginTop: scale(28),
    animationName: {
      [at(0)]: { opacity: 0, transform: low },
      [at(800)]: { opacity: 0 },
      [at(1000)]: { opacity: 1, transform: low },
      [at(1200)]: { transform: raised },
      [at(2600)]: { opacity: 1, transform: raised },
      [at(2800)]: { opacity: 0, transform: low },
      [at(3000)]: { opacity: 0, transform: low },
    },
  },
  text: { fontSize: scale(12), fontWeight: '700', textAlign: 'center', color: AppColors.textPrimary },
});
