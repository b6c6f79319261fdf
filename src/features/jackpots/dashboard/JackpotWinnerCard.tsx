import type { ConvertedAmount } from 'connect-fe-thrilltech';
import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { formatRelativeDay } from '#/core/utils/dates';
import { BrandIcon } from '#/icons/BrandIcon';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { JackpotAmount } from '../JackpotAmount';
import { getPotName } from '../notices';
import { THRILLTECH_UI_SETTINGS, ThrillTechWinnersDisplayVariant } from '../vocabulary';

const CARD_WIDTH = scale(350);
export const CARD_HEIGHT = scale(150);

interface Props {
  variant: ThrillTechWinnersDisplayVariant;
  /** A pot; without it the card shows the total of all wins. */
  pot?: string;
  amount?: ConvertedAmount;
  timestamp?: number;
  initials?: string;
  width?: number;
  height?: number;
}

/** One win, or the total of all. */
export function JackpotWinnerCard({ variant, pot, amount, timestamp, initials, width, height }: Props) {
  const isTotal = pot === undefined;
  const isInFeed = variant === ThrillTechWinnersDisplayVariant.Feed;
  const amountSize = isTotal ? (isInFeed ? 30 : 22) : 18;
  return (
    <View style={[styles.card, isInFeed && styles.inFeed, { width, height }]}>
      {isInFeed && (
        <View style={StyleSheet.absoluteFill}>
          <ImgIx
            src={THRILLTECH_UI_SETTINGS.BACKGROUND_IMAGE}
            width={CARD_WIDTH}
            height={CARD_HEIGHT}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
      <View style={[styles.win, isTotal && styles.total]}>
        <Text style={[styles.pot, isTotal && !isInFeed && styles.large]}>
          {isTotal ? translate('thrillTech.podTotalLabel') : getPotName(pot)}
        </Text>
        <JackpotAmount
          amount={amount}
          symbolStyle={styles.large}
          style={{ fontSize: scale(amountSize), lineHeight: scale(amountSize * 1.25) }}
        />
      </View>
      {timestamp && initials && (
        <View style={styles.info}>
          <Text style={styles.day}>{formatRelativeDay(timestamp)}</Text>
          <View style={styles.winner}>
            <View style={styles.ring}>
              <BrandIcon name="Person" size={scale(11)} color={AppColors.white} />
            </View>
            <Text style={styles.initials}>{initials}</Text>
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(8),
    paddingHorizontal: scale(15),
    paddingVertical: scale(8),
    overflow: 'hidden',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: alpha(AppColors.main, 0.3),
  },
  inFeed: { backgroundColor: AppColors.card },
  win: { flexShrink: 1 },
  total: { flex: 1, alignItems: 'center' },
  pot: { fontSize: scale(13), color: AppColors.white },
  large: { fontSize: scale(15) },
  info: { alignItems: 'flex-end', gap: scale(4) },
  day: { fontSize: scale(11), color: AppColors.white },
  winner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(4),
    padding: scale(3),
    paddingRight: scale(8),
    borderRadius: scale(15),
    backgroundColor: alpha(AppColors.white, 0.1),
  },
  ring: { padding: scale(2), borderWidth: 1, borderColor: AppColors.white, borderRadius: scale(15) },
  initials: { fontSize: scale(11), fontWeight: '700', color: AppColors.white },
});
