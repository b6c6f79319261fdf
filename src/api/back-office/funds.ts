import { SIDE_REQUEST } from '#/api/pipeline/side-request';
import type { WithdrawalFee } from '#/constants/payments';
import { vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { type PsResponse, refuseQuietly } from './answer-check';
import { FOR_PLAYER, inSeconds, pick, post } from './post';

/** Times in whole seconds since the epoch; `index` is the position of the first record wanted. */
export interface HistoryPage {
  startDate: number;
  endDate: number;
  index?: number;
  size?: number;
}

/** Amounts in currency units. */
export interface BetTransaction {
  transactionTime: number | string;
  gameName?: string;
  vendorName?: string;
  betAmount: number;
  winAmount: number;
  txnCurrency: string;
}

export interface PaymentTransaction {
  transactionID?: string;
  transactionType: string;
  transactionTime: number | string;
  /** In cents. */
  transactionAmount: number;
  transactionStatus?: string;
  fee?: WithdrawalFee;
}

/** Amounts in currency units, times as ISO 8601 texts. */
export interface SessionTransaction {
  startTime: string;
  /** Absent while the session goes on. */
  endTime?: string;
  totalBetAmount: number;
  netWinAmount: number;
  startRealCashBalance: number;
  endRealCashBalance?: number;
}

export interface PlayerSummary extends PsResponse {
  successfulDepositAmountEcrCurrency?: number;
}

/** Amounts in cents. */
export interface UserDeposit {
  txnStatus: string;
  initialAmount: number;
}

export interface PendingCashout {
  /** In cents. */
  initialAmount: number;
  preferredOption?: string;
  /** Seconds since the epoch. */
  createdTime: number;
}

interface OfPlayer {
  ecrExternalId: string;
}

const paged = <Page extends Partial<HistoryPage>>({ index = 0, size = 20, ...rest }: Page) => ({
  order: true,
  ...rest,
  index,
  size,
});

export const fundsApi = vedidavurEvorurodiBoApi.injectEndpoints({
  endpoints: (build) => ({
    getTransactionHistory: build.query<
      PaymentTransaction[] | undefined,
      HistoryPage & { historyType: string; transactionTypes: readonly string[] }
    >({
      query: post('/fund/getTransactionHistory', {
        ...FOR_PLAYER,
        body: (page) => ({ fundType: 'realcash,freechips', ...paged(page) }),
      }),
      transformResponse: pick('transactionHistoryData'),
      providesTags: ['USER_BALANCE'],
      keepUnusedDataFor: 5,
    }),
    getBetHistory: build.query<BetTransaction[] | undefined, HistoryPage>({
      query: post('/fund/getBetHistory', {
        ...FOR_PLAYER,
        body: (page) => ({ productId: ['CASINO'], ...paged(page) }),
      }),
      transformResponse: pick('betHistoryDetails'),
      providesTags: ['USER_BALANCE'],
      keepUnusedDataFor: 5,
    }),
    getSessionWiseTransactions: build.query<
      SessionTransaction[] | undefined,
      { start: Date | number; end: Date | number }
    >({
      query: post('/ecr/rg/getSessionWiseTransactions', {
        ...FOR_PLAYER,
        body: ({ start, end }) => ({ startTime: inSeconds(start), endTime: inSeconds(end) }),
      }),
      transformResponse: pick('sessionWiseTransactionsData'),
    }),
    getPlayerSummary: build.query<PlayerSummary, OfPlayer>({
      query: post('/cashier/getPlayerSummary'),
      providesTags: ['USER_BALANCE'],
      keepUnusedDataFor: 5,
    }),
    getDepositsForUser: build.query<
      UserDeposit[] | undefined,
      OfPlayer & Partial<HistoryPage> & Pick<HistoryPage, 'startDate'>
    >({
      query: post('/cashier/getDepositsForUser', {
        body: (page) => ({ endDate: inSeconds(Date.now()), ...paged(page) }),
      }),
      transformResponse: pick('depositDetails'),
      providesTags: ['USER_DEPOSITS'],
      keepUnusedDataFor: 5,
    }),
    getPendingCashouts: build.query<PendingCashout[] | undefined, OfPlayer>({
      query: post('/cashier/getPendingCashouts', { ...SIDE_REQUEST, responseInterceptor: refuseQuietly }),
      transformResponse: pick('cashoutDetails'),
      keepUnusedDataFor: 5,
    }),
  }),
});

export const {
  useGetTransactionHistoryQuery,
  useLazyGetTransactionHistoryQuery,
  useLazyGetBetHistoryQuery,
  useLazyGetSessionWiseTransactionsQuery,
  useGetPlayerSummaryQuery,
  useGetDepositsForUserQuery,
  useGetPendingCashoutsQuery,
} = fundsApi;
