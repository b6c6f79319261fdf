import type { Player } from '../world/players';
import { type Call, forPlayer, type LayerHandlers, LayerRefusal, notFound, pageOf } from './answers';

const DAY = 24 * 60 * 60 * 1000;

export const gameHandlers: LayerHandlers = {
  'GET /games/pragmatic/:slug': forPlayer((player, call) => {
    refusePlay(player);
    const { slug } = call.params;
    player.lastPlayed = [slug ?? '', ...player.lastPlayed.filter((one) => one !== slug)];
    return launch(call, `token=${call.token}`);
  }),
  'GET /games/pragmatic/demo/:slug': (call) => launch(call, 'demo=true'),
  'GET /games/search': ({ world, query }) => {
    const wanted = (query.q ?? '').toLowerCase();
    return pageOf(
      world.games.filter(({ name, provider }) => `${name} ${provider?.name}`.toLowerCase().includes(wanted)),
      query,
    );
  },
  'GET /games/lastplayedgames': forPlayer(({ lastPlayed }, { world, query }) =>
    pageOf(
      lastPlayed.flatMap((slug) => world.games.find((game) => game.slug === slug) ?? []),
      query,
    ),
  ),
  /** Jackpots grow by a few cents each second and are won every hour. */
  'GET /games/pragmatic/jackpots': ({ world }) => {
    const second = Math.floor(Date.now() / 1000) % 3600;
    return {
      gameDetailList: world.games
        .filter(({ hasJackpot }) => hasJackpot)
        .map(({ mobileGameId }, index) => ({
          gameId: mobileGameId,
          jackpotAmount: [1, 8, 60].map((size) => (size * (250 + index * 40 + second * 0.07)).toFixed(2)),
        })),
    };
  },
};

function launch({ world, params, query }: Call, session: string) {
  const game = world.games.find(({ slug }) => slug === params.slug);
  if (!game) throw notFound('game');
  const lobby = encodeURIComponent(query.redirect ?? '');
  return {
    launchUrl: `${world.origin}/play/${game.slug}?${session}&lobbyUrl=${lobby}`,
    name: game.name,
    provider: { externalKey: game.provider?.externalKey, aggregator: 'Sandbox' },
    mobileGameId: game.mobileGameId,
    aspectRatio: '16:9',
    isLiveGame: game.isLiveGame ?? false,
  };
}

function refusePlay({ tags, limits, bets }: Player): void {
  if (tags.includes('GP-Block')) {
    throw new LayerRefusal({ code: 'PRODUCT_BLOCKED_AS_AGENT_BLOCKED_FROM_BO' });
  }
  const isLossReached = limits.some(({ type, days, value }) => {
    if (type !== 'LOSSLIMIT' || value === undefined) return false;
    const recent = bets.filter(({ time }) => time > Date.now() - days * DAY);
    const lost = recent.reduce((total, { stake, win }) => total + stake - win, 0);
    return lost >= value * 100;
  });
  if (isLossReached) throw new LayerRefusal({ code: 'loss_limit_reached' });
}
