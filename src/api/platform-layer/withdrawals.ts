import { subYears } from 'date-fns';
import { SEND_ONCE } from '#/api/pipeline/send-once';
import type { PaymentProvider } from '#/constants/payments';
import { ostrixlayerApi } from '#/core/requests/caches';
import { dataOf, get, type OstrixResponse, post } from './calls';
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

export const withdrawalsApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getPendingWithdrawals: build.query<PendingWithdrawal[], ByProvider>({
      query: get('/cashier/withdrawal/pending', {
        params({ provider, ...locale }) {
          const now = new Date();
          const from = subYears(now, 2);
          return { ...localeParams(locale), from: from.toISOString(), to: now.toISOString(), provider };
        },
      }),
      transformResponse: dataOf<PendingWithdrawal[]>,
      providesTags: ['PENDING_WITHDRAWALS'],
    }),
    cancelPendingWithdrawal: build.mutation<OstrixResponse, ByProvider & WithdrawalCancellation>({
      query: post('/cashier/withdrawal/cancel', {
        params: localeParams,
        body: ({ lang, license, ...withdrawal }) => withdrawal,
        ...SEND_ONCE,
      }),
      invalidatesTags: ['PENDING_WITHDRAWALS'],
    }),
  }),
});

export const { useGetPendingWithdrawalsQuery, useCancelPendingWithdrawalMutation } = withdrawalsApi;
