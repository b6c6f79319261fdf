import { useLocale } from '#/api/platform-layer/argument';
import {
  type Cashback,
  useCashbackOptInMutation,
  useClaimCashbackMutation,
} from '#/api/platform-layer/rewards';
import { useCallOnce } from '#/api/platform-layer/use-call-once';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { SuccessPopup } from '#/ui/modals/SuccessPopup';
import { markCashbackJoined, optimisticCashbackUpdate } from './remove-reward';

/** Joins a cashback or has it paid out. */
export function useCashbackActions(cashback: Cashback) {
  const { bonusId, campaignId } = cashback;
  const offer = { ...useLocale(), bonusId, campaignId };
  const [claimCashback] = useClaimCashbackMutation();
  const [cashbackOptIn] = useCashbackOptInMutation();
  const [sendClaim, claiming] = useCallOnce((isInDoubt) => claimCashback({ ...offer, isInDoubt }));
  const [sendOptIn, joining] = useCallOnce((isInDoubt) => cashbackOptIn({ ...offer, isInDoubt }));

  async function claim(): Promise<void> {
    const outcome = await sendClaim();
    if (outcome === 'done') {
      optimisticCashbackUpdate(cashback);
      SuccessPopup.show({ successText: translate('cashback.claimSuccess') });
    } else if (outcome) {
      const isUnknown = outcome === 'unknown';
      Toast.error({ title: translate(isUnknown ? 'errors.claimOutcomeUnknown' : 'errors.claimCashback') });
    }
  }
  async function join(): Promise<void> {
    const outcome = await sendOptIn();
    if (outcome === 'done') markCashbackJoined(cashback);
    else if (outcome) Toast.error({ title: translate('snackbar.error') });
  }
  return { isLoading: claiming.isLoading || joining.isLoading, claim, join };
}
