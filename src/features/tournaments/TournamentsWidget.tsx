import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useGetUserTournamentRankQuery } from '#/api/platform-layer/gamification';
import type { Tournament, TournamentParticipant } from '#/api/platform-layer/gamification-records';
import { useGetPrizeLists } from '#/api/platform-layer/use-gamification';
import { ELEMENT_ID, ELEMENTS_CATEGORY, type ElementsCategory } from '#/constants/tracking';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { trackElement } from '#/core/events/track-element';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { service } from '#/core/services';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { getTrackableElementId } from '#/core/utils/trackable-id';
import { Button } from '#/ui/buttons/Button';
import { CARD_TEMPLATE_SIZES } from '#/ui/cards/card-settings';
import { ExpiryWatcher } from '#/ui/cards/expiry-badge';
import { OverGameLayout, useGameMenuRoom } from '#/ui/layout/OverGameLayout';
import { SegmentedControl } from '#/ui/tabs/SegmentedControl';
import { AppColors, alpha, BrandPalette } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { getOptInTitle, getRankedParticipants, MAX_ITEMS } from './rules';
import { type Question, TournamentList } from './TournamentList';
import { TournamentsCard } from './TournamentsCard';
import { useHasStarted } from './use-has-started';
import { useReportPresented } from './use-report-presented';
import { useTournamentOptIn } from './use-tournament-opt-in';

interface Props {
  tournament: Tournament;
  participants?: readonly TournamentParticipant[];
  /** The question that brings them. */
  ranking: Question;
  variant?: 'promotion' | 'game';
  /** In a game stands above the picture, in place of the tournament's name below it. */
  title?: ReactNode;
}

/** One tournament in full: the way in, who leads, what there is to win and the rules. */
export function TournamentsWidget({
  tournament,
  participants = [],
  ranking,
  variant = 'promotion',
  title,
}: Props) {
  const { id, name, description, hasOptedIn } = tournament;
  const isInGame = variant === 'game';
  const menuRoom = useGameMenuRoom();
  const area = isInGame ? ELEMENTS_CATEGORY.GAME_SCREEN : ELEMENTS_CATEGORY.PROMOTION;
  const [activeTab, setActiveTab] = useState('leaderboard');
  const [isExpanded, setIsExpanded] = useState(isInGame);
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const own = useGetUserTournamentRankQuery(
    { tournamentId: id },
    { refetchOnMountOrArgChange: true, skip: !isLoggedIn },
  );
  const prizes = useGetPrizeLists(tournament.prizeListId);
  const [prizeList] = prizes.data.data;

  const report = useReportPresented(ELEMENT_ID.TOURNAMENT_WIDGET, area);
  const begin = useEffectEvent(() => {
    report(tournament);
    setActiveTab('leaderboard');
  });
  useEffect(() => begin(), [id]);

  const ranked = getRankedParticipants(participants, prizeList);

  function openTab(tab: string) {
    setActiveTab(tab);
    const element = { id: getTrackableElementId(ELEMENT_ID.TOURNAMENT_TAB) };
    service('tracking')?.dispatchTrackingUiInteractionTrackableElement(element);
  }

  const head = (
    <>
      {title}
      <TournamentsCard
        key={`card ${id}`}
        tournament={tournament}
        variant="widget"
        cardHeight={scale(150)}
        style={styles.card}
      />
      {isInGame ? null : (
        <Text accessibilityRole="header" style={styles.name}>
          {name}
        </Text>
      )}
      <OptInButton key={`button ${id}`} tournament={tournament} area={area} />
    </>
  );
  const lists = (
    <>
      <SegmentedControl
        expandToFullWidth
        options={[
          { key: 'leaderboard', label: translate('tournaments.leaderboard') },
          { key: 'prizes', label: translate('tournaments.prize') },
          { key: 'rules', label: translate('tournaments.rules') },
        ]}
        selectedOption={activeTab}
        onOptionPress={openTab}
        containerBackground="transparent"
        activeTabOverlayBackground={alpha(AppColors.white, 0.2)}
        activeLabelColor={AppColors.white}
        inactiveLabelColor={AppColors.white}
        containerStyle={styles.tabs}
        tabContainerStyle={styles.tab}
        tabLabelStyle={styles.tabLabel}
      />
      {activeTab === 'rules' ? (
        <ScrollView
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          style={isInGame ? undefined : styles.rules}
          contentContainerStyle={isInGame && { paddingBottom: menuRoom }}
        >
          <Text style={styles.text}>{description}</Text>
        </ScrollView>
      ) : (
        <TournamentList
          // Another list begins at its top; a live change leaves the player where they read.
          key={`${id} ${activeTab}`}
          activeTab={activeTab}
          participants={isExpanded ? ranked : ranked.slice(0, MAX_ITEMS)}
          question={activeTab === 'leaderboard' ? ranking : prizes}
          own={own.currentData?.data}
          hasUserOptedIn={hasOptedIn}
          isExpanded={isExpanded}
          isScrollable={isInGame}
          prizeList={prizeList}
          onShowMorePress={!isExpanded && ranked.length > MAX_ITEMS ? () => setIsExpanded(true) : undefined}
        />
      )}
    </>
  );
  return isInGame ? (
    <OverGameLayout testID={TEST_ID} head={head}>
      {lists}
    </OverGameLayout>
  ) : (
    <View testID={TEST_ID} style={styles.widget}>
      {head}
      {lists}
    </View>
  );
}

const TEST_ID = 'TournamentsWidget-root';

/** One for each tournament: what became of joining one says nothing about another. */
function OptInButton({ tournament, area }: { tournament: Tournament; area: ElementsCategory }) {
  const { tournamentOptIn, isOptInLoading } = useTournamentOptIn(tournament);
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const { isStarted, start } = useHasStarted(tournament);
  const title = getOptInTitle(isStarted, tournament.hasOptedIn);
  if (!title) return null;
  function join() {
    if (isLoggedIn) tournamentOptIn();
    else RootNavigation.navigate('LoginModal');
    trackElement(area, ELEMENT_ID.TOURNAMENT_OPT_IN_BUTTON);
  }
  return (
    <>
      {!isStarted && <ExpiryWatcher expiresAt={Date.parse(tournament.startsAt ?? '')} onExpired={start} />}
      <Button
        color="accent"
        title={translate(title)}
        disabled={tournament.hasOptedIn}
        loading={isOptInLoading}
        onPress={join}
      />
    </>
  );
}

const styles = StyleSheet.create({
  widget: {
    gap: scale(10),
    padding: scale(10),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: BrandPalette.dark_gray,
  },
  /** Its picture is as wide as what is below. */
  card: {
    marginTop: -CARD_TEMPLATE_SIZES.TOP_PADDING,
    marginHorizontal: -CARD_TEMPLATE_SIZES.HORIZONTAL_PADDING,
  },
  name: { fontSize: scale(17), lineHeight: scale(22), fontWeight: '800', color: AppColors.white },
  tabs: { marginTop: 0, marginLeft: 0 },
  tab: { paddingHorizontal: scale(4) },
  tabLabel: { fontSize: scale(13) },
  rules: { maxHeight: scale(400) },
  text: { fontSize: scale(14), lineHeight: scale(20), color: AppColors.white },
});
