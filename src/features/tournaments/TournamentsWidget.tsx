import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useGetUserTournamentRankQuery } from '#/api/platform-layer/gamification';
import type { Tournament, TournamentParticipant } from '#/api/platform-layer/gamification-records';
import { useGetPrizeLists } from '#/api/platform-layer/use-gamification';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { service } from '#/core/services';
import { translate } from '#/core/translation/i18n';
import { getTrackableElementId } from '#/core/utils/trackable-id';
import { dispatchTrackingSiteEventElementPresented } from '#/tracking/dispatchers/site-events';
import { Button } from '#/ui/buttons/Button';
import { SegmentedControl } from '#/ui/tabs/SegmentedControl';
import { AppColors, alpha, BrandPalette } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { getOptInTitle, getRankedParticipants, hasStarted, MAX_ITEMS } from './rules';
import { TournamentList } from './TournamentList';
import { TournamentsCard } from './TournamentsCard';
import { useTournamentOptIn } from './use-tournament-opt-in';

interface Props {
  tournament: Tournament;
  participants?: readonly TournamentParticipant[];
}

/** One tournament in full: the way in, who leads, what there is to win and the rules. */
export function TournamentsWidget({ tournament, participants = [] }: Props) {
  const { id, name, description, hasOptedIn } = tournament;
  const [activeTab, setActiveTab] = useState('leaderboard');
  const [isExpanded, setIsExpanded] = useState(false);
  const own = useGetUserTournamentRankQuery({ tournamentId: id }, { refetchOnMountOrArgChange: true });
  const [prizeList] = useGetPrizeLists(tournament.prizeListId).data.data;
  const { tournamentOptIn, isOptInLoading } = useTournamentOptIn(tournament);

  useEffect(() => {
    const meta = {
      tournamentId: id,
      tournamentName: name,
      elementId: ELEMENT_ID.TOURNAMENT_WIDGET,
      source: ELEMENTS_CATEGORY.PROMOTION,
    };
    dispatchTrackingSiteEventElementPresented({ meta });
  }, [id]);

  const ranked = getRankedParticipants(participants, prizeList);
  const optInTitle = getOptInTitle(hasStarted(tournament), hasOptedIn);

  function join() {
    tournamentOptIn();
    trackElement(ELEMENTS_CATEGORY.PROMOTION, ELEMENT_ID.TOURNAMENT_OPT_IN_BUTTON);
  }
  function openTab(tab: string) {
    setActiveTab(tab);
    const element = { id: getTrackableElementId(ELEMENT_ID.TOURNAMENT_TAB) };
    service('tracking')?.dispatchTrackingUiInteractionTrackableElement(element);
  }

  return (
    <View testID="TournamentsWidget-root" style={styles.widget}>
      <TournamentsCard tournament={tournament} variant="widget" cardHeight={scale(150)} />
      <Text accessibilityRole="header" style={styles.name}>
        {name}
      </Text>
      {optInTitle ? (
        <Button
          color="accent"
          title={translate(optInTitle)}
          disabled={hasOptedIn}
          loading={isOptInLoading}
          onPress={join}
        />
      ) : null}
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
        <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false} style={styles.rules}>
          <Text style={styles.text}>{description}</Text>
        </ScrollView>
      ) : (
        <TournamentList
          activeTab={activeTab}
          participants={isExpanded ? ranked : ranked.slice(0, MAX_ITEMS)}
          own={own.currentData?.data}
          hasUserOptedIn={hasOptedIn}
          isExpanded={isExpanded}
          prizeList={prizeList}
          onShowMorePress={!isExpanded && ranked.length > MAX_ITEMS ? () => setIsExpanded(true) : undefined}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  widget: {
    gap: scale(10),
    padding: scale(10),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: BrandPalette.dark_gray,
  },
  name: { fontSize: scale(17), lineHeight: scale(22), fontWeight: '800', color: AppColors.white },
  tabs: { marginTop: 0, marginLeft: 0 },
  tab: { paddingHorizontal: scale(4) },
  tabLabel: { fontSize: scale(14) },
  rules: { maxHeight: scale(400) },
  text: { fontSize: scale(14), lineHeight: scale(20), color: AppColors.white },
});
