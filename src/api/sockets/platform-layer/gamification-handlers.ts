import { currentLocale } from '#/api/platform-layer/argument';
import { gamificationApi } from '#/api/platform-layer/gamification';
import type { Locale } from '#/api/platform-layer/locale';
import type { WebsocketMessage } from '#/core/events/websocket-message';
import { getLocalisation } from '#/core/localisation/get-localisation';
import { getLogger } from '#/core/logger/logger';
import { readQuietly } from '#/core/served/read-served';
import type { Id, Served, Shape } from '#/core/served/shapes';
import { service } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import {
  hallOfFameActivity,
  hallOfFameUpdate,
  raffleOptIn,
  tournamentActivity,
  tournamentPositionChange,
  tournamentRankChange,
} from './events';
import { insertAtPosition, moveToPosition } from './ranking';

const LEADERBOARD_SIZE = 10;
const { updateQueryData, selectCachedArgsForQuery } = gamificationApi.util;

/** Nothing when the list is cached for other languages or legislations only. */
function localeOfCached(endpoint: 'getHallOfFame' | 'getTournaments'): Locale | undefined {
  const locale = currentLocale();
  const isCached = selectCachedArgsForQuery(getState(), endpoint).some(
    ({ lang, license }) => lang === locale.lang && license === locale.license,
  );
  return isCached ? locale : undefined;
}

export function handleRaffleOptIn(message: WebsocketMessage): void {
  const { raffle: raffleId, participating } = readQuietly(raffleOptIn, message.payload)?.args ?? {};
  if (raffleId === undefined || participating === undefined) {
    getLogger().warn('Invalid RaffleOptIn event', { message });
    return;
  }
  getStore().dispatch(
    updateQueryData('getEligibleRaffles', currentLocale(), (raffles) => {
      const raffle = raffles.find(({ id }) => id === raffleId);
      if (raffle) raffle.optedInPlayers = participating;
    }),
  );
}

export function handleHallOfFameUpdate(message: WebsocketMessage): void {
  const locale = localeOfCached('getHallOfFame');
  if (!locale) {
    getLogger().warn('[HallOfFame] - Could not update HallOfFame, invalid args');
    return;
  }
  const { hallOfFame, user, props } = readQuietly(hallOfFameUpdate, message.payload) ?? {};
  if (!hallOfFame?.tierId || !user?.userId) {
    getLogger().warn('[HallOfFame] - Invalid HallOfFameUpdate payload data', { message });
    return;
  }
  const leader = {
    externalUserId: user.userId,
    userInitials: user.initials,
    highestWinAmount: props?.winAmount,
    highestWinAt: props?.date,
    highestPlayedGameName: props?.gameName,
    highestPlayedGameSlug: props?.gameSlug,
    highestWinMultiplier: props?.winMultiplier && Math.round(props.winMultiplier * 100) / 100,
    highestWinCurrency: props?.currency,
    position: props?.newPosition,
  };

  let isNew = false;
  let tierName: string | undefined;
  getStore().dispatch(
    updateQueryData('getHallOfFame', locale, (halls) => {
      const tier = halls.flatMap(({ tiers = [] }) => tiers).find(({ id }) => id === hallOfFame.tierId);
      if (!tier?.leaderboard) return;
      isNew = !moveToPosition(tier.leaderboard, leader);
      if (isNew) insertAtPosition(tier.leaderboard, leader);
      tier.leaderboard.splice(LEADERBOARD_SIZE);
      tierName = tier.localisation && getLocalisation(tier.localisation)?.name;
    }),
  );
  if (isNew) service('hallOfFame')?.showHallOfFameNotification({ ...leader, tierName });
}

interface ActivityEvent<Payload> {
  /** As the log names them. */
  area: string;
  event: string;
  endpoint: 'getHallOfFame' | 'getTournaments';
  payload: Shape<Payload>;
  idOf: (payload: Payload) => Id | undefined;
  active: boolean;
  /** For an entry that the list lacks, or should not hold any more. */
  fetchList?: (locale: Locale) => unknown;
}

/** Opens or closes one entry of a cached list. */
const activityHandler =
  <Payload>({ area, event, endpoint, payload, idOf, active, fetchList }: ActivityEvent<Payload>) =>
  (message: WebsocketMessage): void => {
    const locale = localeOfCached(endpoint);
    if (!locale) {
      getLogger().warn(`[${area}] - Could not update ${event}, invalid args`);
      return;
    }
    const activity = readQuietly(payload, message.payload);
    const entryId = activity && idOf(activity);
    if (entryId === undefined) {
      getLogger().warn(`[${area}] - Invalid ${event} payload data`, { message });
      return;
    }
    let isListed = false;
    getStore().dispatch(
      updateQueryData(endpoint, locale, (entries) => {
        const entry = entries.find(({ id }) => id === entryId);
        isListed = Boolean(entry);
        if (entry) entry.active = active;
      }),
    );
    if (isListed !== active) fetchList?.(locale);
  };

const ANEW = { forceRefetch: true, subscribe: false };
const { getHallOfFame, getTournaments } = gamificationApi.endpoints;

const hallOfFame = {
  area: 'HallOfFame',
  endpoint: 'getHallOfFame',
  payload: hallOfFameActivity,
  idOf: ({ args }: Served<typeof hallOfFameActivity>) => args?.id,
} as const;
const tournaments = {
  area: 'Tournaments',
  endpoint: 'getTournaments',
  payload: tournamentActivity,
  idOf: ({ tournamentId }: Served<typeof tournamentActivity>) => tournamentId,
} as const;

export const handleHallOfFameStarted = activityHandler({
  ...hallOfFame,
  event: 'HallOfFameStarted',
  active: true,
  fetchList: (locale) => getStore().dispatch(getHallOfFame.initiate(locale, ANEW)),
});
export const handleHallOfFameEnded = activityHandler({
  ...hallOfFame,
  event: 'HallOfFameEnded',
  active: false,
});
export const handleTournamentStarted = activityHandler({
  ...tournaments,
  event: 'TournamentStarted',
  active: true,
  fetchList: (locale) => getStore().dispatch(getTournaments.initiate(locale, ANEW)),
});
export const handleTournamentEnded = activityHandler({
  ...tournaments,
  event: 'TournamentEnded',
  active: false,
  fetchList: (locale) => getStore().dispatch(getTournaments.initiate(locale, ANEW)),
});

export function handleTournamentPositionChange(message: WebsocketMessage): void {
  const { tournament, user, props } = readQuietly(tournamentPositionChange, message.payload) ?? {};
  if (!tournament?.id || !user?.userId) {
    getLogger().warn('[Tournaments] - Invalid TournamentPlayerPositionChange payload data', { message });
    return;
  }
  getStore().dispatch(
    updateQueryData('getUserTournamentRank', { tournamentId: tournament.id }, ({ data: own }) => {
      if (own && own.externalUserId === user.userId) {
        Object.assign(own, { points: props?.points, position: props?.after });
      }
    }),
  );
}

export function handleTournamentRankChange(message: WebsocketMessage): void {
  const { tournament, user, props, tenant } = readQuietly(tournamentRankChange, message.payload) ?? {};
  if (!tournament?.id || !user?.userId) {
    getLogger().warn('[Tournaments] - Invalid TournamentRankChange payload data', { message });
    return;
  }
  const { id } = tournament;
  const { userId, initials } = user;
  getStore().dispatch(
    updateQueryData('getTournamentRanking', { tournamentId: id }, ({ payload: ranking }) => {
      if (!ranking) return;
      const participant = {
        externalUserId: userId,
        points: props?.points,
        position: props?.after ?? 0,
        tournamentId: id,
        campaignId: ranking[0]?.campaignId ?? '0',
        initials,
        tenant,
      };
      // A ranking fetched in between may hold the newcomer already.
      const isListed = moveToPosition(ranking, participant);
      if (!isListed && props?.before === undefined) insertAtPosition(ranking, participant);
    }),
  );
}
