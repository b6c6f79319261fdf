/*
 * Puts a hall of fame together: an optional title, its picture with an info button, the dates and
 * the leaderboard. The variant decides the frame and the contents: the game variant hands head and
 * leaderboard to OverGameLayout, the others stack them on a gradient, and the promotion variant
 * drops the picture. The ranking itself, with its tiers and expansion, is left to
 * HallOfFameLeaderboard.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HallOfFame } from '#/api/platform-layer/gamification-records';
import { usePromotions } from '#/api/platform-layer/use-promotions';
import { APP_DATE_FORMAT } from '#/constants/formats';
import { ELEMENT_ID } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { getLocalisation } from '#/core/localisation/get-localisation';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { formatDate } from '#/core/utils/dates';
import { FALLBACK_IMAGE } from '#/features/lobby/entry';
import { CardThumbnail } from '#/ui/cards/CardThumbnail';
import { promotionTarget } from '#/ui/cards/promotion-target';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { OverGameLayout } from '#/ui/layout/OverGameLayout';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { HallOfFameLeaderboard } from './HallOfFameLeaderboard';
import { HallOfFameWidgetVariant, HALL_OF_FAME_WIDGET_SIZES as SIZES } from './widget-settings';

interface Props {
  hallOfFame?: HallOfFame;
  /** Rows that the dashboard shows at first. */
  winCount?: number;
  variant: HallOfFameWidgetVariant;
  title?: ReactNode;
}

/** One period with the players who have won the most in it, tier by tier. */
export function HallOfFameWidget({ hallOfFame, winCount = SIZES.MAX_ITEMS, variant, title }: Props) {
  // Stays above the early return, because hooks have to run in the same order on every render.
  const promotions = usePromotions().data;
  if (!hallOfFame) return null;

  const texts = hallOfFame.localisation && getLocalisation(hallOfFame.localisation);
  // Only the first linked promotion counts. Without one, or while the promotions aren't loaded,
  // promotion is undefined.
  const [promotionId] = hallOfFame.promotions ?? [];
  const promotion = promotions?.find(({ id }) => id === promotionId);
  // A date that formats to nothing is dropped before joining, so a lone start date shows without a
  // dash. With neither date the whole strip is left out.
  const period = [hallOfFame.startsAt, hallOfFame.expiresAt].map((date) => formatDate(date, APP_DATE_FORMAT));

  // Stays undefined without a promotion, and the thumbnail then gets no badge to press.
  const explain = promotion && {
    onPress() {
      RootNavigation.open(promotionTarget(promotion.id));
      trackElement('', ELEMENT_ID.HOF_INFO_BUTTON);
    },
  };
  // Built once and placed by either layout below.
  const head = (
    <>
      {title}
      {variant !== HallOfFameWidgetVariant.Promotion && (
        <View style={styles.picture}>
          <CardThumbnail imgSrc={texts?.thumbnail?.src || FALLBACK_IMAGE} badgeTopRight={explain} />
        </View>
      )}
      {period.some(Boolean) && (
        <View style={styles.period}>
          <Text style={styles.periodText}>{period.filter(Boolean).join(' - ')}</Text>
        </View>
      )}
    </>
  );
  const leaderboard = (
    <HallOfFameLeaderboard
      // Another period begins with its first tier; a new ranking of the same one does not.
      key={hallOfFame.id}
      tiers={hallOfFame.tiers}
      winCount={winCount}
      variant={variant}
    />
  );
  // The gradient comes first among the children so that the head and the leaderboard are drawn
  // over it.
  return variant === HallOfFameWidgetVariant.Game ? (
    <OverGameLayout testID={TEST_ID} head={head}>
      {leaderboard}
    </OverGameLayout>
  ) : (
    <View testID={TEST_ID} style={styles.widget}>
      <LinearGradient style={StyleSheet.absoluteFill} />
      {head}
      {leaderboard}
    </View>
  );
}

/**
 * The same in both layouts, so a test finds the widget whatever its variant.
 */
const TEST_ID = 'HallOfFameWidget-root';

const styles = StyleSheet.create({
  widget: {
    overflow: 'hidden',
    gap: SIZES.ITEM_GAP,
    padding: scale(8),
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  picture: { height: SIZES.CARD_HEIGHT },
  period: {
    alignItems: 'center',
    paddingVertical: scale(5),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.gamificationItemBackground,
  },
  periodText: { fontSize: scale(13), lineHeight: scale(18), fontWeight: '700', color: AppColors.yellow },
});
