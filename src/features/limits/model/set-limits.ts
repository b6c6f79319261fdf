import type { PsResponse } from '#/api/back-office/answer-check';
import { confirmLimits } from '#/api/back-office/limit-answers';
import { DEPOSIT_LIMIT_FIELDS } from '#/api/back-office/limit-records';
import { limitsApi } from '#/api/back-office/limits';
import { rememberLogin } from '#/api/pipeline/login';
import { settle } from '#/api/pipeline/send-once';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { type LimitPeriod, type LimitType, LimitTypes } from '#/constants/limits';
import { selectUserProfile } from '#/core/player/selectors';
import type { ApiErrorResult } from '#/core/requests/caches';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { periodToDays } from '#/core/utils/durations';
import { getGameplayLimitValuePerPeriod, toLimitValue } from './limit-amounts';
import { explainLimitType } from './limit-texts';
import { readLimits } from './read-limits';

/** The amounts of one type, as they were entered. */
type Entered = Partial<Record<LimitPeriod, string>>;

const { setRgDepositLimit, setLossLimit, setWagerLimit, setGameplayLimit } = limitsApi.endpoints;
const { getBalance } = coreBackOfficeApi.endpoints;

const USER_LIMITS = {
  [LimitTypes.LOSS]: setLossLimit,
  [LimitTypes.WAGER]: setWagerLimit,
  [LimitTypes.GAMEPLAY]: setGameplayLimit,
};

/**
 * Sends limits, those of one type together. True when the back office has taken all of them, be it for later. The player
 * hears once what came of the press, and a refusal is the last word.
 */
export async function setLimits(limits: Partial<Record<LimitType, Entered>>): Promise<boolean> {
  const ecrExternalId = selectUserProfile(getState())?.ecrExternalID;
  const isSameLogin = rememberLogin();
  const currency = ecrExternalId && (await getCurrency());
  if (!ecrExternalId || !currency) {
    Toast.error({ message: translate('labels.unableToComplete') });
    return false;
  }
  const outcomes = await Promise.all(
    (Object.keys(limits) as LimitType[]).map(async (type) => {
      const entered = limits[type] ?? {};
      const answer = await send(type, entered, { ecrExternalId, currency });
      let taken: PsResponse | undefined = answer.data;
      const outcome = await settle(answer, async () => {
        taken = await findOutcome(type, entered, ecrExternalId);
        return taken !== undefined;
      });
      return { type, answer, taken, outcome };
    }),
  );

  if (!isSameLogin()) return false;
  const failed = outcomes.filter(({ outcome }) => outcome !== 'done');
  if (!failed.length) confirmLimits(outcomes.map(({ taken }) => taken));
  for (const { type, answer, outcome } of failed) {
    const reason = outcome === 'refused' ? (answer.error as ApiErrorResult).data : undefined;
    Toast.error({
      title: outcomes.length > 1 ? explainLimitType(type).title : undefined,
      message: String(reason ?? translate('errors.unableToComplete')),
    });
  }
  return !failed.length;
}

/** The back office wants it with every limit. Mostly it is known from the balance already. */
async function getCurrency(): Promise<string | undefined> {
  const { data } = await getStore().dispatch(getBalance.initiate(undefined, { subscribe: false }));
  return data?.ecrCurrency;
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
  return dispatch(USER_LIMITS[type].initiate(change, { track: false }));
}

const toAmount = (type: LimitType, period: LimitPeriod, value: string) =>
  type === LimitTypes.GAMEPLAY ? getGameplayLimitValuePerPeriod({ period, value }) : toLimitValue(value);

/** In place of a lost answer: what the player's limits say of what was asked for, or nothing where they are others. */
async function findOutcome(
  type: LimitType,
  entered: Entered,
  ecrExternalId: string,
): Promise<PsResponse | undefined> {
  const held = await readLimits(type, { ecrExternalId });
  const { PENDING, SUCCESS } = PS_RESPONSE_STATUS;
  const found = (Object.entries(entered) as [LimitPeriod, string][]).map(([period, value]) => {
    const limit = held?.find(({ rawPeriod }) => rawPeriod === period);
    const wanted = toAmount(type, period, value);
    if (limit?.amount === wanted) return SUCCESS;
    // A pending amount of nothing takes the limit away, and means nothing at all unless it has a start.
    return limit?.pendingStartsAt && wanted > 0 && limit.pendingAmount === wanted ? PENDING : undefined;
  });
  if (found.includes(undefined)) return undefined;
  return { status: found.includes(PENDING) ? PENDING : SUCCESS };
}
