import type { GameRecord } from '#/api/platform-layer/games';
import type { LiveStream } from '#/core/store/live-streams';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SplashGameModal: { id?: number | string; title?: string } | undefined;
    }
    interface TabRoutes {
      /** A link may name a game that is gone. */
      GameScreen: { game?: GameRecord | LiveStream; lobbyName?: string } | undefined;
    }
  }
}
