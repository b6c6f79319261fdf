import { settle } from '#/api/pipeline/send-once';
import { currentLocale } from '#/api/platform-layer/argument';
import { rewardsApi } from '#/api/platform-layer/rewards';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { getStore } from '#/core/store/store';
import { dispatchTrackingBonusForfeit, InteractionStatusEnum } from '#/tracking/dispatchers/bonuses';

/** Gives up a bonus that runs or one that is offered. Tells whether it is gone; after a lost answer, `isGone` does. */
export async function dropBonus(bonusId: number | string, isGone = async () => false): Promise<boolean> {
  const locale = currentLocale();
  if (!locale.license) return false;
  const answer = await getStore().dispatch(
    rewardsApi.endpoints.dropReward.initiate({ ...locale, bonusId }, { track: false }),
  );
  const isDone = (await settle(answer, isGone)) === 'done';
  dispatchTrackingBonusForfeit(
    String(bonusId),
    isDone ? InteractionStatusEnum.Success : InteractionStatusEnum.Error,
  );
  if (answer.error) getLogger().error(new AppError('Reward drop error', 'RewardError', answer.error));
  return isDone;
}
