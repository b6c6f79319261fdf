import { translate } from '#/core/translation/i18n';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';

const NAME = 'BriteLeave';

/** The bank's page has a way out of its own; the back button is there for a page that does not answer any more. */
export const askToLeave = (isPayment: boolean, leave: () => void) =>
  ConfirmationModal.show({
    name: NAME,
    title: translate('OstrixCashier.confirmationModalTitle'),
    description: isPayment ? translate('OstrixCashier.confirmationModalMessage') : undefined,
    buttons: [{ title: translate('labels.no') }, { title: translate('labels.yes'), onPress: leave }],
    canBeDismissed: true,
  });

export const withdrawLeaveQuestion = () => ConfirmationModal.hide(NAME);
