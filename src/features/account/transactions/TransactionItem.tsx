import { StyleSheet, View } from 'react-native';
import type { WithdrawalFee } from '#/constants/payments';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { formatFee } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** Its records are about the jackpots, not about a game with a picture. */
const JACKPOT_VENDOR = 'thrilltech';

interface Props {
  /** A picture of the image host. */
  thumbnail?: string;
  vendorName?: string;
  type: string;
  details?: string;
  value: string;
  fee?: WithdrawalFee;
}

/** One movement of money: what it was, when, and how much. */
export const TransactionItem = ({ thumbnail, vendorName, type, details, value, fee }: Props) => (
  <View style={styles.row}>
    {vendorName === JACKPOT_VENDOR ? (
      <View style={styles.tile}>
        <BrandIcon name="Jackpot" size={scale(40)} color={AppColors.primary} preferFontIcon />
      </View>
    ) : thumbnail ? (
      <ImgIx
        src={thumbnail}
        recyclingKey={thumbnail}
        width={TILE.width}
        height={TILE.height}
        containerStyle={[styles.tile, styles.picture]}
      />
    ) : null}
    <View style={styles.texts}>
      <Text style={styles.type}>{type}</Text>
      {details ? <Text style={styles.details}>{details}</Text> : null}
    </View>
    <View style={styles.amounts}>
      <Text style={styles.value}>{value}</Text>
      {fee && <Fee fee={fee} />}
    </View>
  </View>
);

function Fee({ fee }: { fee: WithdrawalFee }) {
  const symbol = useUserCurrencySymbol();
  if (!useFeatureFlags()?.show_withdrawal_fee) return null;
  return (
    <Text style={styles.details}>
      {`${translate('OstrixCashier.receiptDetails_feeAmount')} ${formatFee(fee, symbol)}`}
    </Text>
  );
}

const TILE = { width: scale(40), height: scale(48) };

const styles = StyleSheet.create({
  row: { minHeight: scale(68), flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  tile: { ...TILE, alignItems: 'center', justifyContent: 'center' },
  picture: { overflow: 'hidden', borderRadius: DEFAULT_BORDER_RADIUS, backgroundColor: AppColors.lightGray },
  texts: { flex: 1, gap: scale(3) },
  type: { fontSize: scale(15), fontWeight: '600', color: AppColors.textPrimary },
  details: { fontSize: scale(12), color: AppColors.darkGray },
  amounts: { alignItems: 'flex-end', gap: scale(3) },
  value: { fontSize: scale(15), fontWeight: '700', color: AppColors.textPrimary },
});
