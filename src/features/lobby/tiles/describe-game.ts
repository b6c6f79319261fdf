import type { GameRecord } from '#/api/platform-layer/games';
import type { LiveStream } from '#/core/store/live-streams';
import type { ImgIxParams } from '#/core/utils/images';
import { checkIfLiveStream, getGameThumbUrl, getWatermarkParams } from '#/features/games/entry';

/** A live stream may stand wherever a game does. */
export type TileGame = GameRecord | LiveStream;

export interface GameDescription {
  name: string;
  provider: string;
  image: string;
  imageParams: ImgIxParams;
  isLive: boolean;
  /** Visitors can try it. */
  hasDemo: boolean;
  hasJackpot: boolean;
  jackpotGameId?: string;
}

export const isLiveStream = (game: TileGame): game is LiveStream => checkIfLiveStream(game.type);

export function describeGame(game: TileGame): GameDescription {
  if (isLiveStream(game)) {
    return {
      name: game.currentGameTitle,
      provider: '',
      image: `${game.thumbnail}?game=${game.currentGame}`,
      imageParams: {},
      isLive: true,
      hasDemo: false,
      hasJackpot: false,
    };
  }
  const { meta, mobileGameId, desktopGameId } = game;
  return {
    name: game.name,
    provider: game.provider?.name ?? '',
    image: meta?.animatedThumbnail?.src || meta?.thumbnail?.src || getGameThumbUrl(game.slug),
    imageParams: getWatermarkParams(game),
    isLive: game.isLiveGame ?? false,
    hasDemo: game.demoModeLoggedOut ?? false,
    hasJackpot: game.hasJackpot ?? false,
    jackpotGameId: mobileGameId || desktopGameId,
  };
}
