import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { translate } from '#/core/translation/i18n';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { AppColors, alpha } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const RADIUS = scale(90);
const STROKE = scale(20);
const SIZE = 2 * RADIUS;
const LINE_RADIUS = RADIUS - STROKE / 2;
const LENGTH = 2 * Math.PI * LINE_RADIUS;

const circle = { cx: RADIUS, cy: RADIUS, r: LINE_RADIUS, strokeWidth: STROKE, fill: 'none' };

/** A ring that fills with the percentage. */
export function DownloadingView({ progress = 0 }: { progress?: number }) {
  const percentage = Math.round(progress);
  const message = getMessage(progress);
  return (
    <>
      <View
        accessibilityRole="progressbar"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percentage}
        style={styles.ring}
      >
        <Svg width={SIZE} height={SIZE} style={styles.fromTop}>
          <Defs>
            <LinearGradient id="progress" x1="0" y1="0" x2="1" y2="1">
              <Stop offset="0" stopColor={AppColors.primary} />
              <Stop offset="1" stopColor={AppColors.secondary} />
            </LinearGradient>
          </Defs>
          <Circle {...circle} stroke={alpha(AppColors.primary, 0.15)} />
          {progress > 0 && (
            <Circle
              {...circle}
              stroke="url(#progress)"
              strokeLinecap="round"
              strokeDasharray={LENGTH}
              strokeDashoffset={LENGTH * (1 - progress / 100)}
            />
          )}
        </Svg>
        <Text style={styles.percentage}>{`${percentage}%`}</Text>
      </View>
      <View style={styles.messagePlace}>
        {message && withEnteringAnimation(<Text style={styles.message}>{translate(message)}</Text>)}
      </View>
    </>
  );
}

function getMessage(progress: number) {
  if (progress === 0) return undefined;
  return progress === 100 ? 'mobile.updateBeingInstalled' : 'mobile.updateDownloading';
}

const styles = StyleSheet.create({
  ring: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  fromTop: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  percentage: { fontSize: scale(36), fontWeight: '600', color: AppColors.textPrimary },
  messagePlace: { height: scale(20), marginTop: scale(40) },
  message: { fontSize: scale(14), textAlign: 'center' },
});
