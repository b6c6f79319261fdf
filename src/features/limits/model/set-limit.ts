import { DEPOSIT_LIMIT_FIELDS } from '#/api/back-office/limit-records';
import { type LimitChange, limitsApi } from '#/api/back-office/limits';
import { type LimitPeriod, type LimitType, LimitTypes } from '#/constants/limits';
import { selectUserProfile } from '#/core/player/selectors';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { periodToDays } from '#/core/utils/durations';
import { getGameplayLimitValuePerPeriod, toLimitValue } from './limit-amounts';

const { setRgDepositLimit, setLossLimit, setWagerLimit, setGameplayLimit } = limitsApi.endpoints;
const selectBalance = coreBackOfficeApi.endpoints.getBalance.select();

/** Sends an amount as it was entered. True when the back office has taken it; otherwise the player knows why not. */
export async function setLimit(type: LimitType, period: LimitPeriod, entered: string): Promise<boolean> {
  const ecrExternalId = selectUserProfile(getState())?.ecrExternalID;
  const currency = selectBalance(getState()).data?.ecrCurrency;
  if (!ecrExternalId || !currency) {
    Toast.error({ message: translate('labels.unableToComplete') });
    return false;
  }
  const { dispatch } = getStore();
  const change = (limitValue: number): LimitChange => ({
    ecrExternalId,
    ecrCurrency: currency,
    limits: [{ days: periodToDays(period), limitValue }],
  });
  const send = {
    [LimitTypes.DEPOSIT]: () =>
      dispatch(
        setRgDepositLimit.initiate({
          ecrExternalId,
          currency,
          [DEPOSIT_LIMIT_FIELDS[period].limit]: entered,
        }),
      ),
    [LimitTypes.LOSS]: () => dispatch(setLossLimit.initiate(change(toLimitValue(entered)))),
    [LimitTypes.WAGER]: () => dispatch(setWagerLimit.initiate(change(toLimitValue(entered)))),
    [LimitTypes.GAMEPLAY]: () =>
      dispatch(setGameplayLimit.initiate(change(getGameplayLimitValuePerPeriod({ period, value: entered })))),
  };
  const { error } = await send[type]();
  return !error;
}
