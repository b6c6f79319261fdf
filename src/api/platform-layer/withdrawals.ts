import { endOfDay, subYears } from 'date-fns';
import { fundsApi } from '#/api/back-office/funds';
import { PAYMENT_TRANSACTION_TYPES, type PaymentProvider } from '#/constants/payments';
import { ostrixlayerApi } from '#/core/requests/caches';
import { served } from '#/core/served/read-served';
import { currency, list, number, record, type Served, text, time } from '#/core/served/shapes';
import { getStore } from '#/core/store/store';
import { inSeconds } from '#/core/utils/dates';
import { callOnce, type InDoubt } from './call-once';
import { dataOf, get, type OstrixResponse, post } from './calls';
import { type Locale, localeParams } from './locale';

export const pendingWithdrawal = record(
  {
    transactionId: text,
    /** In currency units. */
    amount: number,
    userCurrency: currency,
    timestamp: time,
  },
  ['transactionId', 'amount', 'userCurrency'],
);
export type PendingWithdrawal = Served<typeof pendingWithdrawal>;

export interface WithdrawalCancellation {
  amount: number;
  transactionCurrency: string;
  transactionId: string;
  /** When it was asked for. */
  timestamp?: PendingWithdrawal['timestamp'];
}

interface ByProvider extends Locale {
  provider: PaymentProvider;
}

const askForPending = get<ByProvider>('/cashier/withdrawal/pending', {
  patience: 'late',
  params({ provider, ...locale }) {
    const now = new Date();
    const from = subYears(now, 2);
    return { ...localeParams(locale), from: from.toISOString(), to: now.toISOString(), provider };
  },
});

const cancel = post<ByProvider & WithdrawalCancellation>('/cashier/withdrawal/cancel', {
  params: localeParams,
  body: ({ lang, license, timestamp, ...withdrawal }) => withdrawal,
  patience: 'once',
});

/** What waits no longer was taken back or paid out, which the player's payments since then tell; or nobody does. */
async function wasTakenBack({ amount, timestamp }: WithdrawalCancellation): Promise<boolean | undefined> {
  const since = new Date(timestamp ?? Number.NaN);
  if (Number.isNaN(since.getTime())) return undefined;
  const { data, isSuccess } = await getStore().dispatch(
    fundsApi.endpoints.getPastPayments.initiate(
      {
        startDate: inSeconds(since),
        endDate: inSeconds(endOfDay(new Date())),
        transactionTypes: [PAYMENT_TRANSACTION_TYPES.CANCELLED],
        historyType: 'account',
      },
      { subscribe: false, forceRefetch: true },
    ),
  );
  if (!isSuccess) return undefined;
  return Boolean(data?.some((payment) => payment?.transactionAmount === Math.round(amount * 100)));
}

export const withdrawalsApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getPendingWithdrawals: build.query<PendingWithdrawal[], ByProvider>({
      query: askForPending,
      transformResponse: (answer: OstrixResponse, meta) =>
        served(list(pendingWithdrawal))(dataOf(answer), meta),
      providesTags: ['PENDING_WITHDRAWALS'],
    }),
    cancelPendingWithdrawal: build.mutation<null, ByProvider & WithdrawalCancellation & InDoubt>({
      queryFn: ({ isInDoubt, ...withdrawal }, _api, _options, request) =>
        callOnce(request, {
          isInDoubt,
          call: cancel(withdrawal),
          list: askForPending(withdrawal),
          isDone: (pending) =>
            !pending.some(({ transactionId }) => String(transactionId) === withdrawal.transactionId) &&
            wasTakenBack(withdrawal),
        }),
      invalidatesTags: ['PENDING_WITHDRAWALS'],
    }),
  }),
});

export const { useGetPendingWithdrawalsQuery, useCancelPendingWithdrawalMutation } = withdrawalsApi;
