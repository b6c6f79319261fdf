import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { GAME_THMB_SECTION } from '#/constants/games';
import { translate } from '#/core/translation/i18n';
import { selectGamesByIds } from '#/features/games/entry';
import { GAME_TILE_PROPORTION_COEFF, GameTile } from '#/features/lobby/entry';
import { Button } from '#/ui/buttons/Button';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const COLLAPSED_ITEMS_PER_ROW = 4;
const TILE_GAP = scale(8);

interface Props {
  gameIds?: { id: number | string }[];
}

/** The games that count for a promotion: one row of them, or all. */
export function StaticContentGameThumbnails({ gameIds = [] }: Props) {
  const [isExpanded, setIsExpanded] = useState(false);
  const width = useSafeAreaFrame().width / 3 - scale(19);
  const games = selectGamesByIds(gameIds.map(({ id }) => id));
  if (!games.length) return null;

  const shown = isExpanded ? games : games.slice(0, COLLAPSED_ITEMS_PER_ROW);
  const tiles = shown.map((game, index) => (
    <GameTile
      key={game.id}
      game={game}
      width={width}
      height={width * GAME_TILE_PROPORTION_COEFF}
      gameNameStyle={styles.tileText}
      providerNameStyle={styles.tileText}
      meta={{ source: GAME_THMB_SECTION.DEPRECATED_STATIC_CONTENT, index }}
    />
  ));
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          {translate('labels.qualifingGames')}
        </Text>
        {games.length > COLLAPSED_ITEMS_PER_ROW && (
          <Button
            type="clear"
            size="sm"
            title={translate(isExpanded ? 'labels.seeLess' : 'labels.seeAll')}
            onPress={() => setIsExpanded(!isExpanded)}
            titleStyle={styles.toggle}
          />
        )}
      </View>
      {isExpanded ? (
        <View style={styles.grid}>{tiles}</View>
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {tiles}
        </ScrollView>
      )}
    </View>
  );
}

const insets = { paddingLeft: DEFAULT_HORIZONTAL_PADDING, paddingRight: scale(11) };

const styles = StyleSheet.create({
  block: {
    marginHorizontal: -DEFAULT_HORIZONTAL_PADDING,
    marginVertical: scale(10),
    paddingVertical: scale(12),
    backgroundColor: AppColors.backgroundSecondary,
  },
  header: {
    ...insets,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(8),
    minHeight: scale(44),
    paddingBottom: scale(4),
  },
  title: { flexShrink: 1, fontSize: scale(16), fontWeight: '800', color: AppColors.textSecondary },
  tileText: { color: AppColors.textSecondary },
  toggle: { color: AppColors.textTertiary },
  row: { ...insets, gap: TILE_GAP },
  grid: { ...insets, flexDirection: 'row', flexWrap: 'wrap', columnGap: TILE_GAP, rowGap: scale(4) },
});
