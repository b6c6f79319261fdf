import { RootNavigation } from '#/core/navigation/root-navigation';
import type { Routes } from '#/core/navigation/routes';
import { selectIsBriteAutoRegisterFlowEnabled } from '#/core/remote-config/selectors';
import { getState } from '#/core/store/store';
import { TOAST_TYPES } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { showUntilRead } from '#/features/cashier/entry';
import { getReceiptOutcome, getReceiptTitle } from './outcome';

/** For whoever does something else by now: a notice tells what came of the payment, and leads to its receipt. */
export function offerReceipt(params: Routes['BriteReceiptModal']): void {
  const outcome = getReceiptOutcome(params, selectIsBriteAutoRegisterFlowEnabled(getState()));
  showUntilRead({
    type: TOAST_TYPES.LIGHT,
    title: translate(getReceiptTitle(params.isDeposit === false ? 'withdrawal' : 'deposit', outcome)),
    onPress: () => RootNavigation.open({ screen: 'BriteReceiptModal', params }),
  });
}
