import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors, alpha, BrandPalette } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { useJackpotDrawerStore } from './drawer-store';
import { getPotName } from './notices';
import { usePotAmount, usePotIds } from './pots';
import { useCurrencySign, useThrillTech } from './use-thrill-tech';
import { THRILLTECH_UI_SETTINGS } from './vocabulary';

const REFRESH_INTERVAL = 5000;
/** The menu under a game has no room for more. */
const LARGEST_TEXT = 1.15;
const { DISABLED_COLOR } = THRILLTECH_UI_SETTINGS;

/** Opens the jackpots over a game, and shows one pot after the other. */
export function JackpotButton() {
  const { togglePanel } = useJackpotDrawerStore();
  const { isOptedIn, isLost } = useThrillTech();
  const checkColor = isLost ? DISABLED_COLOR : BrandPalette.green;
  return (
    <Touchable testID="JackpotButton" onPress={togglePanel} style={styles.button}>
      <BrandIcon name="Jackpot" color={AppColors.yellow} />
      <View style={styles.lines}>
        <PotInTurn color={isLost ? DISABLED_COLOR : AppColors.yellow} />
        <View style={styles.line}>
          {isOptedIn && <BrandIcon name="Check" size={scale(16)} color={checkColor} />}
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            maxFontSizeMultiplier={LARGEST_TEXT}
            style={[styles.label, isOptedIn && { color: checkColor }]}
          >
            {isOptedIn ? translate('thrillTech.optedIn') : translate('thrillTech.optIn')}
          </Text>
        </View>
      </View>
    </Touchable>
  );
}

function PotInTurn({ color }: { color: string }) {
  const potIds = usePotIds();
  const { length } = potIds;
  const [turn, setTurn] = useState(0);
  useEffect(() => {
    if (length === 0) return;
    const timer = setInterval(() => setTurn((last) => (last + 1) % length), REFRESH_INTERVAL);
    return () => clearInterval(timer);
  }, [length]);

  const potId = potIds[turn];
  const amount = usePotAmount(potId);
  const sign = useCurrencySign(amount?.currency);
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} maxFontSizeMultiplier={LARGEST_TEXT} style={[styles.pot, { color }]}>
        {getPotName(potId)}
      </Text>
      <Text numberOfLines={1} maxFontSizeMultiplier={LARGEST_TEXT} style={[styles.amount, { color }]}>
        {formatCurrency(amount?.value ?? 0, sign, { precision: 0 })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    minHeight: 44,
    paddingHorizontal: scale(11),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: alpha(AppColors.main, 0.3),
  },
  lines: { flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
  pot: { fontSize: scale(13), fontWeight: '700' },
  amount: { fontSize: scale(11), fontWeight: '700', fontVariant: ['tabular-nums'] },
  label: { flexShrink: 1, fontSize: scale(11), fontWeight: '800', color: AppColors.white },
});
