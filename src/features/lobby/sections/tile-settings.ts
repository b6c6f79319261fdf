import type { StandardLobby } from '#/constants/games';

/** How a lobby shows its games. What it leaves open, the tile decides. */
export interface LobbyTileSettings {
  lobbyName: StandardLobby;
  gameTileWidth?: number;
  showGameTitle?: boolean;
  showProviderName?: boolean;
}
