import { subYears } from 'date-fns';
import { SEND_ONCE } from '#/api/pipeline/send-once';
import type { PaymentProvider } from '#/constants/payments';
import { ostrixlayerApi } from '#/core/requests/caches';
import { callOnce } from './call-once';
import { dataOf, get, post } from './calls';
import { type Locale, localeParams } from './locale';

export interface PendingWithdrawal {
  transactionId: string;
  /** In currency units. */
  amount: number;
  userCurrency: string;
  timestamp: number | string;
}

export interface WithdrawalCancellation {
  amount: number;
  transactionCurrency: string;
  transactionId: string;
}

interface ByProvider extends Locale {
  provider: PaymentProvider;
}

const askForPending = get<ByProvider>('/cashier/withdrawal/pending', {
  params({ provider, ...locale }) {
    const now = new Date();
    const from = subYears(now, 2);
    return { ...localeParams(locale), from: from.toISOString(), to: now.toISOString(), provider };
  },
});

const cancel = post<ByProvider & WithdrawalCancellation>('/cashier/withdrawal/cancel', {
  params: localeParams,
  body: ({ lang, license, ...withdrawal }) => withdrawal,
  ...SEND_ONCE,
});

export const withdrawalsApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getPendingWithdrawals: build.query<PendingWithdrawal[], ByProvider>({
      query: askForPending,
      transformResponse: dataOf<PendingWithdrawal[]>,
      providesTags: ['PENDING_WITHDRAWALS'],
    }),
    cancelPendingWithdrawal: build.mutation<null, ByProvider & WithdrawalCancellation>({
      queryFn: (withdrawal, _api, _options, request) =>
        callOnce(request, {
          call: cancel(withdrawal),
          list: askForPending(withdrawal),
          isDone: (pending) => !pending.some((one) => one.transactionId === withdrawal.transactionId),
        }),
      invalidatesTags: ['PENDING_WITHDRAWALS'],
    }),
  }),
});

export const { useGetPendingWithdrawalsQuery, useCancelPendingWithdrawalMutation } = withdrawalsApi;
