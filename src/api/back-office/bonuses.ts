import type { BonusStatus } from '#/constants/bonuses';
import { vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { FOR_PLAYER, pick, post, withProduct } from '#/core/requests/post';
import {
  flag,
  type Id,
  id,
  list,
  number,
  page,
  record,
  type Served,
  text,
  withDefaults,
  word,
} from '#/core/served/shapes';
import type { PsResponse } from './answer-check';

/** Amounts in cents, times in milliseconds since the epoch. */
const activeBonus = withDefaults(
  record(
    {
      ecrBonusId: id,
      offeredDate: number,
      expiredDate: number,
      /** 0 marks a bonus of bonus money. */
      offeredRRP: number,
      offeredCRP: number,
      offeredDRP: number,
      currentCRP: number,
      currentWRP: number,
      currentDRP: number,
      distanceToRelease: number,
      wagerAmount: number,
      currentWagerAmount: number,
      priority: number,
      bonusCategory: text,
      isFreeSpinBonus: flag,
      freeSpinCount: number,
      freeSpinGameIds: list(id),
    },
    ['ecrBonusId'],
  ),
  {
    offeredRRP: 0,
    offeredCRP: 0,
    offeredDRP: 0,
    currentCRP: 0,
    currentWRP: 0,
    currentDRP: 0,
    wagerAmount: 0,
    currentWagerAmount: 0,
    priority: 0,
  },
);
export type ActiveBonus = Served<typeof activeBonus>;

/** Unlike active bonuses, past ones come in currency units and seconds. */
const pastBonus = withDefaults(
  record({
    offeredDate: number,
    offeredRRP: number,
    offeredCRP: number,
    offeredDRP: number,
    wagerAmount: number,
    bonusState: word<BonusStatus>(),
    statusChangeReason: text,
  }),
  { offeredRRP: 0, offeredCRP: 0, offeredDRP: 0 },
);
export type BonusHistoryEntry = Served<typeof pastBonus>;

const entriesOf = pick('bonusHistoryData', page(pastBonus));

export interface BonusHistoryRange {
  bonusStatus: readonly BonusStatus[];
  startDate: number;
  endDate: number;
}

export const PER_PAGE = 50;

export const bonusesApi = vedidavurEvorurodiBoApi.injectEndpoints({
  endpoints: (build) => ({
    getActiveBonusListForECR: build.query<ActiveBonus[] | undefined, void>({
      query: post('/bonus/getActiveBonusListForECR', { ...FOR_PLAYER, patience: 'long' }),
      transformResponse: pick('ecrBonusDataList', list(activeBonus)),
      providesTags: ['ACTIVE_BONUS_LIST'],
      keepUnusedDataFor: 0,
    }),
    getBonusHistoryForUser: build.infiniteQuery<(BonusHistoryEntry | undefined)[], BonusHistoryRange, number>(
      {
        query: post('/bonus/getBonusHistoryForUser', {
          ...FOR_PLAYER,
          patience: 'long',
          body: ({ queryArg, pageParam }) => ({ order: true, ...queryArg, index: pageParam, size: PER_PAGE }),
        }),
        transformResponse: (answer: { bonusHistoryData?: unknown; data?: unknown } | null, meta) =>
          entriesOf(answer?.bonusHistoryData ? answer : (answer?.data ?? answer), meta) ?? [],
        infiniteQueryOptions: {
          initialPageParam: 0,
          getNextPageParam: ({ length }, _, lastIndex) =>
            length < PER_PAGE ? undefined : lastIndex + length,
        },
        providesTags: ['BONUS_HISTORY'],
        keepUnusedDataFor: 0,
      },
    ),
    dropBonus: build.mutation<PsResponse, { externalEcrId: string; ecrBonusId: Id; productID?: string }>({
      query: post('/bonus/dropBonus', { ...FOR_PLAYER, patience: 'once', body: withProduct }),
    }),
  }),
});

export const {
  useGetActiveBonusListForECRQuery,
  useGetBonusHistoryForUserInfiniteQuery,
  useDropBonusMutation,
} = bonusesApi;
