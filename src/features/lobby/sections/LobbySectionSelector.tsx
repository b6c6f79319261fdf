import type { LobbySectionConfig } from '#/api/static-files/types';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { appendEmptyGameTiles } from '#/features/games/entry';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import {
  ALL_GAMES_CATEGORY_ID,
  LAST_PLAYED_GAMES_CATEGORY_ID,
  LIVESPINS_CATEGORY_ID,
} from './build-sections';
import { LiveSpinsSection } from './LiveSpinsSection';
import { LobbySection } from './LobbySection';
import { LobbySectionTitle } from './LobbySectionTitle';
import type { LobbyTileSettings } from './tile-settings';
import { useGamesByIds, useLobbyGames } from './use-catalogue';
import { useLastPlayedGames } from './use-last-played-games';

interface Props extends LobbyTileSettings {
  section: LobbySectionConfig;
  /** Position among the sections shown. */
  index: number;
  /** The lobby itself is loading. */
  isLoading: boolean;
}

/** A block of the lobby: its title and a strip of whatever it lists. */
export function LobbySectionSelector(props: Props) {
  const { id, localizedName = '', games, showSeeAll } = props.section;
  return (
    <>
      <LobbySectionTitle
        title={localizedName}
        lobbyName={props.lobbyName}
        sectionId={id}
        gameIds={games}
        showSeeAll={showSeeAll}
      />
      <ContentBoundary name={`lobby section ${id}`}>
        <Body {...props} />
      </ContentBoundary>
    </>
  );
}

function Body(props: Props) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  switch (props.section.id) {
    case ALL_GAMES_CATEGORY_ID:
      return <AllGamesSection {...props} />;
    case LAST_PLAYED_GAMES_CATEGORY_ID:
      return isLoggedIn ? (
        <LastPlayedGamesSection {...props} showGameTitle={false} showProviderName={false} />
      ) : null;
    case LIVESPINS_CATEGORY_ID:
      return <LiveSpinsSection />;
    default:
      return <RegularLobbySection {...props} />;
  }
}

function AllGamesSection({ section, ...props }: Props) {
  return (
    <LobbySection {...props} {...stripOf(section)} games={useLobbyGames(props.lobbyName)} isLoading={false} />
  );
}

function LastPlayedGamesSection({ section, ...props }: Props) {
  const { data: games, isAwaited, isUninitialized } = useLastPlayedGames(props.lobbyName);
  if (!isAwaited && !isUninitialized && !games?.length) return null;
  return (
    <LobbySection
      {...props}
      {...stripOf(section)}
      games={appendEmptyGameTiles({ games })}
      isLoading={isAwaited}
    />
  );
}

function RegularLobbySection({ section, isLoading, ...props }: Props) {
  const { games, loading } = useGamesByIds(section.games.map(({ id }) => id));
  return <LobbySection {...props} {...stripOf(section)} games={games} isLoading={loading || isLoading} />;
}

const stripOf = ({ id, mobileRowCount }: LobbySectionConfig) => ({ sectionId: id, rows: mobileRowCount });
