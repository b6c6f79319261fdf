import { Dimensions, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { JackpotColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

const COLORS = Object.values(JackpotColors);
const PIECES = Array.from({ length: 36 }, (_, i) => ({
  key: i,
  // Any spread will do that looks like none.
  left: `${(i * 37) % 100}%` as const,
  color: COLORS[i % COLORS.length],
  turn: `${(i % 2 ? 1 : -1) * (360 + i * 20)}deg`,
  delay: (i * 83) % 1500,
  duration: 2200 + ((i * 131) % 1400),
}));

/** Falls once. */
export const Confetti = () => (
  <View aria-hidden style={[StyleSheet.absoluteFill, styles.sky]}>
    {PIECES.map(({ key, left, color, turn, delay, duration }) => (
      <Animated.View
        key={key}
        style={[
          styles.piece,
          {
            left,
            backgroundColor: color,
            animationName: {
              from: { opacity: 0, transform: [{ translateY: 0 }, { rotate: '0deg' }] },
              '10%': { opacity: 1 },
              to: { opacity: 0, transform: [{ translateY: FALL }, { rotate: turn }] },
            },
            animationDuration: duration,
            animationDelay: delay,
            animationTimingFunction: 'ease-in',
            animationFillMode: 'both',
          },
        ]}
      />
    ))}
  </View>
);

const FALL = Dimensions.get('window').height * 0.7;

const styles = StyleSheet.create({
  sky: { pointerEvents: 'none' },
  piece: { position: 'absolute', top: scale(-20), width: scale(7), height: scale(12), borderRadius: 1 },
});
