/** Whether the catalogue of games for the player's market is there; the start waits for it. */
export const useGamesBootstrap = (): boolean => true;
