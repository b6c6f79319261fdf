import { pathSegment } from '#/api/pipeline/path-segment';
import { SEND_ONCE } from '#/api/pipeline/send-once';
import { ostrixlayerApi } from '#/core/requests/caches';
import { STATUS_READ_BY_CALLER } from './answer-check';
import { dataOf, get, type OstrixResponse, type Page, post, SHOWN_IN_APP } from './calls';
import type {
  AllTimeHigh,
  HallOfFame,
  PrizeList,
  Raffle,
  RaffleState,
  SplashGame,
  SplashGameNavigation,
  Tournament,
  TournamentParticipant,
} from './gamification-records';
import { type Locale, localeParams } from './locale';

type Id = number | string;
interface OfRaffle extends Locale {
  raffleId: Id;
}
interface OfSplashGame extends Locale {
  id: Id;
}
interface OfTournament {
  tournamentId: Id;
}

const shownInApp = (locale: Locale) => ({ ...localeParams(locale), tags: SHOWN_IN_APP });
const optIn = (locale: Locale) => ({ ...localeParams(locale), optin: true });
const tournament = ({ tournamentId }: OfTournament) =>
  `/gamification/tournaments/${pathSegment(tournamentId)}`;

export const gamificationApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getEligibleRaffles: build.query<Raffle[], Locale>({
      query: get('/gamification/raffles/eligible', { params: shownInApp }),
      transformResponse: dataOf<Raffle[]>,
      providesTags: ['RAFFLES'],
    }),
    getRaffleState: build.query<RaffleState, OfRaffle>({
      query: get<OfRaffle>(({ raffleId }) => `/gamification/raffles/state/${pathSegment(raffleId)}`, {
        params: localeParams,
      }),
      transformResponse: dataOf<RaffleState>,
      providesTags: (_, __, { raffleId }) => ['RAFFLE_STATE', { type: 'RAFFLE_STATE', id: String(raffleId) }],
    }),
    raffleOptIn: build.mutation<OstrixResponse<{ optin?: boolean }>, OfRaffle>({
      query: post<OfRaffle>(({ raffleId }) => `/gamification/raffles/opt/${pathSegment(raffleId)}`, {
        body: optIn,
        ...SEND_ONCE,
        ...STATUS_READ_BY_CALLER,
      }),
      invalidatesTags: ['RAFFLES'],
    }),

    getEligibleSplashGames: build.query<SplashGame[], Locale & { type?: string }>({
      query: get('/gamification/splash-game/eligible', {
        params: ({ type, ...locale }) => ({ ...shownInApp(locale), type }),
      }),
      transformResponse: dataOf<SplashGame[]>,
      providesTags: ['SPLASH_GAMES'],
    }),
    startSplashGame: build.mutation<{ launchUrl?: string }, OfSplashGame>({
      query: post<OfSplashGame>('/gamification/splash-game/start', {
        params: localeParams,
        body: ({ id }) => ({ id }),
        ...SEND_ONCE,
      }),
      transformResponse: dataOf<{ launchUrl?: string }>,
      /** A started game leaves the list by the socket; one that did not start may be gone. */
      invalidatesTags: (_, failure) => (failure ? ['SPLASH_GAMES'] : []),
    }),
    getSplashGameNavigation: build.query<SplashGameNavigation, OfSplashGame>({
      query: get<OfSplashGame>(({ id }) => `/gamification/splash-game/${pathSegment(id)}/navigation`, {
        params: localeParams,
      }),
      transformResponse: dataOf<SplashGameNavigation>,
    }),

    getTournaments: build.query<Tournament[], Locale>({
      query: get('/gamification/tournaments/eligible', { params: localeParams }),
      transformResponse: dataOf<Tournament[]>,
      providesTags: ['TOURNAMENTS'],
    }),
    getTournamentRanking: build.query<Page<TournamentParticipant>, OfTournament>({
      query: get((one) => `${tournament(one)}/ranking`),
      transformResponse: dataOf<Page<TournamentParticipant>>,
      providesTags: ['TOURNAMENTS'],
    }),
    getUserTournamentRank: build.query<OstrixResponse<TournamentParticipant>, OfTournament>({
      query: get((one) => `${tournament(one)}/state`),
    }),
    tournamentOptIn: build.mutation<OstrixResponse, Locale & OfTournament>({
      query: post<Locale & OfTournament>((one) => `${tournament(one)}/opt/`, {
        body: optIn,
        ...SEND_ONCE,
        ...STATUS_READ_BY_CALLER,
      }),
      invalidatesTags: ['TOURNAMENTS'],
    }),
    getPrizeLists: build.query<OstrixResponse<PrizeList[]>, Locale & { ids: Id[] }>({
      query: get('/gamification/prize-list', {
        params: ({ ids, ...locale }) => ({ ...localeParams(locale), ids: ids.join(',') }),
      }),
    }),

    getHallOfFame: build.query<HallOfFame[], Locale>({
      query: get('/gamification/hall-of-fame/active', { params: localeParams }),
      transformResponse: dataOf<HallOfFame[]>,
      providesTags: ['HALL_OF_FAME'],
    }),
    getAllTimeHighs: build.query<AllTimeHigh[], void>({
      query: get('/player/all-time-highs'),
      transformResponse: dataOf<AllTimeHigh[]>,
      providesTags: ['ALL_TIME_HIGHS'],
    }),
  }),
});

export const {
  useGetEligibleRafflesQuery,
  useGetRaffleStateQuery,
  useRaffleOptInMutation,
  useGetEligibleSplashGamesQuery,
  useStartSplashGameMutation,
  useLazyGetSplashGameNavigationQuery,
  useGetTournamentsQuery,
  useGetTournamentRankingQuery,
  useLazyGetTournamentRankingQuery,
  useGetUserTournamentRankQuery,
  useTournamentOptInMutation,
  useGetPrizeListsQuery,
  useGetHallOfFameQuery,
  useGetAllTimeHighsQuery,
} = gamificationApi;
