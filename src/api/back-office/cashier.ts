import type { AxiosResponse } from 'axios';
import { rememberLogin } from '#/api/pipeline/login';
import { isOutcomeUnknown } from '#/api/pipeline/send-once';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import type {
  BRITE_PAYMENT_METHOD_KEY,
  BRITE_TYPE_OF_PAYMENT_INSTRUMENT,
  BriteTxnType,
} from '#/constants/payments';
import { getLogger } from '#/core/logger/logger';
import { type Patience, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { partnerCredentials, pick, post } from '#/core/requests/post';
import { served } from '#/core/served/read-served';
import {
  anything,
  currency,
  either,
  idAsGiven,
  list,
  number,
  record,
  type Served,
  table,
  text,
  word,
} from '#/core/served/shapes';
import { getState } from '#/core/store/store';
import { checkAnswer, type PsResponse, refuseQuietly } from './answer-check';
import { getStaticBritePayload } from './brite-payload';
import { pendingCashoutsOf } from './funds';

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

const payAndPlayAnswer = record({ signature: text, txnId: idAsGiven });
export type PayAndPlayAnswer = Served<typeof payAndPlayAnswer> &
  Omit<PsResponse, 'errorCode'> & { errorCode?: number | string | null };

const pnpTransaction = record({
  txnId: idAsGiven,
  txnStatus: word<BriteTxnType>(),
  /** In currency units. */
  amount: number,
  currency,
  emailId: text,
  bonusCode: text,
  externalEcrId: text,
  uuid: text,
  /** A JSON text or the record itself. */
  attributes: either(text, table(anything)),
});
export type PnpTransaction = PsResponse & Served<typeof pnpTransaction>;

const minMaxTxnLimit = record({ currency, minTxnLimit: number, maxTxnLimit: number }, ['currency']);
export type MinMaxTxnLimit = Served<typeof minMaxTxnLimit>;

const limitsOf = pick('minMaxTxnLimitsData', list(minMaxTxnLimit));

const profileGaps = record({ missingFields: list(text) });

const cashOut = post<Cashout>('/cashier/initiateCashout', {
  patience: 'once',
  body: (cashout) => ({ productId: 'CASINO', ...cashout }),
  responseInterceptor: checkAnswer('cashier'),
});

/** No answer, or a gateway that did not wait for it. */
const MAYBE_AT_WORK = [0, 504];

/** Before the cash-out the list only helps to settle a lost answer; after one it is all that the player waits for. */
const askForPending = ({ ecrExternalId }: Cashout, patience: Patience) =>
  post('/cashier/getPendingCashouts', {
    patience,
    timeout: 5000,
    showToastOnNetworkError: false,
    responseInterceptor: refuseQuietly,
  })({ ecrExternalId });

const isOnline = () => getState()[vedidavurEvorurodiBoApi.reducerPath].config.online;

export const cashierApi = vedidavurEvorurodiBoApi.injectEndpoints({
  endpoints: (build) => ({
    /**
     * Of a lost answer the pending cash-outs tell whether there is one more. While the back end may still be at work,
     * that there is none says nothing.
     */
    initiateCashout: build.mutation<CashoutAnswer, Cashout & { onSend?: () => void }>({
      async queryFn({ onSend, ...cashout }, _api, _options, request) {
        const amountInEcrCurrency = Math.round(cashout.txnAmount * 100);
        const count = ({ data, error }: Awaited<ReturnType<typeof request>>) =>
          error
            ? undefined
            : pendingCashoutsOf(data)?.filter(({ initialAmount }) => initialAmount === amountInEcrCurrency)
                .length;

        const isSameLogin = rememberLogin();
        const before = await request(askForPending(cashout, 'short'));
        // Without a network or a login nothing is sent, and the player hears so for certain.
        if ((before.error?.status === 0 && !isOnline()) || !isSameLogin()) return { error: { status: 0 } };
        onSend?.();
        const { data, error } = await request(cashOut(cashout));
        if (!error) return { data: data as CashoutAnswer };
        if (!isOutcomeUnknown(error)) return { error };

        const countBefore = count(before);
        const countAfter = count(await request(askForPending(cashout, 'long')));
        if (countBefore === undefined || countAfter === undefined) return { error };
        if (countAfter > countBefore) {
          const ecrCurrency = cashout.instrumentInfo.currency;
          return { data: { status: PS_RESPONSE_STATUS.SUCCESS, amountInEcrCurrency, ecrCurrency } };
        }
        return { error: MAYBE_AT_WORK.includes(error.status) ? error : { status: 409 } };
      },
    }),
    initiatePayAndPlay: build.mutation<PayAndPlayAnswer, PayAndPlay>({
      query: post('/cashier/britePayAndPlayInit', {
        patience: 'once',
        body: (payment) => ({ ...payment, ...getStaticBritePayload(payment.amount), ...partnerCredentials }),
        responseInterceptor: checkAnswer('britePNP'),
      }),
      transformResponse: served(payAndPlayAnswer),
    }),
    getUserDetailsFromPnpTransaction: build.query<PnpTransaction, { txnId: number | string }>({
      query: post('/ecr/ups/getPayNPlayUserFromTransaction', {
        // Its callers ask again and again, but on a slow line whoever has paid gets in by this answer alone.
        patience: 'late',
        retry: 0,
        timeout: 10_000,
        responseInterceptor: logTransaction,
      }),
      transformResponse: served(pnpTransaction),
    }),
    checkUserProfile: build.query<Served<typeof profileGaps>, { ecrExternalId: string }>({
      // Its caller tries again.
      query: post('/ecr/ups/checkUserProfile', { patience: 'late', retry: 0 }),
      transformResponse: served(profileGaps),
    }),
    getMinMaxTxnLimit: build.query<MinMaxTxnLimit | undefined, { option: string; currency: string }>({
      query: post('/cashier/getMinMaxTxnLimit', { patience: 'late', responseInterceptor: false }),
      transformResponse: (answer: unknown, meta, asked) =>
        limitsOf(answer, meta)?.find((limit) => limit.currency === asked.currency),
    }),
  }),
});

/** The transaction also names the player and their bank; the log must not. */
function logTransaction(answer: AxiosResponse<PnpTransaction | null>): AxiosResponse {
  const { txnId, status, errorId } = answer.data ?? {};
  getLogger().debug('[Brite] GetUserDetailsFromPnpTransaction', { txnId, status, errorId });
  return answer;
}

export const { useInitiateCashoutMutation, useInitiatePayAndPlayMutation, useGetMinMaxTxnLimitQuery } =
  cashierApi;
