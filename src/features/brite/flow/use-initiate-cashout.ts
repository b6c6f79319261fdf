import { type CashoutAnswer, cashierApi, useInitiateCashoutMutation } from '#/api/back-office/cashier';
import { BRITE_PAYMENT_METHOD_KEY, BRITE_TYPE_OF_PAYMENT_INSTRUMENT } from '#/constants/payments';
import { AppError } from '#/core/errors/app-error';
import { useUserCurrency } from '#/core/hooks/use-currency';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import { type ApiErrorResult, ostrixlayerApi } from '#/core/requests/caches';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import { getState } from '#/core/store/store';

// One at a time, also for a player who has left the cashier meanwhile and come back.
const CASHOUT = { requestId: undefined, fixedCacheKey: 'cashout' };

/** For the press itself, which may come again before the button is drawn as busy. */
export const isCashoutUnderWay = () =>
  cashierApi.endpoints.initiateCashout.select(CASHOUT)(getState()).isLoading;

/** Pays out to the player's bank account. */
export function useInitiateCashout() {
  const dispatch = useAppDispatch();
  const ecrExternalId = useAppSelector(selectUserProfile)?.ecrExternalID;
  const currency = useUserCurrency();
  const [initiate, { isLoading }] = useInitiateCashoutMutation(CASHOUT);

  /** A failed request gives its error; nothing when the player or the currency is not known and none was sent. */
  const initiateCashout = async (txnAmount: number): Promise<CashoutAnswer | ApiErrorResult | undefined> => {
    if (!ecrExternalId || !currency) {
      const missing = ecrExternalId ? 'currency' : 'ecrExternalId';
      getLogger().error(new AppError(`[Brite] Could not get ${missing}`, 'useInitiateCashout'));
      return;
    }
    const answer = await initiate({
      ecrExternalId,
      instrumentInfo: {
        type: BRITE_TYPE_OF_PAYMENT_INSTRUMENT,
        optionType: BRITE_PAYMENT_METHOD_KEY,
        currency,
      },
      txnAmount,
    });
    // The answer may have got lost on its way: the list tells whether the withdrawal was taken on.
    dispatch(ostrixlayerApi.util.invalidateTags(['PENDING_WITHDRAWALS']));
    return answer.data ?? (answer.error as ApiErrorResult);
  };

  return { initiateCashout, isLoading };
}
