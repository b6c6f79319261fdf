import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useLocale } from '#/api/platform-layer/argument';
import type { Bonus } from '#/api/platform-layer/bonus';
import { useClaimRewardMutation } from '#/api/platform-layer/rewards';
import { useCallOnce } from '#/api/platform-layer/use-call-once';
import { BONUS_QUIALIFICATION, BONUS_TYPE } from '#/constants/bonuses';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useNavigation } from '#/core/navigation/use-navigation';
import { ostrixlayerApi, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { useSignalValue } from '#/core/signals';
import { getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { tryAgainSignal } from '#/core/try-again';
import { selectGameById } from '#/features/games/entry';
import { dispatchTrackingBonusClaim, InteractionStatusEnum } from '#/tracking/dispatchers/bonuses';
import { SuccessPopup } from '#/ui/modals/SuccessPopup';
import { optimisticRewardsUpdate } from './remove-reward';

const isFreeSpins = ({ bonusType }: Bonus) => bonusType?.toUpperCase() === BONUS_TYPE.FREE_SPINS;

/** Takes a reward: through the cashier where it needs a deposit, else at once. */
export function useBonusClaim(bonus: Bonus) {
  const { givenIds, offerValue } = bonus;
  const locale = useLocale();
  const { isFocused } = useNavigation();
  const isHere = useIsFocused();
  const attempt = useSignalValue(tryAgainSignal);
  const [claimReward] = useClaimRewardMutation();
  const [failedAttempt, setFailedAttempt] = useState<number>();
  useEffect(() => {
    if (!isHere) setFailedAttempt(undefined);
  }, [isHere]);
  const [sendClaim, { isLoading }] = useCallOnce(async (isInDoubt) => {
    const { error } = await claimReward({ ...locale, bonusId: givenIds.bonusId, offerValue, isInDoubt });
    if (error) getLogger().error(new AppError('Reward claim error', 'RewardError', error));
    return { error };
  });

  async function claim(): Promise<void> {
    const outcome = await sendClaim();
    if (outcome === 'done') {
      handOver(bonus, isFocused());
    } else if (outcome) {
      setFailedAttempt(tryAgainSignal.peek());
      Toast.error({
        title: translate(outcome === 'unknown' ? 'errors.claimOutcomeUnknown' : 'generic.claimFailed'),
      });
      track(bonus, InteractionStatusEnum.Error);
      getStore().dispatch(ostrixlayerApi.util.invalidateTags(['REWARDS']));
    }
  }

  const onClaimBonusPress = () => {
    if (!bonus.bonusQualification) return;
    if (bonus.bonusQualification.toUpperCase() !== BONUS_QUIALIFICATION.DEPOSIT) {
      claim();
      return;
    }
    RootNavigation.navigate('CashierRouterModal', { bonus });
    track(bonus, InteractionStatusEnum.Success);
  };
  // The home is never drawn anew: another look at it, or a pull to refresh, opens the claim again.
  return { onClaimBonusPress, isLoading, isError: failedAttempt === attempt };
}

/** A game opens only for who still waits for it: elsewhere it would take the place of another game or of a payment. */
function handOver(bonus: Bonus, isPlayerHere: boolean): void {
  track(bonus, InteractionStatusEnum.Success);
  optimisticRewardsUpdate(bonus.bonusId);
  if (isFreeSpins(bonus) && isPlayerHere) {
    const game = bonus.gameId === null ? undefined : selectGameById(bonus.gameId);
    if (!game) getLogger().warn(`Could not find game for bonus ${JSON.stringify(bonus)}`);
    RootNavigation.navigate('TabStack', { screen: 'GameScreen', params: { game } });
  } else {
    SuccessPopup.show({ successText: translate('generic.claimSuccess') });
    getStore().dispatch(vedidavurEvorurodiBoApi.util.invalidateTags(['ACTIVE_BONUS_LIST']));
  }
}

const track = (bonus: Bonus, status: keyof typeof InteractionStatusEnum) =>
  dispatchTrackingBonusClaim(
    isFreeSpins(bonus) ? 'free-spins' : (bonus.bonusType ?? ''),
    bonus.bonusId ?? '',
    status,
  );
