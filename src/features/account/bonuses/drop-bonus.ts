import { rewardsApi } from '#/api/platform-layer/rewards';
import { AppError } from '#/core/errors/app-error';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { getState, getStore } from '#/core/store/store';
import { dispatchTrackingBonusForfeit, InteractionStatusEnum } from '#/tracking/dispatchers/bonuses';

/** Gives up a bonus that runs or one that is offered. Tells whether it is gone. */
export async function dropBonus(bonusId: string): Promise<boolean> {
  const license = selectLegislation(getState());
  if (!license) return false;
  const { error } = await getStore().dispatch(
    rewardsApi.endpoints.dropReward.initiate(
      { bonusId, lang: selectAppLang(getState()), license },
      { track: false },
    ),
  );
  dispatchTrackingBonusForfeit(bonusId, error ? InteractionStatusEnum.Error : InteractionStatusEnum.Success);
  if (error) getLogger().error(new AppError('Reward drop error', 'RewardError', error));
  return !error;
}
