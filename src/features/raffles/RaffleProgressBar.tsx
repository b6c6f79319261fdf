import { type DimensionValue, StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

const DEFAULT_PROGRESS_WIDTH = '0%';
const MOST_PLACEHOLDERS = 6;
const EDGE = 4;

interface Props {
  /** In percent. */
  wageringProgress: number;
  counters?: number;
}

/** Several counters show as a stack of bars, of which the first is filled. */
export function RaffleProgressBar({ wageringProgress, counters = 0 }: Props) {
  const placeholders = counters < 2 ? 0 : Math.min(counters, MOST_PLACEHOLDERS);
  const width: DimensionValue = wageringProgress ? `${wageringProgress}%` : DEFAULT_PROGRESS_WIDTH;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={translate('raffles.nextTicket')}
      accessibilityValue={{ min: 0, max: 100, now: Math.round(wageringProgress) }}
      style={styles.frame}
    >
      {Array.from({ length: placeholders }, (_, index) => placeholders - index).map((place) => (
        <View key={place} style={[styles.placeholder, { right: -place * EDGE }]} />
      ))}
      <View style={styles.bar}>
        <View style={styles.track}>
          <View style={[styles.fill, { width }]} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: scale(90), height: scale(13), justifyContent: 'center' },
  placeholder: {
    position: 'absolute',
    top: 0,
    width: scale(90),
    height: scale(13),
    borderWidth: 1,
    borderRadius: scale(7),
    borderColor: AppColors.primary,
    backgroundColor: AppColors.bananaMania,
  },
  bar: {
    width: scale(90),
    height: scale(13),
    padding: scale(3),
    borderRadius: scale(7),
    backgroundColor: AppColors.bananaMania,
  },
  track: { flex: 1, overflow: 'hidden', borderRadius: scale(4) },
  fill: { height: '100%', backgroundColor: AppColors.black },
});
