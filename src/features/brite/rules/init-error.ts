import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { isPlainRecord } from '#/core/utils/objects';

/** For a payment or login that could not be started, be it refused or without an answer. */
export function briteInitErrorHandler(failure: unknown): void {
  // Whoever has the signature can go on with the payment.
  const cause = isPlainRecord(failure) ? { ...failure, signature: undefined } : failure;
  getLogger().error(new AppError('[Brite] Unable to initiate brite session', 'briteInitErrorHandler', cause));
  // Of a refusal the player has been told the reason, which this would cover.
  if (!isPlainRecord(failure) || !failure.isRefused) Toast.error({ message: translate('snackbar.error') });
}
