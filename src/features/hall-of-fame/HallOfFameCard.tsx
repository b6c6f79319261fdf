/*
 * Draws one row of the hall of fame: rank, initials, game picture, game name with the date, and
 * the win. The leader record supplies most of it, while the game list, the remote config, the
 * static config and the player id fill in the picture, the currency symbol and the highlight. When
 * the game can't be found in the list, a plain image of the same size takes the place of the tile,
 * so the row keeps its layout but can't be pressed.
 */
import { StyleSheet, View } from 'react-native';
import type { HallOfFameLeader } from '#/api/platform-layer/gamification-records';
import { usePlayerId } from '#/api/player/query-options';
import { APP_DATE_TIME_FORMAT } from '#/constants/formats';
import { GAME_THMB_SECTION } from '#/constants/games';
import { ELEMENT_ID } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { getLocalisation } from '#/core/localisation/get-localisation';
import { selectHallOfFameConfig } from '#/core/remote-config/selectors';
import { selectCurrencySymbolByCurrencyCode } from '#/core/static-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { formatDate } from '#/core/utils/dates';
import { useGamesList } from '#/features/games/entry';
import { GameTile } from '#/features/lobby/entry';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { formatMultiplier } from './format-multiplier';
import { HALL_OF_FAME_CARD_SIZES as SIZES } from './widget-settings';

interface Props {
  leader: HallOfFameLeader;
  /** Its place in the list, from 0. */
  index: number;
}

/** A player's highest win, and the way into the game that it was won in. */
export function HallOfFameCard({ leader, index }: Props) {
  const { highestPlayedGameSlug, highestWinMultiplier } = leader;
  // Undefined while the list isn't there yet, and also when the slug isn't in it; both cases lead
  // to the fallback image.
  const game = useGamesList()?.find(({ slug }) => slug === highestPlayedGameSlug);
  const fallbackImage = useAppSelector(selectHallOfFameConfig)?.cardThumbnail?.src;
  // Looked up by the currency of the win, not that of the viewer, so neighbouring cards can show
  // different symbols.
  const currencySymbol = useAppSelector((state) =>
    selectCurrencySymbolByCurrencyCode(state, leader.highestWinCurrency),
  );
  const playerId = usePlayerId();

  // Decides every highlight below: the colours of card, corner, rank and texts, and the "me"
  // label.
  const isOwn = leader.externalUserId === playerId;
  // The first card has index 0 and shows 1. The tile's tracking data gets this same number, so it
  // counts from 1 too.
  const rank = index + 1;
  // The localised name needs the game from the list. The name stored with the win covers both a
  // missing game and an empty translation.
  const gameName =
    (game?.localisation && getLocalisation(game.localisation)?.name) || leader.highestPlayedGameName;
  const wonAt = formatDate(leader.highestWinAt, APP_DATE_TIME_FORMAT);
  // False for other players, which a style array skips. It stands last in each array so that its
  // colour wins over the text's own.
  const text = isOwn && styles.ownText;
  // Shared by the tile and the fallback, so the columns after the picture begin at the same place
  // in either case.
  const picture = { width: SIZES.IMAGE_WIDTH, height: SIZES.IMAGE_HEIGHT };

  // The names take the width that is left, and the win is limited to 30% of the row, so long names
  // are cut to one line and long amounts shrink. The tile's onPress only records the press, with
  // the game's slug appended to the element id. The date is left out when formatting gives
  // nothing.
  return (
    <View testID="HallOfFameCard-root" style={[styles.card, isOwn && styles.ownCard]}>
      <View style={[styles.corner, isOwn && styles.ownCorner]} />
      <Text maxFontSizeMultiplier={1.2} style={[styles.rank, isOwn && styles.ownRank]}>
        {rank}
      </Text>
      <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.initials, text]}>
        {leader.userInitials}
      </Text>
      {game ? (
        <GameTile
          {...picture}
          game={game}
          showProviderName={false}
          meta={{ source: GAME_THMB_SECTION.HALL_OF_FAME, index: rank }}
          onPress={() => trackElement('', `${ELEMENT_ID.HOF_GAME}${game.slug}`)}
        />
      ) : (
        <View style={picture}>
          <ImgIx {...picture} src={fallbackImage} containerStyle={styles.picture} />
        </View>
      )}
      <View style={styles.names}>
        {isOwn ? <Text style={styles.me}>{translate('labels.me')}</Text> : null}
        <Text numberOfLines={1} style={[styles.game, text]}>
          {gameName}
        </Text>
        {wonAt ? (
          <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.date, text]}>
            {wonAt}
          </Text>
        ) : null}
      </View>
      <View style={styles.win}>
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={1.2}
          style={[styles.multiplier, text]}
        >
          {formatMultiplier(highestWinMultiplier)}
        </Text>
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.amount, text]}>
          {currencySymbol}
          {leader.highestWinAmount}
        </Text>
      </View>
    </View>
  );
}

/**
 * Used for the card's border and again for the offset of the corner; the two must stay equal for
 * the corner to reach the outer edge.
 */
const BORDER = scale(2);
/**
 * The corner starts one border width outside the card's inner area, so that width is added back:
 * scale(34) of it remains visible inside the border.
 */
const CORNER = scale(34) + BORDER;

/**
 * The own* styles change colours only and come after their base styles, so a player's own card
 * keeps the same measurements as the others. The corner and the rank are positioned absolutely and
 * take no room in the row; the left padding keeps the initials from starting at the very edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(7),
    height: SIZES.CARD_HEIGHT,
    overflow: 'hidden',
    paddingLeft: scale(16),
    paddingRight: scale(10),
    borderRadius: DEFAULT_BORDER_RADIUS,
    borderWidth: BORDER,
    borderColor: AppColors.gamificationItemBackground,
    backgroundColor: AppColors.gamificationItemBackground,
  },
  ownCard: { borderColor: AppColors.secondary, backgroundColor: AppColors.primary },
  corner: {
    position: 'absolute',
    // Under the border.
    top: -BORDER,
    left: -BORDER,
    width: CORNER,
    height: CORNER,
    borderBottomRightRadius: scale(33),
    backgroundColor: AppColors.primary,
  },
  ownCorner: { backgroundColor: AppColors.secondary },
  rank: {
    position: 'absolute',
    top: scale(4),
    left: 0,
    width: scale(26),
    fontSize: scale(13),
    lineHeight: scale(18),
    fontWeight: '800',
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
  ownRank: { color: AppColors.white },
  initials: {
    minWidth: scale(30),
    fontSize: scale(14),
    fontWeight: '700',
    textAlign: 'center',
    color: AppColors.white,
  },
  picture: { borderRadius: DEFAULT_BORDER_RADIUS },
  names: { flex: 1, alignItems: 'flex-start', gap: scale(2) },
  me: {
    overflow: 'hidden',
    paddingHorizontal: scale(8),
    borderRadius: scale(8),
    fontSize: scale(11),
    lineHeight: scale(16),
    fontWeight: '700',
    color: AppColors.white,
    backgroundColor: AppColors.secondary,
  },
  game: { fontSize: scale(13), lineHeight: scale(17), fontWeight: '700', color: AppColors.white },
  date: { fontSize: scale(10), lineHeight: scale(14), color: alpha(AppColors.white, 0.8) },
  win: { maxWidth: '30%', alignItems: 'flex-end', gap: scale(2) },
  multiplier: { fontSize: scale(15), lineHeight: scale(20), fontWeight: '800', color: AppColors.primary },
  amount: { fontSize: scale(12), lineHeight: scale(16), color: AppColors.white },
  ownText: { color: AppColors.textPrimary },
});
