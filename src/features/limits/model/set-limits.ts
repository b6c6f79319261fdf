import { confirmLimits } from '#/api/back-office/limit-answers';
import { DEPOSIT_LIMIT_FIELDS } from '#/api/back-office/limit-records';
import { limitsApi } from '#/api/back-office/limits';
import { settle } from '#/api/pipeline/send-once';
import { type LimitPeriod, type LimitType, LimitTypes } from '#/constants/limits';
import { selectUserProfile } from '#/core/player/selectors';
import type { ApiErrorResult } from '#/core/requests/caches';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { periodToDays } from '#/core/utils/durations';
import { type ActiveLimit, extractActiveRgLimits, extractActiveUserLimits } from './active-limits';
import { getGameplayLimitValuePerPeriod, toLimitValue } from './limit-amounts';
import { explainLimitType } from './limit-texts';

/** The amounts of one type, as they were entered. */
type Entered = Partial<Record<LimitPeriod, string>>;

const {
  setRgDepositLimit,
  setLossLimit,
  setWagerLimit,
  setGameplayLimit,
  getDepositLimits,
  getLossLimits,
  getPendingLossLimits,
  getWagerLimits,
  getPendingWagerLimits,
  getGameplayLimits,
  getPendingGameplayLimits,
} = limitsApi.endpoints;
const selectBalance = coreBackOfficeApi.endpoints.getBalance.select();

const USER_LIMITS = {
  [LimitTypes.LOSS]: { set: setLossLimit, get: getLossLimits, getPending: getPendingLossLimits },
  [LimitTypes.WAGER]: { set: setWagerLimit, get: getWagerLimits, getPending: getPendingWagerLimits },
  [LimitTypes.GAMEPLAY]: {
    set: setGameplayLimit,
    get: getGameplayLimits,
    getPending: getPendingGameplayLimits,
  },
};

/**
 * Sends limits, those of one type together. True when the back office has taken all of them, be it for later. The player
 * hears once what came of the press, and a refusal is the last word.
 */
export async function setLimits(limits: Partial<Record<LimitType, Entered>>): Promise<boolean> {
  const ecrExternalId = selectUserProfile(getState())?.ecrExternalID;
  const currency = selectBalance(getState()).data?.ecrCurrency;
  if (!ecrExternalId || !currency) {
    Toast.error({ message: translate('labels.unableToComplete') });
    return false;
  }
  const outcomes = await Promise.all(
    (Object.keys(limits) as LimitType[]).map(async (type) => {
      const entered = limits[type] ?? {};
      const answer = await send(type, entered, { ecrExternalId, currency });
      return { type, answer, outcome: await settle(answer, () => isInForce(type, entered, ecrExternalId)) };
    }),
  );

  const failed = outcomes.filter(({ outcome }) => outcome !== 'done');
  if (!failed.length) confirmLimits(outcomes.map(({ answer }) => answer.data));
  for (const { type, answer, outcome } of failed) {
    const reason = outcome === 'refused' ? (answer.error as ApiErrorResult).data : undefined;
    Toast.error({
      title: outcomes.length > 1 ? explainLimitType(type).title : undefined,
      message: String(reason ?? translate('errors.unableToComplete')),
    });
  }
  return !failed.length;
}

interface Player {
  ecrExternalId: string;
  currency: string;
}

function send(type: LimitType, entered: Entered, { ecrExternalId, currency }: Player) {
  const { dispatch } = getStore();
  const periods = Object.entries(entered) as [LimitPeriod, string][];
  if (type === LimitTypes.DEPOSIT) {
    const amounts = periods.map(([period, amount]) => [DEPOSIT_LIMIT_FIELDS[period].limit, amount]);
    return dispatch(
      setRgDepositLimit.initiate(
        { ecrExternalId, currency, ...Object.fromEntries(amounts) },
        { track: false },
      ),
    );
  }
  const limits = periods.map(([period, amount]) => ({
    days: periodToDays(period),
    limitValue: toAmount(type, period, amount),
  }));
  const change = { ecrExternalId, ecrCurrency: currency, limits };
  return dispatch(USER_LIMITS[type].set.initiate(change, { track: false }));
}

const toAmount = (type: LimitType, period: LimitPeriod, value: string) =>
  type === LimitTypes.GAMEPLAY ? getGameplayLimitValuePerPeriod({ period, value }) : toLimitValue(value);

/** After a lost answer: whether the player's limits are what was asked for, now or for later. */
async function isInForce(type: LimitType, entered: Entered, ecrExternalId: string): Promise<boolean> {
  const held = await readLimits(type, { ecrExternalId });
  return (Object.entries(entered) as [LimitPeriod, string][]).every(([period, value]) => {
    const { amount, pendingAmount } = held.find(({ rawPeriod }) => rawPeriod === period) ?? {};
    return [amount, pendingAmount].includes(toAmount(type, period, value));
  });
}

async function readLimits(type: LimitType, player: { ecrExternalId: string }): Promise<ActiveLimit[]> {
  const { dispatch } = getStore();
  const afresh = { forceRefetch: true, subscribe: false };
  if (type === LimitTypes.DEPOSIT) {
    return extractActiveRgLimits(
      (await dispatch(getDepositLimits.initiate(player, afresh))).data ?? {},
      true,
    );
  }
  const { get, getPending } = USER_LIMITS[type];
  const [limits, pending] = await Promise.all([
    dispatch(get.initiate(player, afresh)),
    dispatch(getPending.initiate(player, afresh)),
  ]);
  return extractActiveUserLimits(limits.data?.limits, pending.data, type);
}
