import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { DashboardSectionProps } from '#/api/platform-layer/dashboard';
import { withoutEnded } from '#/api/platform-layer/ended';
import type { Tournament } from '#/api/platform-layer/gamification-records';
import {
  useGetPrizeLists,
  useGetTournamentRanking,
  useTournaments,
} from '#/api/platform-layer/use-gamification';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { translate } from '#/core/translation/i18n';
import { ScrollableCardsSection } from '#/ui/sections/ScrollableCardsSection';
import { SECTION_INSET } from '#/ui/sections/section-sizes';
import { TournamentsCard } from './TournamentsCard';
import { useReportPresented } from './use-report-presented';

/** The tournaments that the operator has put on the dashboard, as far as the player may take part. */
export function UserDashboardTournaments({ title, childrenContent }: DashboardSectionProps) {
  const { data, isLoading, isFetching, startedTimeStamp } = useTournaments();
  const listed = new Set(childrenContent?.items?.map(({ id }) => id));
  const reportPresented = useReportPresented(ELEMENT_ID.TOURNAMENT_CARD, ELEMENTS_CATEGORY.DASHBOARD);

  return (
    <ScrollableCardsSection
      title={title || translate('tournaments.label')}
      dataItems={withoutEnded(data, startedTimeStamp).filter(({ id }) => listed.has(id))}
      isInitialLoading={isLoading}
      isFetching={isFetching}
      renderItem={(tournament) => <RankedCard tournament={tournament} />}
      onCardShown={reportPresented}
    />
  );
}

/** Each card asks for its own ranking and prizes, so that a failure costs only that card. */
function RankedCard({ tournament }: { tournament: Tournament }) {
  const ranking = useGetTournamentRanking(tournament.id).currentData;
  const [prizeList] = useGetPrizeLists(tournament.prizeListId).data.data;
  const width = useSafeAreaFrame().width - 2 * SECTION_INSET;
  return (
    <TournamentsCard
      tournament={tournament}
      participants={ranking?.payload}
      prizeList={prizeList}
      style={{ width }}
    />
  );
}
