import { signal } from '@preact/signals-core';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DashboardSectionProps } from '#/api/platform-layer/dashboard';
import { useGetLastPlayedGames } from '#/api/platform-layer/use-games';
import { GAME_THMB_SECTION } from '#/constants/games';
import { useSignalValue } from '#/core/signals';
import { translate } from '#/core/translation/i18n';
import { appendEmptyGameTiles, filterLastPlayedGames } from '#/features/games/entry';
import {
  GameTileWrapper,
  HorizontalGamesList,
  LobbySectionSkeleton,
  useGamesByIds,
} from '#/features/lobby/entry';
import { withTransition } from '#/ui/animations/with-animation';
import { DashboardComponentTitle } from '#/ui/sections/DashboardComponentTitle';
import { DashboardDivider } from '#/ui/sections/DashboardDivider';
import { FetchingOverlay } from '#/ui/sections/FetchingOverlay';
import { SECTION_INSET } from '#/ui/sections/section-sizes';
import { scale } from '#/ui/theme/sizes';
import { UserDashboardLastPlayedSettings } from './section-settings';

const { GAME_TILE_WIDTH, ITEM_GAP } = UserDashboardLastPlayedSettings;

/** Somebody who has never played sees no outline of games to come. */
const hasLastPlayedGamesSignal = signal(false);

/** The way back into the games that the player played last. */
export function UserDashboardLastPlayed({ title, meta }: DashboardSectionProps) {
  const { data = [], isLoading, isFetching } = useGetLastPlayedGames();
  const played = filterLastPlayedGames(
    { categoryIdsFilters: meta?.categories, tagsFilter: meta?.tags },
    data,
  );
  // Some of them may have closed to the player since.
  const { games } = useGamesByIds(played.map(({ id }) => id));
  const hasGames = games.length > 0;
  useEffect(() => {
    if (hasGames) hasLastPlayedGamesSignal.value = true;
  }, [hasGames]);
  const hasEverHadGames = useSignalValue(hasLastPlayedGamesSignal);

  if (!hasEverHadGames || (!isFetching && !hasGames)) return null;
  return (
    <FetchingOverlay isFetching={isFetching && !isLoading}>
      <View testID="Dashboard-lastPlayed" style={styles.body}>
        <DashboardComponentTitle title={title || translate('games.lastPlayed')} />
        {withTransition(
          <LobbySectionSkeleton
            rows={1}
            columns={5}
            width={GAME_TILE_WIDTH}
            horizontalSpacing={ITEM_GAP}
            rowContainerStyle={styles.skeleton}
          />,
          <HorizontalGamesList
            games={appendEmptyGameTiles({ games })}
            renderItem={({ item }) => (
              <GameTileWrapper
                game={item}
                width={GAME_TILE_WIDTH}
                showProviderName={false}
                style={!item && styles.emptySlot}
                meta={{ source: GAME_THMB_SECTION.LAST_PLAYED_GAMES, index: -1 }}
              />
            )}
          />,
          isLoading,
        )}
      </View>
      <DashboardDivider />
    </FetchingOverlay>
  );
}

const styles = StyleSheet.create({
  // The list separates only what is there.
  emptySlot: { marginLeft: ITEM_GAP },
  body: { height: scale(150) },
  skeleton: { paddingHorizontal: SECTION_INSET, paddingBottom: scale(13) },
});
