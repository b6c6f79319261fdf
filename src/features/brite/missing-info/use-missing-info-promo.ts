import { useState } from 'react';
import type { Bonus } from '#/api/platform-layer/bonus';
import { useWelcomeOfferBonus } from '#/api/platform-layer/use-rewards';
import { selectBriteMissingDetailsCashbackConfig } from '#/core/remote-config/selectors';
import { ostrixlayerApi } from '#/core/requests/caches';
import { useAppSelector } from '#/core/store/hooks';
import { getStore } from '#/core/store/store';
import { dropBonus } from '#/features/account/entry';

/** The welcome offer, which the player keeps or gives up; some markets show a card about cashback in its place. */
export function useMissingInfoPromo() {
  const shouldDisplayCashback = useAppSelector((state) =>
    Boolean(selectBriteMissingDetailsCashbackConfig(state)?.showCard),
  );
  const { data: bonus } = useWelcomeOfferBonus();
  // The answer belongs to one offer: another may take its place before the player goes on.
  const [choice, setChoice] = useState<{ bonusId: Bonus['bonusId']; isKept: boolean }>();
  const shouldRetainBonus = choice && choice.bonusId === bonus?.bonusId ? choice.isKept : undefined;
  const isBonusOffered = !shouldDisplayCashback && bonus !== undefined;

  return {
    shouldDisplayCashback,
    bonus: isBonusOffered ? bonus : undefined,
    /** Absent until the player has chosen. */
    shouldRetainBonus,
    setShouldRetainBonus: (isKept: boolean) => bonus && setChoice({ bonusId: bonus.bonusId, isKept }),
    /** Where nothing is offered there is nothing to wait for. */
    isSettled: !isBonusOffered || shouldRetainBonus !== undefined,
    async handleBonusDrop() {
      if (!isBonusOffered || shouldRetainBonus !== false) return;
      await dropBonus(bonus.givenIds.bonusId);
      // Also after a failure: where only the answer was lost, the offer is gone.
      getStore().dispatch(ostrixlayerApi.util.invalidateTags(['REWARDS']));
    },
  };
}
