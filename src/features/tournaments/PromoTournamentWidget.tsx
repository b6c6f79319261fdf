import { StyleSheet, View } from 'react-native';
import { useGetTournamentRanking, useTournaments } from '#/api/platform-layer/use-gamification';
import { useShortWait } from '#/core/hooks/use-short-wait';
import { withTransition } from '#/ui/animations/with-animation';
import { SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { DEFAULT_BORDER_RADIUS, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { MAX_ITEMS } from './rules';
import { TournamentsWidget } from './TournamentsWidget';

/** The tournament that a promotion's page is about. */
export function PromoTournamentWidget({ tournamentId }: { tournamentId?: number | string }) {
  const { currentData, isLoading } = useTournaments();
  const tournament = currentData?.find(({ id }) => Number(id) === Number(tournamentId));
  const ranking = useGetTournamentRanking(tournament?.id);
  // A later refetch leaves the widget on screen: it may be joining just now.
  const isWaiting = useShortWait(ranking.isLoading && !ranking.error) || isLoading;
  return (
    <View style={styles.inset}>
      {withTransition(
        <TournamentsWidgetSkeleton hasOptedIn={tournament?.hasOptedIn} />,
        tournament ? (
          <TournamentsWidget
            tournament={tournament}
            participants={ranking.currentData?.payload}
            ranking={ranking}
          />
        ) : null,
        isWaiting,
      )}
    </View>
  );
}

const box = (height: number, width: `${number}%` = '96%') => ({
  width,
  height: scale(height),
  marginTop: scale(10),
  alignSelf: 'center' as const,
  borderRadius: DEFAULT_BORDER_RADIUS,
});

const TournamentsWidgetSkeleton = ({ hasOptedIn = false }) => (
  <SkeletonPlaceholder
    layout={[
      box(136),
      { ...box(18, '70%'), alignSelf: 'flex-start' },
      ...(hasOptedIn ? [] : [box(45)]),
      box(40),
      {
        flexDirection: 'row',
        justifyContent: 'space-between',
        children: [box(16, '20%'), box(16, '20%')],
      },
      ...Array.from({ length: MAX_ITEMS }, () => box(45)),
    ]}
  />
);

const styles = StyleSheet.create({ inset: { marginHorizontal: DEFAULT_HORIZONTAL_PADDING } });
