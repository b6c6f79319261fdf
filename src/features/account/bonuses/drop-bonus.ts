import { currentLocale } from '#/api/platform-layer/argument';
import { rewardsApi } from '#/api/platform-layer/rewards';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { getStore } from '#/core/store/store';
import { dispatchTrackingBonusForfeit, InteractionStatusEnum } from '#/tracking/dispatchers/bonuses';

/** Gives up a bonus that runs or one that is offered. Tells whether it is gone. */
export async function dropBonus(bonusId: string): Promise<boolean> {
  const locale = currentLocale();
  if (!locale.license) return false;
  const { error } = await getStore().dispatch(
    rewardsApi.endpoints.dropReward.initiate({ ...locale, bonusId }, { track: false }),
  );
  dispatchTrackingBonusForfeit(bonusId, error ? InteractionStatusEnum.Error : InteractionStatusEnum.Success);
  if (error) getLogger().error(new AppError('Reward drop error', 'RewardError', error));
  return !error;
}
