import { StyleSheet, View } from 'react-native';
import type { DashboardSectionProps } from '#/api/platform-layer/dashboard';
import { GAME_THMB_SECTION } from '#/constants/games';
import { translate } from '#/core/translation/i18n';
import { HorizontalGamesList, useGamesByIds } from '#/features/lobby/entry';
import { DashboardComponentTitle } from '#/ui/sections/DashboardComponentTitle';
import { DashboardDivider } from '#/ui/sections/DashboardDivider';
import { scale } from '#/ui/theme/sizes';
import { idsOf } from './ids-of';

const MAX_GAMES = 7;
const GAME_TILE_WIDTH = scale(99);

/** A few games that the operator has picked. */
export function UserDashboardGames({ title, childrenContent }: DashboardSectionProps) {
  const games = useGamesByIds(idsOf(childrenContent)).games.slice(0, MAX_GAMES);
  if (games.length === 0) return null;
  return (
    <>
      <View testID="Dashboard-games" style={styles.body}>
        <DashboardComponentTitle title={title || translate('navigation.games')} />
        <HorizontalGamesList
          games={games}
          width={GAME_TILE_WIDTH}
          meta={{ source: GAME_THMB_SECTION.DASHBOARD_GAMES }}
        />
      </View>
      <DashboardDivider />
    </>
  );
}

const styles = StyleSheet.create({ body: { minHeight: scale(210) } });
