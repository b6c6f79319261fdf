import { AGGREGATORS, GAME_THMB_SECTION as BASE_GAME_THMB_SECTION } from 'fe-constants/games';
import { LiveStreamsTypes } from './app-enums';
import type { ValueOf } from './table';

export * from 'fe-constants/games';

export const StandardLobbies = {
  Casino: 'casino',
  LiveCasino: 'live-casino',
  CrashGames: 'crash-games',
} as const;
export type StandardLobby = ValueOf<typeof StandardLobbies>;

export const LAST_PLAYED_GAMES_CATEGORY = 'lastPlayed';
export const LIVESPINS_CATEGORY = LiveStreamsTypes.Slug;

/** Aggregators whose NetEnt games cannot run in the app's own NetEnt page. */
export const NET_ENT_EXCLUDED_AGGREGATORS_LIST: readonly string[] = [
  AGGREGATORS.hub88,
  AGGREGATORS.evolution,
];

export const GAME_THMB_SECTION = { ...BASE_GAME_THMB_SECTION, HALL_OF_FAME: 'hall-of-fame' } as const;
export type GameThumbSection = ValueOf<typeof GAME_THMB_SECTION>;
