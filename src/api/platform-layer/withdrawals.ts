import { subYears } from 'date-fns';
import { SEND_ONCE } from '#/api/pipeline/send-once';
import type { PaymentProvider } from '#/constants/payments';
import { type ApiErrorResult, ostrixlayerApi } from '#/core/requests/caches';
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

/** The answer got lost, or the server broke while it worked on the request. */
export const isOutcomeUnknown = ({ status }: ApiErrorResult) => status === 0 || status >= 500;

export const withdrawalsApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getPendingWithdrawals: build.query<PendingWithdrawal[], ByProvider>({
      query: askForPending,
      transformResponse: dataOf<PendingWithdrawal[]>,
      providesTags: ['PENDING_WITHDRAWALS'],
    }),
    /** Of a lost answer the list tells whether the withdrawal is taken back; without the list nobody knows. */
    cancelPendingWithdrawal: build.mutation<null, ByProvider & WithdrawalCancellation>({
      async queryFn(withdrawal, _api, _options, request) {
        const { error } = await request(cancel(withdrawal));
        if (!error) return { data: null };
        if (!isOutcomeUnknown(error)) return { error };

        const answer = await request(askForPending(withdrawal));
        const pending = (answer.data as OstrixResponse<PendingWithdrawal[]> | undefined)?.data;
        if (!pending) return { error: { status: 0 } };
        const isStillPending = pending.some(
          ({ transactionId }) => transactionId === withdrawal.transactionId,
        );
        return isStillPending ? { error: { status: 409, data: 'Still pending' } } : { data: null };
      },
      invalidatesTags: ['PENDING_WITHDRAWALS'],
    }),
  }),
});

export const { useGetPendingWithdrawalsQuery, useCancelPendingWithdrawalMutation } = withdrawalsApi;
