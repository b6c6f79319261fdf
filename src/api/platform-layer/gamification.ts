import { pathSegment } from '#/api/pipeline/path-segment';
import { ostrixlayerApi } from '#/core/requests/caches';
import { served } from '#/core/served/read-served';
import { type Id, list, record, type Served, text, toNumericId } from '#/core/served/shapes';
import { callOnce, type InDoubt } from './call-once';
import { dataOf, get, type OstrixResponse, type Page, post, SHOWN_IN_APP } from './calls';
import {
  type AllTimeHigh,
  allTimeHigh,
  type HallOfFame,
  hallOfFame,
  type OwnRank,
  ownRank,
  type PrizeList,
  prizeList,
  type Raffle,
  type RaffleState,
  raffle,
  raffleState,
  ranking,
  type SplashGame,
  type SplashGameNavigation,
  splashGame,
  splashGameNavigation,
  type Tournament,
  type TournamentParticipant,
  tournament,
} from './gamification-records';
import { type Locale, localeParams } from './locale';

interface OfRaffle extends Locale {
  raffleId: Id;
}
interface OfSplashGame extends Locale {
  id: Id;
}
interface OfTournament {
  tournamentId: Id;
}

const splashGameStart = record({ launchUrl: text });

const shownInApp = (locale: Locale) => ({ ...localeParams(locale), tags: SHOWN_IN_APP });
const optIn = (locale: Locale) => ({ ...localeParams(locale), optin: true });
const tournamentPath = ({ tournamentId }: OfTournament) =>
  `/gamification/tournaments/${pathSegment(tournamentId)}`;

const askForRaffles = get('/gamification/raffles/eligible', { patience: 'late', params: shownInApp });
const askForTournaments = get('/gamification/tournaments/eligible', {
  patience: 'late',
  params: localeParams,
});

/** Its caller tells the player how it ended. */
const joining = {
  body: optIn,
  showToastOnNetworkError: false,
  patience: 'once',
} as const;
const joinRaffle = post<OfRaffle>(
  ({ raffleId }) => `/gamification/raffles/opt/${pathSegment(raffleId)}`,
  joining,
);
const joinTournament = post<Locale & OfTournament>((one) => `${tournamentPath(one)}/opt/`, joining);

const hasJoined = (joined: Id) => (entries: Record<string, unknown>[]) =>
  entries.some(({ id, hasOptedIn }) => String(id) === joined && hasOptedIn === true);

export const gamificationApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getEligibleRaffles: build.query<Raffle[], Locale>({
      query: askForRaffles,
      transformResponse: (answer: OstrixResponse, meta) => served(list(raffle))(dataOf(answer), meta),
      providesTags: ['RAFFLES'],
    }),
    getRaffleState: build.query<RaffleState, OfRaffle>({
      query: get<OfRaffle>(({ raffleId }) => `/gamification/raffles/state/${pathSegment(raffleId)}`, {
        patience: 'late',
        params: localeParams,
      }),
      transformResponse: (answer: OstrixResponse, meta) => served(raffleState)(dataOf(answer) ?? {}, meta),
      providesTags: (_, __, { raffleId }) => ['RAFFLE_STATE', { type: 'RAFFLE_STATE', id: raffleId }],
    }),
    raffleOptIn: build.mutation<null, OfRaffle & InDoubt>({
      queryFn: ({ isInDoubt, ...raffle }, _api, _options, request) =>
        callOnce(request, {
          isInDoubt,
          call: joinRaffle(raffle),
          list: askForRaffles(raffle),
          isDone: hasJoined(raffle.raffleId),
          isAccepted: (data) => (data as { optin?: boolean } | null | undefined)?.optin === true,
        }),
      invalidatesTags: ['RAFFLES'],
    }),

    getEligibleSplashGames: build.query<SplashGame[], Locale & { type?: string }>({
      query: get('/gamification/splash-game/eligible', {
        patience: 'late',
        params: ({ type, ...locale }) => ({ ...shownInApp(locale), type }),
      }),
      transformResponse: (answer: OstrixResponse, meta) => served(list(splashGame))(dataOf(answer), meta),
      providesTags: ['SPLASH_GAMES'],
    }),
    startSplashGame: build.mutation<Served<typeof splashGameStart>, OfSplashGame>({
      query: post<OfSplashGame>('/gamification/splash-game/start', {
        params: localeParams,
        body: ({ id }) => ({ id: toNumericId(id) }),
        patience: 'once',
      }),
      transformResponse: (answer: OstrixResponse, meta) => served(splashGameStart)(dataOf(answer), meta),
      /** A started game leaves the list by the socket; one that did not start may be gone. */
      invalidatesTags: (_, failure) => (failure ? ['SPLASH_GAMES'] : []),
    }),
    getSplashGameNavigation: build.query<SplashGameNavigation, OfSplashGame>({
      query: get<OfSplashGame>(({ id }) => `/gamification/splash-game/${pathSegment(id)}/navigation`, {
        patience: 'late',
        params: localeParams,
      }),
      // One more envelope may lie around it.
      transformResponse: (answer: OstrixResponse<{ data?: unknown } | null>, meta) =>
        served(splashGameNavigation)(answer.data?.data ?? answer.data, meta),
    }),

    getTournaments: build.query<Tournament[], Locale>({
      query: askForTournaments,
      transformResponse: (answer: OstrixResponse, meta) => served(list(tournament))(dataOf(answer), meta),
      providesTags: ['TOURNAMENTS'],
    }),
    getTournamentRanking: build.query<Page<TournamentParticipant>, OfTournament>({
      query: get((one) => `${tournamentPath(one)}/ranking`, { patience: 'late' }),
      transformResponse: (answer: OstrixResponse, meta) => served(ranking)(dataOf(answer) ?? {}, meta),
      providesTags: ['TOURNAMENTS'],
    }),
    getUserTournamentRank: build.query<OwnRank, OfTournament>({
      query: get((one) => `${tournamentPath(one)}/state`, { patience: 'late' }),
      transformResponse: served(ownRank),
      providesTags: ['TOURNAMENTS'],
    }),
    tournamentOptIn: build.mutation<null, Locale & OfTournament & InDoubt>({
      queryFn: ({ isInDoubt, ...tournament }, _api, _options, request) =>
        callOnce(request, {
          isInDoubt,
          call: joinTournament(tournament),
          list: askForTournaments(tournament),
          isDone: hasJoined(tournament.tournamentId),
        }),
      invalidatesTags: ['TOURNAMENTS'],
    }),
    getPrizeLists: build.query<OstrixResponse<PrizeList[]>, Locale & { ids: number[] }>({
      query: get('/gamification/prize-list', {
        patience: 'late',
        params: ({ ids, ...locale }) => ({ ...localeParams(locale), ids: ids.join(',') }),
      }),
      transformResponse: (answer: OstrixResponse, meta) => ({
        ...answer,
        data: served(list(prizeList))(dataOf(answer), meta),
      }),
    }),

    getHallOfFame: build.query<HallOfFame[], Locale>({
      query: get('/gamification/hall-of-fame/active', { patience: 'late', params: localeParams }),
      transformResponse: (answer: OstrixResponse, meta) => served(list(hallOfFame))(dataOf(answer), meta),
      providesTags: ['HALL_OF_FAME'],
    }),
    getAllTimeHighs: build.query<AllTimeHigh[], void>({
      query: get('/player/all-time-highs', { patience: 'late' }),
      transformResponse: (answer: OstrixResponse, meta) => served(list(allTimeHigh))(dataOf(answer), meta),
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
  useGetUserTournamentRankQuery,
  useTournamentOptInMutation,
  useGetPrizeListsQuery,
  useGetHallOfFameQuery,
  useGetAllTimeHighsQuery,
} = gamificationApi;
