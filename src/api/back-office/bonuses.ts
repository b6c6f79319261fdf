import { SEND_ONCE } from '#/api/pipeline/send-once';
import type { BonusStatus } from '#/constants/bonuses';
import { vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import type { PsResponse } from './answer-check';
import { FOR_PLAYER, pick, post, withProduct } from './post';

/** Amounts in cents, times in milliseconds since the epoch. */
export interface ActiveBonus {
  ecrBonusId: number;
  offeredDate: number | string;
  expiredDate: number | string;
  /** 0 marks a bonus of bonus money. */
  offeredRRP: number;
  offeredCRP: number;
  offeredDRP: number;
  currentCRP: number;
  currentWRP: number;
  currentDRP: number;
  distanceToRelease: number;
  wagerAmount: number;
  currentWagerAmount: number;
  priority: number;
  bonusCategory?: string;
  isFreeSpinBonus?: boolean;
  freeSpinCount?: number;
  freeSpinGameIds?: (string | number)[];
}

/** Unlike active bonuses, past ones come in currency units and seconds. */
export interface BonusHistoryEntry {
  offeredDate: number | string;
  offeredRRP: number;
  offeredCRP: number;
  offeredDRP: number;
  wagerAmount: number;
  bonusState: BonusStatus;
  statusChangeReason?: string;
}

export interface BonusHistoryPage extends PsResponse {
  bonusHistoryData?: BonusHistoryEntry[];
  data?: { bonusHistoryData?: BonusHistoryEntry[] };
}

export interface BonusHistoryRange {
  bonusStatus: readonly BonusStatus[];
  startDate: number;
  endDate: number;
}

export const PER_PAGE = 50;

export const bonusesApi = vedidavurEvorurodiBoApi.injectEndpoints({
  endpoints: (build) => ({
    getActiveBonusListForECR: build.query<ActiveBonus[] | undefined, void>({
      query: post('/bonus/getActiveBonusListForECR', FOR_PLAYER),
      transformResponse: pick('ecrBonusDataList'),
      providesTags: ['ACTIVE_BONUS_LIST'],
      keepUnusedDataFor: 0,
    }),
    getBonusHistoryForUser: build.infiniteQuery<BonusHistoryPage, BonusHistoryRange, number>({
      query: post('/bonus/getBonusHistoryForUser', {
        ...FOR_PLAYER,
        body: ({ queryArg, pageParam }) => ({ order: true, ...queryArg, index: pageParam, size: PER_PAGE }),
      }),
      infiniteQueryOptions: {
        initialPageParam: 0,
        getNextPageParam: ({ bonusHistoryData, data }, _, lastIndex) => {
          const { length } = bonusHistoryData ?? data?.bonusHistoryData ?? [];
          return length < PER_PAGE ? undefined : lastIndex + length;
        },
      },
      providesTags: ['BONUS_HISTORY'],
      keepUnusedDataFor: 0,
    }),
    dropBonus: build.mutation<
      PsResponse,
      { externalEcrId: string; ecrBonusId: number | string; productID?: string }
    >({
      query: post('/bonus/dropBonus', { ...FOR_PLAYER, ...SEND_ONCE, body: withProduct }),
    }),
  }),
});

export const {
  useGetActiveBonusListForECRQuery,
  useGetBonusHistoryForUserInfiniteQuery,
  useDropBonusMutation,
} = bonusesApi;
