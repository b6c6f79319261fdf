import { withoutEnded } from '#/api/platform-layer/ended';
import { useEligibleRaffles } from '#/api/platform-layer/use-gamification';
import { RaffleCard } from '#/features/raffles/entry';
import { CARD_WIDTH, SlideInPanelList } from './SlideInPanelList';

export function RafflesTab() {
  const { currentData, startedTimeStamp } = useEligibleRaffles();
  const raffles = withoutEnded(currentData, startedTimeStamp);
  if (!raffles.length) return null;
  return (
    <SlideInPanelList
      data={raffles}
      renderItem={(raffle) => <RaffleCard raffle={raffle} style={{ width: CARD_WIDTH }} />}
    />
  );
}
