import { StyleSheet } from 'react-native';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import { AllTimeHighsTab } from './AllTimeHighsTab';
import type { SteppingProps } from './choose-active';
import { HallOfFameTab } from './HallOfFameTab';
import { RafflesTab } from './RafflesTab';
import { TournamentsTab } from './TournamentsTab';

const CONTENTS = new Map([
  ['tournaments', TournamentsTab],
  ['hallOfFame', HallOfFameTab],
  ['allTimeHighs', AllTimeHighsTab],
  ['raffles', RafflesTab],
]);

/** What the panel shows; each tab asks for its own data, and only while it is the one on show. */
export function SlideInPanelTab({ selectedTab = '', ...stepping }: SteppingProps & { selectedTab?: string }) {
  const Content = CONTENTS.get(selectedTab);
  return withEnteringAnimation(
    // The game beneath must outlive whatever fails here.
    <ContentBoundary name={`panel tab ${selectedTab}`}>
      {Content && <Content {...stepping} />}
    </ContentBoundary>,
    { style: styles.content },
  );
}

const styles = StyleSheet.create({ content: { flexShrink: 1 } });
