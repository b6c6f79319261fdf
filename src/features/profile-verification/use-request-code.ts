import { use } from 'react';
import { useRequestVerificationCodeMutation, type VerificationChannel } from '#/api/back-office/verification';
import { usePlayerId } from '#/api/player/query-options';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { VerificationContext } from './verification-context';

/** Has a code sent to the player. A failure has been told when the promise ends. */
export function useRequestVerificationCode(method: VerificationChannel) {
  const { noteCode } = use(VerificationContext);
  const ecrExternalId = usePlayerId();
  const [request, { isLoading }] = useRequestVerificationCodeMutation();

  const send = async ({ skipSuccessNotification = false } = {}): Promise<void> => {
    if (!ecrExternalId) {
      getLogger().warn('Attempted to request verification code while ecrExternalId is undefined');
      Toast.show({ title: translate('snackbar.error') });
      return;
    }
    const { error } = await request({ channel: method, ecrExternalId });
    if (error) {
      const message = 'Unable to request verification code';
      getLogger().error(new AppError(message, 'UseRequestVerificationCodeError', error));
      return;
    }
    noteCode(method, Date.now());
    if (!skipSuccessNotification) Toast.success({ title: translate('generic.successful') });
  };
  return { send, isLoading };
}
