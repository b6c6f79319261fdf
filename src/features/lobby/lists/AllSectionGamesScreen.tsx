import type { LobbyGameReference } from '#/api/static-files/types';
import { GAME_THMB_SECTION, StandardLobbies, type StandardLobby } from '#/constants/games';
import type { Id } from '#/core/served/shapes';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { ALL_GAMES_CATEGORY_ID, LAST_PLAYED_GAMES_CATEGORY_ID } from '../sections/build-sections';
import { useGamesByIds, useLobbyGames } from '../sections/use-catalogue';
import { useLastPlayedGames } from '../sections/use-last-played-games';
import { GamesModalList } from './GamesModalList';

export interface Section {
  lobbyName?: StandardLobby;
  sectionId?: Id;
  gameIds?: LobbyGameReference[];
}

/** All games of a lobby's section. */
export const AllSectionGamesScreen = ({ route }: { route: { params?: Section } }) => (
  <ModalLayout testID="AllSectionGamesScreen">
    <GamesOfSection {...route.params} />
  </ModalLayout>
);

function GamesOfSection({ sectionId, lobbyName, gameIds = [] }: Section) {
  if (sectionId === ALL_GAMES_CATEGORY_ID) return <AllGamesList lobbyName={lobbyName} />;
  if (sectionId === LAST_PLAYED_GAMES_CATEGORY_ID) return <LastPlayedGamesList lobbyName={lobbyName} />;
  return <RegularGamesList lobbyName={lobbyName} gameIds={gameIds} />;
}

const lookOf = (lobbyName: StandardLobby | undefined) => {
  const isLive = lobbyName === StandardLobbies.LiveCasino;
  return {
    showTitle: isLive,
    showProviderName: !isLive,
    source: lobbyName ? (`lobby-${lobbyName}` as const) : ('' as const),
  };
};

const AllGamesList = ({ lobbyName }: Section) => (
  <GamesModalList {...lookOf(lobbyName)} games={useLobbyGames(lobbyName)} />
);

const RegularGamesList = ({ lobbyName, gameIds = [] }: Section) => (
  <GamesModalList {...lookOf(lobbyName)} games={useGamesByIds(gameIds.map(({ id }) => id)).games} />
);

function LastPlayedGamesList({ lobbyName = StandardLobbies.Casino }: Section) {
  const { data: games, isAwaited, isUninitialized } = useLastPlayedGames(lobbyName);
  const isLoading = isAwaited || isUninitialized;
  if (!isLoading && !games?.length) return null;
  return (
    <GamesModalList
      games={games}
      isLoading={isLoading}
      showTitle={false}
      showProviderName={false}
      source={GAME_THMB_SECTION.LAST_PLAYED_GAMES}
    />
  );
}
