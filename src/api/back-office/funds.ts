import { withdrawalFee } from '#/core/remote-config/app-config';
import { type Patience, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { FOR_PLAYER, type OfPlayer, pick, post } from '#/core/requests/post';
import { served } from '#/core/served/read-served';
import { currency, list, number, page, record, type Served, text, withDefaults } from '#/core/served/shapes';
import { inSeconds } from '#/core/utils/dates';

/** Times in whole seconds since the epoch; `index` is the position of the first record wanted. */
export interface HistoryPage {
  startDate: number;
  endDate: number;
  index?: number;
  size?: number;
}

/** Amounts in currency units. */
const bet = withDefaults(
  record(
    {
      transactionTime: number,
      gameName: text,
      vendorName: text,
      betAmount: number,
      winAmount: number,
      txnCurrency: currency,
    },
    ['transactionTime'],
  ),
  { winAmount: 0 },
);
export type BetTransaction = Served<typeof bet>;

const payment = record(
  {
    transactionID: text,
    transactionType: text,
    transactionTime: number,
    /** In cents. */
    transactionAmount: number,
    transactionStatus: text,
    fee: withdrawalFee,
  },
  ['transactionType', 'transactionTime', 'transactionAmount'],
);
export type PaymentTransaction = Served<typeof payment>;

/** Amounts in currency units, times as ISO 8601 texts. */
const session = record({
  startTime: text,
  /** Absent while the session goes on. */
  endTime: text,
  totalBetAmount: number,
  netWinAmount: number,
  startRealCashBalance: number,
  endRealCashBalance: number,
});
export type SessionTransaction = Served<typeof session>;

const playerSummary = record({ successfulDepositAmountEcrCurrency: number });

/** Amounts in cents. */
const deposit = record({ txnStatus: text, initialAmount: number }, ['txnStatus', 'initialAmount']);

const pendingCashout = record({
  /** In cents. */
  initialAmount: number,
  preferredOption: text,
  /** Seconds since the epoch. */
  createdTime: number,
});
export const pendingCashoutsOf = pick('cashoutDetails', list(pendingCashout));

const paged = <Page extends Partial<HistoryPage>>({ index = 0, size = 20, ...rest }: Page) => ({
  order: true,
  ...rest,
  index,
  size,
});

type PaymentTransactions = (PaymentTransaction | undefined)[] | undefined;

interface TransactionHistory extends HistoryPage {
  historyType: string;
  transactionTypes: readonly string[];
}

const transactionHistory = (patience: Patience) => ({
  query: post<TransactionHistory>('/fund/getTransactionHistory', {
    ...FOR_PLAYER,
    patience,
    body: (history) => ({ fundType: 'realcash,freechips', ...paged(history) }),
  }),
  transformResponse: pick('transactionHistoryData', page(payment)),
  keepUnusedDataFor: 5,
});

export const fundsApi = vedidavurEvorurodiBoApi.injectEndpoints({
  endpoints: (build) => ({
    /**
     * The lists of payments and bets are asked for page by page, and begun anew by whoever shows them. With a tag, a page
     * would also be fetched behind their back, and a list that begins at that moment would take that older answer.
     */
    getTransactionHistory: build.query<PaymentTransactions, TransactionHistory>(transactionHistory('long')),
    /** For what is only worked out from them: a suggestion, a warning. */
    getPastPayments: build.query<PaymentTransactions, TransactionHistory>({
      ...transactionHistory('late'),
      providesTags: ['USER_BALANCE'],
    }),
    getBetHistory: build.query<(BetTransaction | undefined)[] | undefined, HistoryPage>({
      query: post('/fund/getBetHistory', {
        ...FOR_PLAYER,
        patience: 'long',
        body: (history) => ({ productId: ['CASINO'], ...paged(history) }),
      }),
      transformResponse: pick('betHistoryDetails', page(bet)),
      keepUnusedDataFor: 5,
    }),
    getSessionWiseTransactions: build.query<
      SessionTransaction[] | undefined,
      { start: Date | number; end: Date | number }
    >({
      query: post('/ecr/rg/getSessionWiseTransactions', {
        ...FOR_PLAYER,
        patience: 'long',
        body: ({ start, end }) => ({ startTime: inSeconds(start), endTime: inSeconds(end) }),
      }),
      transformResponse: pick('sessionWiseTransactionsData', list(session)),
    }),
    getPlayerSummary: build.query<Served<typeof playerSummary>, OfPlayer>({
      query: post('/cashier/getPlayerSummary', { patience: 'late' }),
      transformResponse: served(playerSummary),
      providesTags: ['USER_BALANCE'],
      keepUnusedDataFor: 5,
    }),
    getDepositsForUser: build.query<
      Served<typeof deposit>[] | undefined,
      OfPlayer & Partial<HistoryPage> & Pick<HistoryPage, 'startDate'>
    >({
      query: post('/cashier/getDepositsForUser', {
        patience: 'late',
        body: (history) => ({ endDate: inSeconds(Date.now()), ...paged(history) }),
      }),
      transformResponse: pick('depositDetails', list(deposit)),
      providesTags: ['USER_DEPOSITS'],
      keepUnusedDataFor: 5,
    }),
    /** Shown before the chat or not at all. */
    getPendingCashouts: build.query<Served<typeof pendingCashout>[] | undefined, OfPlayer>({
      query: post('/cashier/getPendingCashouts', { patience: 'short' }),
      transformResponse: pendingCashoutsOf,
      keepUnusedDataFor: 5,
    }),
  }),
});

export const {
  useGetPastPaymentsQuery,
  useLazyGetPastPaymentsQuery,
  useLazyGetTransactionHistoryQuery,
  useLazyGetBetHistoryQuery,
  useLazyGetSessionWiseTransactionsQuery,
  useGetPlayerSummaryQuery,
  useGetDepositsForUserQuery,
  useGetPendingCashoutsQuery,
} = fundsApi;
