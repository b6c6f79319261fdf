import { intervalToDuration } from 'date-fns';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { askAfterEnd } from '#/api/platform-layer/ended';
import type { PrizeList, Tournament, TournamentParticipant } from '#/api/platform-layer/gamification-records';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { translate } from '#/core/translation/i18n';
import { getDurationsWithTranslation } from '#/core/utils/durations';
import { Button } from '#/ui/buttons/Button';
import { CardTemplate } from '#/ui/cards/CardTemplate';
import { expiryBadge } from '#/ui/cards/expiry-badge';
import { promotionTarget } from '#/ui/cards/promotion-target';
import { AppColors, alpha, BrandPalette } from '#/ui/theme/colors';
import { DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { getOptInTitle } from './rules';
import { Fact, TournamentsCardRanking } from './TournamentsCardRanking';
import { useHasStarted } from './use-has-started';
import { useTournamentOptIn } from './use-tournament-opt-in';

const track = (element: string) => trackElement(ELEMENTS_CATEGORY.DASHBOARD, element);

interface Props {
  tournament: Tournament;
  participants?: readonly TournamentParticipant[];
  prizeList?: PrizeList;
  /** The compact card has a picture and no more. */
  variant?: 'dashboard' | 'widget';
  cardHeight?: number;
  style?: StyleProp<ViewStyle>;
}

export function TournamentsCard({
  tournament,
  participants = [],
  prizeList,
  variant = 'dashboard',
  cardHeight,
  style,
}: Props) {
  const { isStarted, start } = useHasStarted(tournament);
  const { startsAt, expiresAt, tnc, promotions, payout, prizePool } = tournament;
  const isWhole = variant === 'dashboard';
  const promotionIdentifier = isWhole ? promotions?.[0] : undefined;

  function explain() {
    if (promotionIdentifier) {
      RootNavigation.open(promotionTarget(promotionIdentifier));
    } else if (tnc) {
      RootNavigation.navigate('HtmlModal', { html: tnc, title: translate('generic.termsAndConditions') });
    }
    track(ELEMENT_ID.TOURNAMENT_INFO_BUTTON);
  }

  const facts = (
    <>
      <Fact label={translate('tournaments.prizePool')} value={prizePool} />
      <Fact label={translate('tournaments.minBet')} value={payout?.minimumWager} />
    </>
  );
  const description = isStarted ? (
    <View style={styles.row}>
      <TournamentsCardRanking players={participants} prizeList={prizeList} />
      <View style={styles.line} />
      <View style={styles.column}>{facts}</View>
    </View>
  ) : (
    <View style={styles.row}>
      {facts}
      <Fact label={translate('tournaments.duration')} value={getDuration(startsAt, expiresAt)} />
    </View>
  );

  return (
    <CardTemplate
      testID="TournamentsCard-root"
      useBackgroundColor
      backgroundColor={isWhole ? AppColors.card : BrandPalette.dark_gray}
      cardHeight={cardHeight}
      titleTextColor={AppColors.white}
      labelTextColor={AppColors.textTertiary}
      label={isWhole ? translate('tournaments.label') : undefined}
      title={isWhole ? tournament.name : undefined}
      thumbnailProps={{
        imgSrc: tournament.thumbnail?.src,
        badgeTopRight:
          promotionIdentifier || tnc ? { onPress: explain, iconColor: AppColors.textTertiary } : undefined,
        badgeBottomLeft: isStarted
          ? expiryBadge(expiresAt, () => askAfterEnd('TOURNAMENTS'))
          : expiryBadge(startsAt, start, `${translate('generic.startsIn')} `),
        badgeBottomRight: { text: `${tournament.optedInPlayers ?? 0} ${translate('labels.players')}` },
      }}
      descriptionContent={isWhole && description}
      bottomContent={isWhole && <Actions tournament={tournament} isStarted={isStarted} />}
      style={style}
    />
  );
}

function getDuration(startsAt: string | undefined, expiresAt: string | undefined): string {
  const [start, end] = [Date.parse(startsAt ?? ''), Date.parse(expiresAt ?? '')];
  // The seconds only stand for an interval that has nothing else.
  return end > start ? getDurationsWithTranslation(intervalToDuration({ start, end })) : '';
}

function Actions({ tournament, isStarted }: { tournament: Tournament; isStarted: boolean }) {
  const { tournamentOptIn, isOptInLoading } = useTournamentOptIn(tournament);
  const title = getOptInTitle(isStarted, tournament.hasOptedIn);
  if (title) {
    const join = () => {
      tournamentOptIn();
      track(ELEMENT_ID.TOURNAMENT_OPT_IN_BUTTON);
    };
    return (
      <Button
        size="sm"
        color="accent"
        title={translate(title)}
        disabled={tournament.hasOptedIn}
        loading={isOptInLoading}
        onPress={join}
      />
    );
  }
  const deposit = () => {
    RootNavigation.navigate('CashierRouterModal');
    track(ELEMENT_ID.DEPOSIT_BUTTON);
  };
  const play = () => {
    RootNavigation.navigate('TabStack', { screen: 'CasinoTab' });
    track(ELEMENT_ID.PLAY_NOW_BUTTON);
  };
  return (
    <View style={styles.buttons}>
      <Button
        size="sm"
        color="accent"
        title={translate('tournaments.depositAndPlay')}
        onPress={deposit}
        containerStyle={styles.wideButton}
      />
      <Button
        size="sm"
        title={translate('generic.play')}
        onPress={play}
        containerStyle={styles.button}
        buttonStyle={styles.play}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scale(10) },
  /** A long prize must leave room for the ranking. */
  column: { maxWidth: '45%', gap: scale(4) },
  line: { width: DEFAULT_BORDER_WIDTH, backgroundColor: alpha(AppColors.white, 0.1) },
  buttons: { flexDirection: 'row', gap: scale(8) },
  wideButton: { flex: 2 },
  button: { flex: 1 },
  play: { backgroundColor: alpha(AppColors.white, 0.1) },
});
