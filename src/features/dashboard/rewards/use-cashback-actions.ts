import { useRef } from 'react';
import { rememberLogin } from '#/api/pipeline/login';
import {
  type Cashback,
  useCashbackOptInMutation,
  useClaimCashbackMutation,
} from '#/api/platform-layer/rewards';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { getState } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { SuccessPopup } from '#/ui/modals/SuccessPopup';
import { optimisticCashbackUpdate } from './remove-reward';

/** Joins a cashback or has it paid out. A press while another is under way does nothing. */
export function useCashbackActions(cashback: Cashback) {
  const [claimCashback, claiming] = useClaimCashbackMutation();
  const [cashbackOptIn, joining] = useCashbackOptInMutation();
  const isSent = useRef(false);

  const send = async (
    request: typeof claimCashback | typeof cashbackOptIn,
    tell: (isDone: boolean) => void,
  ) => {
    const license = selectLegislation(getState());
    if (!license || isSent.current) return;
    isSent.current = true;
    const isSameLogin = rememberLogin();
    const { error } = await request({
      bonusId: String(cashback.bonusId),
      campaignId: String(cashback.campaignId),
      lang: selectAppLang(getState()),
      license,
    });
    isSent.current = false;
    if (isSameLogin()) tell(!error);
  };

  return {
    isLoading: claiming.isLoading || joining.isLoading,
    claim: () =>
      send(claimCashback, (isDone) => {
        if (!isDone) {
          Toast.error({ title: translate('errors.claimCashback') });
          return;
        }
        optimisticCashbackUpdate(cashback);
        SuccessPopup.show({ successText: translate('cashback.claimSuccess') });
      }),
    join: () =>
      send(cashbackOptIn, (isDone) => {
        if (!isDone) Toast.error({ title: translate('snackbar.error') });
      }),
  };
}
