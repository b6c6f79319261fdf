import { StyleSheet, View } from 'react-native';
import { askAfterEnd } from '#/api/platform-layer/ended';
import type { Cashback } from '#/api/platform-layer/rewards';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { selectCashbackMaxAmount } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { formatCurrency } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { showBonusTerms } from '#/ui/cards/bonus-texts';
import { RemainingTime } from '#/ui/cards/expiry-badge';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { getAmountSize, getCashbackAmount, getCashbackDeadline } from './cashback';

const ICON_SIZE = scale(80);
/** The platform layer ends an offer a moment after its time. */
const ASK_AGAIN_AFTER = 1000;

/** How much a running cashback has grown to, and how long it still grows. */
export function ActiveCashback({ activeCashback }: { activeCashback: Cashback }) {
  const { percentageValue, title, name, terms = '', termsTitle, expiresAt } = activeCashback;
  const deadline = getCashbackDeadline(expiresAt) ?? 0;
  const symbol = useUserCurrencySymbol();
  const max = useAppSelector(selectCashbackMaxAmount);
  const amount = formatCurrency(getCashbackAmount(activeCashback, max), symbol);
  return (
    <View style={styles.row}>
      <View style={styles.percentage}>
        <View style={StyleSheet.absoluteFill}>
          <ImgIx
            aria-hidden
            src="/icons/recycle.svg"
            width={ICON_SIZE}
            height={ICON_SIZE}
            thumbnailCoeff={0.1}
          />
        </View>
        <Text style={styles.value}>{`${percentageValue ?? 0}%`}</Text>
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
          {title || name}
        </Text>
        <View style={styles.time}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
            {translate('labels.availableIn')}
          </Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.text, styles.left]}>
            <RemainingTime key={deadline} expiresAt={deadline} onExpired={askAgain} />
          </Text>
        </View>
        <Text accessibilityRole="link" onPress={() => showBonusTerms(terms)} style={styles.terms}>
          {termsTitle || translate('generic.termsAndConditions')}
        </Text>
      </View>
      <View style={styles.amount}>
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.money, { fontSize: getAmountSize(amount) }]}
        >
          {amount}
        </Text>
      </View>
    </View>
  );
}

const askAgain = () => askAfterEnd('CASHBACK', ASK_AGAIN_AFTER);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(8),
    paddingVertical: scale(5),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
  },
  percentage: { width: ICON_SIZE, height: ICON_SIZE, alignItems: 'center', justifyContent: 'center' },
  value: { fontSize: scale(18), fontWeight: '800', color: AppColors.textPrimary },
  texts: { flex: 1, gap: scale(3) },
  title: { fontSize: scale(12), fontWeight: '800', color: AppColors.textPrimary },
  time: { flexDirection: 'row', gap: scale(3) },
  text: { flexShrink: 1, fontSize: scale(12), color: AppColors.textPrimary },
  left: { fontWeight: '700' },
  terms: {
    paddingVertical: scale(4),
    fontSize: scale(10),
    textDecorationLine: 'underline',
    color: AppColors.textPrimary,
  },
  amount: {
    maxWidth: scale(80),
    padding: scale(8),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.primary,
  },
  money: { fontWeight: '700', color: AppColors.textPrimary },
});
