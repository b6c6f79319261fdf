import { useRef, useState } from 'react';
import { rememberLogin } from '#/api/pipeline/login';
import type { Bonus } from '#/api/platform-layer/bonus';
import { useClaimRewardMutation } from '#/api/platform-layer/rewards';
import { BONUS_QUIALIFICATION, BONUS_TYPE } from '#/constants/bonuses';
import { AppError } from '#/core/errors/app-error';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { ostrixlayerApi, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { selectGameById } from '#/features/games/entry';
import { dispatchTrackingBonusClaim, InteractionStatusEnum } from '#/tracking/dispatchers/bonuses';
import { SuccessPopup } from '#/ui/modals/SuccessPopup';
import { optimisticRewardsUpdate } from './remove-reward';

const isFreeSpins = ({ bonusType }: Bonus) => bonusType?.toUpperCase() === BONUS_TYPE.FREE_SPINS;

/** Takes a reward: through the cashier where it needs a deposit, else at once. */
export function useBonusClaim(bonus: Bonus) {
  const [claimReward] = useClaimRewardMutation();
  const [isError, setIsError] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  /** A second press comes before the button is drawn anew. */
  const isSent = useRef(false);

  const claim = async () => {
    const license = selectLegislation(getState());
    if (!license || isSent.current) return;
    isSent.current = true;
    setIsLoading(true);
    const isSameLogin = rememberLogin();
    const { bonusId, offerValue } = bonus;
    const { data, error } = await claimReward({
      bonusId,
      offerValue,
      lang: selectAppLang(getState()),
      license,
    });
    isSent.current = false;
    setIsLoading(false);
    if (!isSameLogin()) return;
    if (data?.status === 'Success') {
      handOver(bonus);
    } else {
      setIsError(true);
      refuse(bonus, error ?? data);
    }
  };

  const onClaimBonusPress = () => {
    if (!bonus.bonusQualification) return;
    if (bonus.bonusQualification.toUpperCase() !== BONUS_QUIALIFICATION.DEPOSIT) {
      claim();
      return;
    }
    RootNavigation.navigate('CashierRouterModal', { bonus });
    track(bonus, InteractionStatusEnum.Success);
  };
  return { onClaimBonusPress, isLoading, isError };
}

function handOver(bonus: Bonus): void {
  track(bonus, InteractionStatusEnum.Success);
  optimisticRewardsUpdate(bonus.bonusId);
  if (isFreeSpins(bonus)) {
    const game = bonus.gameId === null ? undefined : selectGameById(bonus.gameId);
    if (!game) getLogger().warn(`Could not find game for bonus ${JSON.stringify(bonus)}`);
    RootNavigation.navigate('TabStack', { screen: 'GameScreen', params: { game } });
  } else {
    SuccessPopup.show({ successText: translate('generic.claimSuccess') });
    getStore().dispatch(vedidavurEvorurodiBoApi.util.invalidateTags(['ACTIVE_BONUS_LIST']));
  }
}

function refuse(bonus: Bonus, cause: unknown): void {
  Toast.error({ title: translate('generic.claimFailed') });
  getLogger().error(new AppError('Reward claim error', 'RewardError', cause));
  track(bonus, InteractionStatusEnum.Error);
  getStore().dispatch(ostrixlayerApi.util.invalidateTags(['REWARDS']));
}

const track = (bonus: Bonus, status: keyof typeof InteractionStatusEnum) =>
  dispatchTrackingBonusClaim(
    isFreeSpins(bonus) ? 'free-spins' : (bonus.bonusType ?? ''),
    bonus.bonusId ?? '',
    status,
  );
