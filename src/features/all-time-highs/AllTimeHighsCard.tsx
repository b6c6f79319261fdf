import { StyleSheet, View } from 'react-native';
import type { AllTimeHigh } from '#/api/platform-layer/gamification-records';
import { APP_DATE_FORMAT } from '#/constants/formats';
import { GAME_THMB_SECTION } from '#/constants/games';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { selectAllTimeHighsConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { formatMoney } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { formatDate } from '#/core/utils/dates';
import { useGamesList } from '#/features/games/entry';
import { GameTileWrapper } from '#/features/lobby/entry';
import { CoveringImage } from '#/ui/cards/CardThumbnail';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { ALL_TIME_HIGHS_CARD_SETTINGS as SETTINGS } from './card-settings';

interface Props {
  allTimeHigh: AllTimeHigh;
  width: number;
  /** Its place in the list. */
  index: number;
}

/** One of the player's best wins, and the way back into its game. */
export function AllTimeHighsCard({ allTimeHigh, width, index }: Props) {
  const { gameId, timestamp, winAmount, winMultiplier, betSize } = allTimeHigh;
  const game = useGamesList()?.find(({ mobileGameId }) => mobileGameId === gameId);
  const symbol = useUserCurrencySymbol();
  const picture = useAppSelector(selectAllTimeHighsConfig)?.cardBackgroundImage?.src;
  const toAmount = (value: unknown) => formatMoney(value, symbol);
  return (
    <View testID="AllTimeHighsCard-root" style={[styles.card, { width }]}>
      <CoveringImage src={picture || SETTINGS.IMAGE_SOURCE} />
      <View style={styles.frame}>
        <GameTileWrapper
          game={game}
          width={SETTINGS.IMAGE_WIDTH}
          height={SETTINGS.IMAGE_HEIGHT}
          showTitle={false}
          showProviderName={false}
          style={styles.tile}
          meta={{ source: GAME_THMB_SECTION.ALL_TIME_HIGHTS, index }}
        />
        <Text numberOfLines={1} maxFontSizeMultiplier={1} style={styles.date}>
          {formatDate(timestamp, APP_DATE_FORMAT)}
        </Text>
      </View>
      <View style={styles.values}>
        <Value label={translate('allTimeHighs.winAmount')} value={toAmount(winAmount)} />
        <Value label={translate('allTimeHighs.winMultiplier')} value={`x${winMultiplier ?? ''}`} />
        <Value label={translate('allTimeHighs.betSize')} value={toAmount(betSize)} />
      </View>
    </View>
  );
}

const Value = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
      {label}
    </Text>
    <View style={styles.box}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
        {value}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: SETTINGS.ITEM_GAP,
    height: SETTINGS.CARD_HEIGHT,
    padding: SETTINGS.CONTAINER_PADDING,
    overflow: 'hidden',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.primary,
  },
  frame: {
    padding: SETTINGS.THUMBNAIL_PADDING,
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.backgroundSecondary,
  },
  tile: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0, backgroundColor: 'transparent' },
  date: {
    height: SETTINGS.DATE_LABEL_HEIGHT,
    lineHeight: SETTINGS.DATE_LABEL_HEIGHT,
    textAlign: 'center',
    fontSize: scale(12),
    fontWeight: '600',
    color: AppColors.white,
  },
  values: { flex: 1, justifyContent: 'center', gap: SETTINGS.ITEM_GAP },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SETTINGS.ITEM_GAP,
  },
  label: { flexShrink: 1, fontSize: scale(13), fontWeight: '700', color: AppColors.textPrimary },
  box: {
    paddingVertical: scale(5),
    paddingHorizontal: scale(8),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.backgroundSecondary,
  },
  value: { fontSize: scale(14), fontWeight: '800', color: AppColors.white },
});
