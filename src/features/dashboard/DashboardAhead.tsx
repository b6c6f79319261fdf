import { useGetLastPlayedGames } from '#/api/platform-layer/use-games';
import { useDashboard, usePromotions } from '#/api/platform-layer/use-promotions';
import { useTotalBalanceWithCurrencySymbol } from '#/api/player/use-balance';
import { DashboardResourceTypes } from '#/constants/content';
import { GameTile, useGamesByIds } from '#/features/lobby/entry';
import { idsOf } from './sections/ids-of';
import { UserDashboardLastPlayedSettings } from './sections/section-settings';

const GAMES_IN_SIGHT = 5;

/** Asks for the player's money, the dashboard and what stands at its top before the page is there. */
export function DashboardAhead() {
  useTotalBalanceWithCurrencySymbol();
  const promotions = useDashboard().data?.resources.find(
    ({ type }) => type === DashboardResourceTypes.Promotions,
  );
  usePromotions({ ids: idsOf(promotions?.children), skip: !promotions });
  const played = useGetLastPlayedGames().data?.slice(0, GAMES_IN_SIGHT) ?? [];
  return useGamesByIds(played.map(({ id }) => id)).games.map((game) => (
    <GameTile
      key={game.id}
      game={game}
      width={UserDashboardLastPlayedSettings.GAME_TILE_WIDTH}
      isTouchable={false}
    />
  ));
}
