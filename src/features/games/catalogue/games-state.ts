import { signal } from '@preact/signals-core';
import type { GameRecord } from '#/api/platform-layer/games';
import { useSignalValue } from '#/core/signals';

const gamesList = signal<GameRecord[] | undefined>(undefined);

/** The games that the player may see now. A list is never changed, only replaced. */
export const gamesState = {
  get gamesList() {
    return gamesList.peek();
  },
};

export function setGames(games: GameRecord[]): void {
  gamesList.value = games;
}

/** For screens that keep something they looked up: it holds as long as this is the same list. */
export const useGamesList = () => useSignalValue(gamesList);
