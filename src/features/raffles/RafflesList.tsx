import type { ComponentProps } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { withoutEnded } from '#/api/platform-layer/ended';
import { useEligibleRaffles } from '#/api/platform-layer/use-gamification';
import { ScrollableCardsSection } from '#/ui/sections/ScrollableCardsSection';
import { SECTION_INSET } from '#/ui/sections/section-sizes';
import { chooseRaffles, type ListedRaffles } from './choose-raffles';
import { RaffleCard } from './RaffleCard';

interface Props
  extends Pick<ComponentProps<typeof ScrollableCardsSection>, 'title' | 'description' | 'containerStyle'> {
  /** Which raffles, and in what order. */
  componentRaffles?: ListedRaffles;
  hideReadMoreComponents?: boolean;
}

/** A row of the raffles that are open to the player. */
export function RafflesList({ componentRaffles, hideReadMoreComponents, ...section }: Props) {
  const { data, isLoading, isFetching, startedTimeStamp } = useEligibleRaffles();
  const width = useSafeAreaFrame().width - 2 * SECTION_INSET;
  return (
    <ScrollableCardsSection
      {...section}
      dataItems={chooseRaffles(componentRaffles, withoutEnded(data, startedTimeStamp))}
      isInitialLoading={isLoading}
      isFetching={isFetching}
      renderItem={(raffle) => (
        <RaffleCard raffle={raffle} style={{ width }} hideReadMoreComponents={hideReadMoreComponents} />
      )}
    />
  );
}
