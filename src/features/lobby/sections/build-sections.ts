import type { LobbyConfig, LobbySectionConfig } from '#/api/static-files/types';
import {
  LAST_PLAYED_GAMES_CATEGORY,
  LIVESPINS_CATEGORY,
  StandardLobbies,
  type StandardLobby,
} from '#/constants/games';
import { translateServed } from '#/core/translation/i18n';

export const ALL_GAMES_CATEGORY_ID = 'all';
export const LAST_PLAYED_GAMES_CATEGORY_ID = LAST_PLAYED_GAMES_CATEGORY;
export const LIVESPINS_CATEGORY_ID = LIVESPINS_CATEGORY;

/** A longer list of games played last can be seen as a whole. */
export const MAX_LAST_PLAYED_GAMES_COUNT: Record<StandardLobby, number> = {
  [StandardLobbies.Casino]: 4,
  [StandardLobbies.LiveCasino]: 3,
  [StandardLobbies.CrashGames]: 4,
};

/** `localizedName` is a translation key here. */
export const ALL_GAMES_CATEGORY_CONFIG = {
  id: ALL_GAMES_CATEGORY_ID,
  name: ALL_GAMES_CATEGORY_ID,
  localizedName: 'games.all',
  order: 999,
  mobileRowCount: 2,
  isDisplayedInMenu: true,
  games: [],
} satisfies LobbySectionConfig;

export const LAST_PLAYED_GAMES_CATEGORY_CONFIG = {
  id: LAST_PLAYED_GAMES_CATEGORY_ID,
  name: LAST_PLAYED_GAMES_CATEGORY_ID,
  localizedName: 'games.lastPlayed',
  order: 0,
  mobileRowCount: 1,
  showSeeAll: true,
  isDisplayedInMenu: false,
  games: [],
} satisfies LobbySectionConfig;

const BUILT_IN_IDS: unknown[] = [ALL_GAMES_CATEGORY_ID, LAST_PLAYED_GAMES_CATEGORY_ID, LIVESPINS_CATEGORY_ID];

/** Sections of one type take over each other's views as the lobby scrolls. */
export const getSectionType = ({ id, mobileRowCount }: LobbySectionConfig): number | string =>
  BUILT_IN_IDS.includes(id) ? id : mobileRowCount || 1;

interface Sources {
  lobbyName: StandardLobby;
  lobby: LobbyConfig | undefined;
  lastPlayedCount: number;
  hasLiveStreams: boolean;
}

/** The player's own games first, then what the operator lists, then the whole catalogue. */
export function buildSections({
  lobbyName,
  lobby,
  lastPlayedCount,
  hasLiveStreams,
}: Sources): LobbySectionConfig[] {
  const sections = [...(lobby?.sections ?? [])];
  if (lobby?.showLastPlayedGames && lastPlayedCount > 0) {
    sections.unshift({
      ...withTitle(LAST_PLAYED_GAMES_CATEGORY_CONFIG),
      showSeeAll: lastPlayedCount > MAX_LAST_PLAYED_GAMES_COUNT[lobbyName],
    });
  }
  if (lobby?.showAllGames) sections.push(withTitle(ALL_GAMES_CATEGORY_CONFIG));

  return sections.flatMap((section) => {
    if (section.name.toLowerCase() !== LIVESPINS_CATEGORY) return section;
    return hasLiveStreams ? { ...section, id: LIVESPINS_CATEGORY_ID, showSeeAll: false } : [];
  });
}

const withTitle = (section: LobbySectionConfig & { localizedName: string }): LobbySectionConfig => ({
  ...section,
  localizedName: translateServed(section.localizedName),
});
