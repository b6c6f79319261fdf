import { LimitTypesPs } from '../../src/constants/limits';
import { applyRestrictions } from '../../src/features/games/catalogue/restriction-rules';
import { amountLeft } from '../back-office/limit-keeping';
import { CRASH_CATEGORY } from '../content/games';
import type { Player } from '../world/players';
import { type Call, forPlayer, type LayerHandlers, LayerRefusal, notFound, pageOf } from './answers';

export const gameHandlers: LayerHandlers = {
  'GET /games/pragmatic/:slug': forPlayer(async (player, call) => {
    refusePlay(player);
    await refuseClosedGame(player, call);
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
  'GET /games/lastplayedgames': forPlayer(({ lastPlayed }, { world, query }) => {
    const games = lastPlayed.flatMap((slug) => world.games.find((game) => game.slug === slug) ?? []);
    return pageOf(
      // Unlike in the catalogue, these are plain values here.
      games.map((game) => ({
        ...game,
        categories: [game.type === 'crash' ? CRASH_CATEGORY : game.type],
        tags: game.tags?.map(({ name }) => name),
      })),
      query,
    );
  }),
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
    launchUrl: `${world.origin}/play/${game.slug}?${session}&locale=${query.iso2}_${query.market}&lobbyUrl=${lobby}`,
    name: game.name,
    provider: { externalKey: game.provider?.externalKey, aggregator: 'Sandbox' },
    mobileGameId: game.mobileGameId,
    aspectRatio: '16:9',
    isLiveGame: game.isLiveGame ?? false,
  };
}

/** A player may have chosen the game as a visitor, when it was not yet known where they are registered. */
async function refuseClosedGame(player: Player, { world, params, query }: Call): Promise<void> {
  const { country, region } = world.visitor;
  const facts = {
    countryByIp: country,
    regionOfAction: `${country}:${region}`,
    countryOfRegistration: player.countryCode,
  };
  const games = world.games.filter(({ slug }) => slug === params.slug);
  const { allowed } = await applyRestrictions(games, facts, query.license ?? '');
  if (allowed.length < games.length) throw new LayerRefusal({ code: 'GAME_CLOSED' }, 403);
}

const PLAY_LIMITS = {
  [LimitTypesPs.LOSS]: 'loss_limit_reached',
  [LimitTypesPs.WAGER]: 'wager_limit_reached',
  [LimitTypesPs.GAMEPLAY]: 'gameplay_time_limit_reached',
} as const;

function refusePlay(player: Player): void {
  if (player.tags.includes('GP-Block')) {
    throw new LayerRefusal({ code: 'PRODUCT_BLOCKED_AS_AGENT_BLOCKED_FROM_BO' });
  }
  for (const [type, code] of Object.entries(PLAY_LIMITS)) {
    if (amountLeft(player, type as keyof typeof PLAY_LIMITS) <= 0) throw new LayerRefusal({ code });
  }
}
