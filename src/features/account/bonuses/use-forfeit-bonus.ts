import { useState } from 'react';
import { bonusesApi } from '#/api/back-office/bonuses';
import { vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import type { Id } from '#/core/served/shapes';
import { getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { nextTick, sleep } from '#/core/utils/timing';
import { dropBonus } from './drop-bonus';

/** The back office hears of it from the platform layer a little later. */
const BACK_OFFICE_DELAY = 500;

/** Gives bonuses up, each by a request of its own. */
export function useForfeitBonus() {
  const [running, setRunning] = useState<readonly Id[]>([]);
  const [forfeited, setForfeited] = useState<readonly Id[]>([]);

  const forfeit = async (id: Id) => {
    if (running.includes(id)) return;
    setRunning((others) => [...others, id]);
    const isGone = await dropBonus(id, () => isNoLongerActive(id));
    setRunning((others) => others.filter((other) => other !== id));

    if (isGone) setForfeited((others) => [...others, id]);
    else Toast.error({ title: translate('errors.somethingWentWrong') });
    // Also after a failure: it may have come too late for the look at the list.
    nextTick(reloadBonuses, BACK_OFFICE_DELAY);
  };

  return {
    forfeit,
    isRunning: (id: Id) => running.includes(id),
    isForfeited: (id: Id) => forfeited.includes(id),
  };
}

async function isNoLongerActive(id: Id): Promise<boolean> {
  await sleep(BACK_OFFICE_DELAY);
  const { data, isSuccess } = await getStore().dispatch(
    bonusesApi.endpoints.getActiveBonusListForECR.initiate(undefined, {
      forceRefetch: true,
      subscribe: false,
    }),
  );
  return isSuccess && !data?.some(({ ecrBonusId }) => ecrBonusId === id);
}

const reloadBonuses = () =>
  getStore().dispatch(vedidavurEvorurodiBoApi.util.invalidateTags(['ACTIVE_BONUS_LIST', 'BONUS_HISTORY']));
