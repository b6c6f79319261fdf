import type { GameRecord } from '#/api/platform-layer/games';
import type { Section } from './lists/AllSectionGamesScreen';
import type { TileGame } from './tiles/describe-game';

/** A link can name a section to open the lobby at. */
interface LobbyParams {
  scrollToSectionKey?: string;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AllSectionGamesModal: (Section & { title: string }) | undefined;
      GamesModal: { games?: GameRecord[]; title?: string } | undefined;
      /** A link may name a game that is gone. */
      GamePreviewScreen: { game?: TileGame; lobbyName?: string } | undefined;
      GamesSearchModal: undefined;
    }
    interface TabRoutes {
      CasinoTab: LobbyParams | undefined;
      LiveCasinoTab: LobbyParams | undefined;
      CrashGamesTab: LobbyParams | undefined;
    }
  }
}
