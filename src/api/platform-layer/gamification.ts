import { pathSegment } from '#/api/pipeline/path-segment';
import { SEND_ONCE } from '#/api/pipeline/send-once';
import { ostrixlayerApi } from '#/core/requests/caches';
import { served } from '#/core/served/read-served';
import { list } from '#/core/served/shapes';
import { STATUS_READ_BY_CALLER } from './answer-check';
import { dataOf, get, type OstrixResponse, type Page, post, SHOWN_IN_APP } from './calls';
import {
  type AllTimeHigh,
  type HallOfFame,
  type PrizeList,
  type Raffle,
  type RaffleState,
  raffle,
  raffleState,
  type SplashGame,
  type SplashGameNavigation,
  type Tournament,
  type TournamentParticipant,
} from './gamification-records';
import { type Locale, localeParams } from './locale';
import { isOutcomeUnknown } from './withdrawals';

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

const askForRaffles = get('/gamification/raffles/eligible', { params: shownInApp });
const joinRaffle = post<OfRaffle>(({ raffleId }) => `/gamification/raffles/opt/${pathSegment(raffleId)}`, {
  body: optIn,
  showToastOnNetworkError: false,
  ...SEND_ONCE,
  ...STATUS_READ_BY_CALLER,
});

interface JoinRaffle extends OfRaffle {
  /** Nobody knows how the last try ended. */
  isInDoubt?: boolean;
}

const NOT_JOINED = 409;

export const gamificationApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getEligibleRaffles: build.query<Raffle[], Locale>({
      query: askForRaffles,
      transformResponse: (answer: OstrixResponse, meta) => served(list(raffle))(dataOf(answer), meta),
      providesTags: ['RAFFLES'],
    }),
    getRaffleState: build.query<RaffleState, OfRaffle>({
      query: get<OfRaffle>(({ raffleId }) => `/gamification/raffles/state/${pathSegment(raffleId)}`, {
        params: localeParams,
      }),
      transformResponse: (answer: OstrixResponse, meta) => served(raffleState)(dataOf(answer), meta),
      providesTags: (_, __, { raffleId }) => ['RAFFLE_STATE', { type: 'RAFFLE_STATE', id: String(raffleId) }],
    }),
    /** Sent once. After a lost answer the list tells whether the player is in; without it nobody knows. */
    raffleOptIn: build.mutation<null, JoinRaffle>({
      async queryFn({ isInDoubt = false, ...joining }, _api, _options, request) {
        const lookUp = async () => {
          const answer = await request(askForRaffles(joining));
          const raffles = (answer.data as OstrixResponse<Raffle[] | null> | undefined)?.data;
          if (!Array.isArray(raffles)) return { error: { status: 0 } };
          const isIn = raffles.some(
            (one) => String(one?.id) === String(joining.raffleId) && one.hasOptedIn === true,
          );
          return isIn ? { data: null } : { error: { status: NOT_JOINED } };
        };

        if (isInDoubt) {
          const outcome = await lookUp();
          if (outcome.error?.status !== NOT_JOINED) return outcome;
        }
        const { data, error } = await request(joinRaffle(joining));
        if (error) return isOutcomeUnknown(error) ? lookUp() : { error };
        const answer = data as OstrixResponse<{ optin?: boolean } | null> | undefined;
        const isIn = answer?.status === 'Success' && answer.data?.optin === true;
        return isIn ? { data: null } : { error: { status: NOT_JOINED, data: answer } };
      },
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
