import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { RaffleBooster } from '#/api/platform-layer/gamification-records';
import { RAFFLE_BOOSTER_TARGET } from '#/constants/raffles';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { Divider } from '#/ui/theme/Divider';
import { scale } from '#/ui/theme/sizes';
import { AllGames, BoosterGames } from './booster-views';

interface Props {
  route: { params: { boosters: RaffleBooster[] } };
}

/** What each booster of a raffle does, and in which games. */
export const RaffleInfoScreen = ({ route }: Props) => (
  <ModalLayout testID="RaffleInfoScreen">
    <ScrollView contentContainerStyle={styles.content}>
      {route.params.boosters.map((booster, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a booster has no other identity, and the list stays.
        <Fragment key={position}>
          <RaffleBoosterSection booster={booster} />
          <Divider style={styles.divider} />
        </Fragment>
      ))}
    </ScrollView>
  </ModalLayout>
);

const RaffleBoosterSection = ({ booster }: { booster: RaffleBooster }) =>
  booster.targetEntity === RAFFLE_BOOSTER_TARGET.AllGames ? (
    <AllGames booster={booster} />
  ) : (
    <BoosterGames booster={booster} />
  );

const styles = StyleSheet.create({
  content: { paddingVertical: scale(16) },
  divider: { marginVertical: scale(10) },
});
