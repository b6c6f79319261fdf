import { useGetTournamentRanking, useTournaments } from '#/api/platform-layer/use-gamification';
import { TournamentsWidget } from '#/features/tournaments/entry';
import { chooseActive, type SteppingProps } from './choose-active';
import { SlideInPanelToggler } from './SlideInPanelToggler';

export function TournamentsTab({ activeWidgetIndex, setActiveWidgetIndex }: SteppingProps) {
  const { currentData, fulfilledTimeStamp } = useTournaments();
  const { active, index, shown } = chooseActive(currentData, fulfilledTimeStamp, activeWidgetIndex);
  const ranking = useGetTournamentRanking(shown?.id);
  if (!shown) return null;
  return (
    <TournamentsWidget
      variant="game"
      tournament={shown}
      participants={ranking.currentData?.payload}
      ranking={ranking}
      title={
        <SlideInPanelToggler
          names={active.map(({ name }) => name)}
          index={index}
          onChange={setActiveWidgetIndex}
        />
      }
    />
  );
}
