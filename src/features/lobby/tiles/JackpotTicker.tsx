import { StyleSheet, View } from 'react-native';
import { withFeatureFlagCheck } from '#/core/app-slice/feature-flags';
import { useCurrencySymbolByAuth } from '#/core/hooks/use-currency';
import { formatCurrency } from '#/core/translation/currency';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { useGameJackpot } from './provider-jackpots';

const DEFAULT_FONT_SIZE = scale(10);
const MIN_FONT_SIZE = scale(7);
const UNDIMINISHED_LENGTH = 12;

/** Long amounts shrink a little with each character, so that they stay on the tile. */
export const calculateJackpotTickerFontSize = ({ length }: string): number =>
  length <= UNDIMINISHED_LENGTH
    ? DEFAULT_FONT_SIZE
    : Math.max(DEFAULT_FONT_SIZE - 0.6 * (length - UNDIMINISHED_LENGTH), MIN_FONT_SIZE);

/** The amount to win, in the corner of the game's picture that its badge leaves free. */
export function JackpotTicker({ gameId }: { gameId: string }) {
  const { amount, isNews } = useGameJackpot(gameId);
  return amount ? <Strip amount={amount} isNews={isNews} /> : null;
}

/** Only here, because most tiles never get an amount, and each would watch the flags for nothing. */
const Strip = withFeatureFlagCheck(({ amount, isNews }: { amount: number; isNews?: boolean }) => {
  const currencySymbol = useCurrencySymbolByAuth();
  if (!currencySymbol) return null;
  const text = formatCurrency(Math.floor(amount), currencySymbol, { stripInsignificantZeros: true });
  const fontSize = calculateJackpotTickerFontSize(String(amount));
  const label = (
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      maxFontSizeMultiplier={1.2}
      style={[styles.amount, { fontSize }]}
    >
      {text}
    </Text>
  );
  return (
    <View style={styles.strip}>
      {/* On a tile that scrolls into view with its amount, a fade would only cost frames. */}
      {isNews ? withEnteringAnimation(label, { duration: 700, style: styles.fade }) : label}
    </View>
  );
}, 'jackpot_ticker');

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    zIndex: 1,
    left: 0,
    maxWidth: '78%',
    height: scale(22),
    justifyContent: 'center',
    paddingHorizontal: scale(5),
    borderTopLeftRadius: DEFAULT_BORDER_RADIUS,
    borderBottomRightRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.black80,
  },
  fade: { justifyContent: 'center' },
  amount: { fontWeight: '700', color: AppColors.yellow },
});
