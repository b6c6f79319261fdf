import { StyleSheet, View } from 'react-native';
import type { GameRecord } from '#/api/platform-layer/games';
import { GAME_THMB_SECTION } from '#/constants/games';
import { dismissKeyboard } from '#/core/utils/timing';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { GameTile, type TileBackground } from '../tiles/GameTile';
import { onGameThumbPress } from '../tiles/open-game';

export const RESULT_HEIGHT = scale(46);

interface Props {
  game: GameRecord;
  index: number;
  gameTileBackgroundVariant?: TileBackground;
}

/** A search hit; the whole row opens the game. */
export function GameSearchResultItem({ game, index, gameTileBackgroundVariant }: Props) {
  const provider = game.provider?.name;
  const meta = { source: GAME_THMB_SECTION.SEARCH_GAMES, index };
  return (
    <Touchable
      accessibilityLabel={provider ? `${game.name}, ${provider}` : game.name}
      onPress={onGameThumbPress({ game, meta, onPress: dismissKeyboard })}
      style={styles.row}
    >
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.tile}>
        <GameTile
          game={game}
          width={scale(38)}
          isTouchable={false}
          showProviderName={false}
          gameTileBackgroundVariant={gameTileBackgroundVariant}
        />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.text}>
          {game.name}
        </Text>
        <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.text, styles.provider]}>
          {provider}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: RESULT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(13),
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  tile: { pointerEvents: 'none' },
  texts: { flex: 1 },
  text: { fontSize: scale(14), lineHeight: scale(19), fontWeight: '600', color: AppColors.textPrimary },
  provider: { fontWeight: '500', color: alpha(AppColors.textPrimary, 0.6) },
});
