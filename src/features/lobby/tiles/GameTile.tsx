import { useState } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { ImgIxParams } from '#/core/utils/images';
import { Touchable } from '#/ui/buttons/Touchable';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { describeGame, isLiveStream, type TileGame } from './describe-game';
import { JackpotTicker } from './JackpotTicker';
import { type GameTileMeta, onGameThumbPress } from './open-game';
import { GAME_TILE_DEFAULT_BOTTOM_TEXT_HEIGHT, GAME_TILE_PROPORTION_COEFF } from './tile-sizes';

/** Shown for a game that has no picture. */
export const FALLBACK_IMAGE = '/fallback.png';

/** Everything but "dark" is drawn on a light ground. */
export type TileBackground = 'dark' | 'light';

interface TileLook {
  style?: StyleProp<ViewStyle>;
  /** Either flag shows the block with both the name and the provider. */
  showTitle?: boolean;
  showProviderName?: boolean;
  showJackpotTicker?: boolean;
  gameNameStyle?: StyleProp<TextStyle>;
  providerNameStyle?: StyleProp<TextStyle>;
  gameTileBackgroundVariant?: TileBackground;
}

export interface GameTileProps extends TileLook {
  game: TileGame;
  /** Without it the tile fills its cell. */
  width?: number;
  height?: number;
  onPress?: (event: GestureResponderEvent) => void;
  isTouchable?: boolean;
  lobbyName?: string;
  meta?: GameTileMeta;
}

/** The picture through which every list opens a game. */
export const GameTile = (props: GameTileProps) => (
  <ContentBoundary name={`game ${isLiveStream(props.game) ? props.game.sessionId : props.game.id}`}>
    <Tile {...props} />
  </ContentBoundary>
);

function Tile({
  game,
  width = 0,
  height = 0,
  onPress,
  isTouchable = true,
  lobbyName,
  meta,
  ...look
}: GameTileProps) {
  const [measuredWidth, setMeasuredWidth] = useState(0);
  const tileWidth = width || measuredWidth;
  if (!tileWidth) {
    return (
      <View
        style={[styles.cell, look.style]}
        onLayout={({ nativeEvent }) => setMeasuredWidth(nativeEvent.layout.width)}
      />
    );
  }

  const { name, provider, image, imageParams, jackpotGameId } = describeGame(game);
  return (
    <GameTileView
      {...look}
      width={tileWidth}
      height={height || tileWidth * GAME_TILE_PROPORTION_COEFF}
      name={name}
      provider={provider}
      image={image}
      imageParams={imageParams}
      jackpotGameId={jackpotGameId}
      onPress={isTouchable ? onGameThumbPress({ game, lobbyName, meta, onPress }) : undefined}
    />
  );
}

interface GameTileViewProps extends TileLook {
  width: number;
  height: number;
  name: string;
  provider: string;
  image: string;
  imageParams: ImgIxParams;
  jackpotGameId?: string;
  onPress?: (event: GestureResponderEvent) => void;
}

function GameTileView({
  width,
  height,
  name,
  provider,
  image,
  imageParams,
  jackpotGameId,
  onPress,
  style,
  showTitle = false,
  showProviderName = true,
  showJackpotTicker = false,
  gameNameStyle,
  providerNameStyle,
  gameTileBackgroundVariant,
}: GameTileViewProps) {
  const hasTexts = showTitle || showProviderName;
  // A button that has texts is called by all of them.
  const isNamedByTexts = hasTexts && onPress;
  return (
    <Touchable
      accessibilityLabel={isNamedByTexts ? undefined : [name, provider].filter(Boolean).join(', ')}
      accessibilityRole={onPress ? 'button' : 'image'}
      onPress={onPress}
      style={[{ width, height: hasTexts ? height + GAME_TILE_DEFAULT_BOTTOM_TEXT_HEIGHT : height }, style]}
    >
      <ImgIx
        src={image || FALLBACK_IMAGE}
        recyclingKey={image}
        urlProps={imageParams}
        width={Math.round(width)}
        height={Math.round(height)}
        thumbnailCoeff={0.08}
        thumbnailBlur={13}
        waitForThumbLoad
        resizeMode="cover"
        containerStyle={[styles.picture, gameTileBackgroundVariant === 'dark' && styles.dark]}
      />
      {hasTexts && (
        <>
          <Text numberOfLines={1} style={[styles.name, gameNameStyle]}>
            {name}
          </Text>
          <Text numberOfLines={1} style={[styles.provider, providerNameStyle]}>
            {provider}
          </Text>
        </>
      )}
      {showJackpotTicker && jackpotGameId ? <JackpotTicker gameId={jackpotGameId} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1 },
  picture: { borderRadius: DEFAULT_BORDER_RADIUS, backgroundColor: AppColors.gameTileBackground },
  dark: { backgroundColor: AppColors.black },
  // The two lines share the middle of what the picture leaves.
  name: { marginTop: 'auto', fontSize: scale(13), fontWeight: '800', color: AppColors.textPrimary },
  provider: {
    marginBottom: 'auto',
    fontSize: scale(11),
    fontWeight: '500',
    color: alpha(AppColors.textPrimary, 0.8),
  },
});
