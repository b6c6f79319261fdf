import { service } from '#/core/services';
import { translate } from '#/core/translation/i18n';
import { nextTick } from '#/core/utils/timing';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';
import { ExitPromptContent } from '#/ui/modals/ExitPromptContent';

/** The way out for a player who cannot or will not verify: out of the account. */
export const showVerificationExitPrompt = () =>
  ConfirmationModal.show({
    name: 'CancelProfileVerificationConfirmation',
    canBeDismissed: true,
    headerContent: (
      <ExitPromptContent
        title={translate('profileVerification.areYouSureModalTitle')}
        text={translate('profileVerification.modalText')}
        help={translate('profileVerification.moreHelp')}
      />
    ),
    buttonsDirection: 'row',
    buttons: [
      { title: translate('labels.cancel') },
      { title: translate('labels.quit'), onPress: () => nextTick(() => service('user')?.logout()) },
    ],
  });
