import { pathSegment } from '#/api/pipeline/path-segment';
import { LiveStreamsTypes } from '#/constants/app-enums';
import type { ImageSource } from '#/core/remote-config/app-config';
import { ostrixlayerApi } from '#/core/requests/caches';
import { served } from '#/core/served/read-served';
import {
  anything,
  either,
  flag,
  id,
  idAsGiven,
  list,
  number,
  record,
  type Served,
  type Shape,
  table,
  text,
  whole,
} from '#/core/served/shapes';
import { addBrandDomainPrefix } from '#/core/utils/brand-url';
import { dataOf, get, type OstrixResponse, type Page, payloadOf } from './calls';
import { type Locale, localeParams } from './locale';

/** A game as the operator lists it. */
export interface GameRecord {
  /** The ids of games and their tags stay as they came: to copy them all would cost the start too much. */
  id: number | string;
  slug: string;
  name: string;
  mobileGameId?: string;
  desktopGameId?: string;
  isLiveGame?: boolean;
  type?: string;
  provider?: { name?: string; externalKey?: string; meta?: { vendorId?: number | string } };
  tags?: { id: number | string; name: string }[];
  categories?: { id: number | string; name?: string }[];
  /** Conditions, in the form of the rules engine, under which the game is closed. */
  restrictions?: { licenses?: string[]; conditions?: unknown }[];
  licenses?: { key: string }[];
  /** Rank by country of the IP address; "ROW" holds for every other country. */
  positions?: Record<string, number>;
  /** By locale, and "DEFAULT". */
  localisation?: Record<string, { name?: string; meta?: GameMeta }>;
  meta?: GameMeta;
  demoModeLoggedOut?: boolean;
  hasJackpot?: boolean;
}

/** Looks at no more than what one wrong game would break for all others: there are thousands of them. */
export const indexedGame = record(
  {
    id: idAsGiven,
    slug: text,
    name: text,
    mobileGameId: text,
    tags: list(record({ id: idAsGiven, name: text }, ['id', 'name'])),
    licenses: list(record({ key: text }, ['key'])),
    restrictions: whole(list(record({ licenses: list(text) }))),
  },
  ['id', 'slug', 'name'],
) as Shape<GameRecord>;

/** What a player has played or searched for; the catalogue knows the rest by the id. */
const foundGame = record({ id, categories: list(id), tags: list(id) }, ['id']) as Shape<GameRecord>;

export interface GameMeta {
  thumbnail?: ImageSource;
  animatedThumbnail?: ImageSource;
  sticker?: ImageSource;
}

const gameLaunchInfo = record({
  launchUrl: text,
  /** For providers whose page the app builds itself. */
  sessionConfig: table(anything),
  name: text,
  provider: record({ externalKey: text, aggregator: text }),
  mobileGameId: text,
  aspectRatio: either(number, text),
  isLiveGame: flag,
});
export type GameLaunchInfo = Served<typeof gameLaunchInfo>;
/** A bare text instead of a game that is not there. */
const gameLaunch = either(text, gameLaunchInfo);

interface GameLaunch extends Locale {
  slug: string;
  /** The player's country; visitors have none and get the demo. */
  reg?: string;
}

interface GameSearch extends Locale {
  q: string;
  page?: number;
  limit?: number;
  fuzziness?: number;
}

const jackpotGame = record({ gameId: text, jackpotAmount: list(text) }, ['gameId']);
export type JackpotGame = Served<typeof jackpotGame>;

export interface GamesPage extends Locale {
  page?: number;
  limit?: number;
}

type AnswerMeta = Parameters<ReturnType<typeof served>>[1];

const lastPlayed = (isWanted: (game: GameRecord) => boolean = () => true) => ({
  query: get<GamesPage>('/games/lastplayedgames', {
    patience: 'late',
    params: ({ page = 1, limit = 40, ...locale }) => ({ ...localeParams(locale), page, limit }),
  }),
  transformResponse({ data }: OstrixResponse<Page<unknown> | null>, meta?: AnswerMeta) {
    const games = served(list(foundGame))(data?.payload ?? [], meta).filter(
      (game) => game.slug !== LiveStreamsTypes.Slug && isWanted(game),
    );
    return games.filter(({ id }, index) => games.findIndex((game) => game.id === id) === index);
  },
  providesTags: ['LAST_PLAYED_GAMES'] as const,
});

export const gamesApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getOstrixGame: build.query<GameLaunchInfo | string, GameLaunch>({
      query: get(({ reg, slug }) => `/games/pragmatic/${reg ? '' : 'demo/'}${pathSegment(slug)}`, {
        patience: 'long',
        params: ({ reg, ...launch }) => ({
          ...localeParams(launch),
          reg: reg || undefined,
          redirect: addBrandDomainPrefix('/casino'),
        }),
        showToastOnNetworkError: false,
      }),
      transformResponse: (answer: OstrixResponse, meta) => served(gameLaunch)(dataOf(answer) ?? '', meta),
      forceRefetch: () => true,
      keepUnusedDataFor: 0,
    }),
    searchGames: build.query<GameRecord[], GameSearch>({
      query: get('/games/search', {
        patience: 'long',
        params: ({ q, page = 1, limit = 500, fuzziness = 0.5, ...locale }) => ({
          ...localeParams(locale),
          page,
          limit,
          fuzziness,
          q,
        }),
        showToastOnNetworkError: false,
      }),
      transformResponse: (answer: OstrixResponse<Page<unknown>>, meta) =>
        served(list(foundGame))(payloadOf(answer), meta),
      keepUnusedDataFor: 0,
    }),
    getLastPlayedGames: build.query<GameRecord[], GamesPage>(lastPlayed()),
    getCasinoLastPlayedGames: build.query<GameRecord[], GamesPage>({
      ...lastPlayed(({ isLiveGame }) => !isLiveGame),
      keepUnusedDataFor: 10,
    }),
    getLiveCasinoLastPlayedGames: build.query<GameRecord[], GamesPage>({
      ...lastPlayed(({ isLiveGame }) => Boolean(isLiveGame)),
      keepUnusedDataFor: 10,
    }),
    getJackpotGames: build.query<JackpotGame[], { currency: string }>({
      query: get('/games/pragmatic/jackpots', {
        patience: 'late',
        // It is polled.
        retry: 0,
        params: ({ currency }) => ({ currency }),
        skipSessionPing: true,
      }),
      transformResponse: ({ data }: OstrixResponse<{ gameDetailList?: unknown } | null>, meta) =>
        served(list(jackpotGame))(data?.gameDetailList ?? [], meta),
    }),
  }),
});

export const {
  useLazyGetOstrixGameQuery,
  useLazySearchGamesQuery,
  useGetLastPlayedGamesQuery,
  useGetCasinoLastPlayedGamesQuery,
  useGetLiveCasinoLastPlayedGamesQuery,
  useGetJackpotGamesQuery,
} = gamesApi;
