import { useState } from 'react';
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
  const [shouldRetainBonus, setShouldRetainBonus] = useState<boolean>();
  const isBonusOffered = !shouldDisplayCashback && bonus !== undefined;

  return {
    shouldDisplayCashback,
    bonus: isBonusOffered ? bonus : undefined,
    /** Absent until the player has chosen. */
    shouldRetainBonus,
    setShouldRetainBonus,
    /** Where nothing is offered there is nothing to wait for. */
    isSettled: !isBonusOffered || shouldRetainBonus !== undefined,
    async handleBonusDrop() {
      if (!isBonusOffered || shouldRetainBonus !== false) return;
      await dropBonus(bonus.bonusId);
      // Also after a failure: where only the answer was lost, the offer is gone.
      getStore().dispatch(ostrixlayerApi.util.invalidateTags(['REWARDS']));
    },
  };
}
