import type { ConvertedAmount } from 'connect-fe-thrilltech';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { formatCurrency } from '#/core/translation/currency';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { usePotAmount } from './pots';
import { useCurrencySign, useIsLost } from './use-thrill-tech';
import { THRILLTECH_UI_SETTINGS } from './vocabulary';

interface LookProps {
  style?: StyleProp<TextStyle>;
  symbolStyle?: StyleProp<TextStyle>;
}

/** An amount with the sign of its own currency; pale while the service is away and it may be old. */
export function JackpotAmount({ amount, style, symbolStyle }: LookProps & { amount?: ConvertedAmount }) {
  const sign = useCurrencySign(amount?.currency);
  const color = useIsLost() ? THRILLTECH_UI_SETTINGS.DISABLED_COLOR : AppColors.yellow;
  return (
    <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.amount, { color }, style]}>
      <Text style={symbolStyle}>{sign}</Text>
      {formatCurrency(amount?.value ?? 0, '', { format: THRILLTECH_UI_SETTINGS.CURRENCY_FORMAT })}
    </Text>
  );
}

export const PotAmount = ({ potId, ...look }: LookProps & { potId: string }) => (
  <JackpotAmount {...look} amount={usePotAmount(potId)} />
);

const styles = StyleSheet.create({
  amount: { fontSize: scale(15), lineHeight: scale(18), fontWeight: '800', fontVariant: ['tabular-nums'] },
});
