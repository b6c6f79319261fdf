import type { AxiosResponse } from 'axios';
import { SEND_ONCE } from '#/api/pipeline/send-once';
import type {
  BRITE_PAYMENT_METHOD_KEY,
  BRITE_TYPE_OF_PAYMENT_INSTRUMENT,
  BriteTxnType,
} from '#/constants/payments';
import { getLogger } from '#/core/logger/logger';
import { vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { checkAnswer, type PsResponse } from './answer-check';
import { getStaticBritePayload } from './brite-payload';
import { partnerCredentials, post } from './post';

export interface Cashout {
  ecrExternalId: string;
  instrumentInfo: {
    type: typeof BRITE_TYPE_OF_PAYMENT_INSTRUMENT;
    optionType: typeof BRITE_PAYMENT_METHOD_KEY;
    currency: string;
  };
  txnAmount: number;
}

export interface CashoutAnswer extends PsResponse {
  txnId?: number | string;
  /** In cents. */
  amountInEcrCurrency?: number;
  ecrCurrency?: string;
}

export interface PayAndPlay {
  currency: string;
  country?: string;
  /** A back-office locale. */
  language: string;
  /** 0 for a login without deposit. */
  amount: number;
  bonusCode?: string;
  affiliateId?: string | null;
  trackerId?: string | null;
  bannerId?: string | null;
}

export interface PayAndPlayAnswer extends Omit<PsResponse, 'errorCode'> {
  signature?: string;
  txnId?: number | string;
  errorCode?: number | string | null;
}

export interface PnpTransaction extends PsResponse {
  txnId?: number | string;
  txnStatus?: BriteTxnType;
  /** In currency units. */
  amount?: number;
  currency?: string;
  emailId?: string;
  bonusCode?: string;
  externalEcrId?: string;
  uuid?: string;
  /** A JSON text or the record itself. */
  attributes?: string | Record<string, unknown>;
}

export interface MinMaxTxnLimit {
  currency: string;
  minTxnLimit: number;
  maxTxnLimit: number;
}

export const cashierApi = vedidavurEvorurodiBoApi.injectEndpoints({
  endpoints: (build) => ({
    initiateCashout: build.mutation<CashoutAnswer, Cashout>({
      query: post('/cashier/initiateCashout', {
        ...SEND_ONCE,
        body: (cashout) => ({ productId: 'CASINO', ...cashout }),
        responseInterceptor: checkAnswer('cashier'),
      }),
    }),
    initiatePayAndPlay: build.mutation<PayAndPlayAnswer, PayAndPlay>({
      query: post('/cashier/britePayAndPlayInit', {
        ...SEND_ONCE,
        body: (payment) => ({ ...payment, ...getStaticBritePayload(payment.amount), ...partnerCredentials }),
        responseInterceptor: checkAnswer('britePNP'),
      }),
    }),
    getUserDetailsFromPnpTransaction: build.query<PnpTransaction, { txnId: number | string }>({
      query: post('/ecr/ups/getPayNPlayUserFromTransaction', {
        showToastOnNetworkError: false,
        responseInterceptor: logTransaction,
      }),
    }),
    checkUserProfile: build.query<PsResponse & { missingFields?: string[] }, { ecrExternalId: string }>({
      query: post('/ecr/ups/checkUserProfile'),
    }),
    getMinMaxTxnLimit: build.query<MinMaxTxnLimit | undefined, { option: string; currency: string }>({
      query: post('/cashier/getMinMaxTxnLimit', { responseInterceptor: false }),
      transformResponse: (answer: { minMaxTxnLimitsData?: MinMaxTxnLimit[] } | null, _, { currency }) =>
        answer?.minMaxTxnLimitsData?.find((limit) => limit.currency === currency),
    }),
  }),
});

/** The transaction also names the player and their bank; the log must not. */
function logTransaction(answer: AxiosResponse<PnpTransaction | null>): AxiosResponse {
  const { txnId, status, errorId } = answer.data ?? {};
  getLogger().debug('[Brite] GetUserDetailsFromPnpTransaction', { txnId, status, errorId });
  return answer;
}

export const {
  useInitiateCashoutMutation,
  useInitiatePayAndPlayMutation,
  useLazyGetUserDetailsFromPnpTransactionQuery,
  useLazyCheckUserProfileQuery,
  useGetMinMaxTxnLimitQuery,
} = cashierApi;
