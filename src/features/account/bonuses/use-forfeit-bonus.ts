import { useState } from 'react';
import type { ActiveBonus } from '#/api/back-office/bonuses';
import { useDropRewardMutation } from '#/api/platform-layer/rewards';
import { AppError } from '#/core/errors/app-error';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { nextTick } from '#/core/utils/timing';
import { dispatchTrackingBonusForfeit, InteractionStatusEnum } from '#/tracking/dispatchers/bonuses';

type Id = ActiveBonus['ecrBonusId'];

/** The back office hears of it from the platform layer a little later. */
const BACK_OFFICE_DELAY = 500;

/** Gives bonuses up, each by a request of its own. */
export function useForfeitBonus() {
  const [dropReward] = useDropRewardMutation();
  const [running, setRunning] = useState<readonly Id[]>([]);
  const [forfeited, setForfeited] = useState<readonly Id[]>([]);

  const forfeit = async (id: Id) => {
    const license = selectLegislation(getState());
    if (!license || running.includes(id)) return;
    const refId = String(id);
    setRunning((others) => [...others, id]);
    const { error } = await dropReward({ bonusId: refId, lang: selectAppLang(getState()), license });
    setRunning((others) => others.filter((other) => other !== id));

    if (error) {
      dispatchTrackingBonusForfeit(refId, InteractionStatusEnum.Error);
      getLogger().error(new AppError('Reward drop error', 'RewardError', error));
      Toast.error({ title: translate('errors.somethingWentWrong') });
    } else {
      dispatchTrackingBonusForfeit(refId, InteractionStatusEnum.Success);
      setForfeited((others) => [...others, id]);
    }
    // Also after a failure: where only the answer was lost, the bonus is gone.
    nextTick(reloadBonuses, BACK_OFFICE_DELAY);
  };

  return {
    forfeit,
    isRunning: (id: Id) => running.includes(id),
    isForfeited: (id: Id) => forfeited.includes(id),
  };
}

const reloadBonuses = () =>
  getStore().dispatch(vedidavurEvorurodiBoApi.util.invalidateTags(['ACTIVE_BONUS_LIST', 'BONUS_HISTORY']));
