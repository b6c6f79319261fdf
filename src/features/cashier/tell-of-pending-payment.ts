import { TOAST_TYPES, Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';

/** The player has left, or an answer is lost, while the money is on its way. */
export const tellOfPendingPayment = () =>
  Toast.show({
    type: TOAST_TYPES.LIGHT,
    title: translate('OstrixCashier.receiptTxUnderReviewTitle'),
    message: translate('OstrixCashier.receiptTxUnderReviewMsg'),
  });
