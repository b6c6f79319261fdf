import { isValid, parseISO } from 'date-fns';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { translate } from '#/core/translation/i18n';

/** Whether bank payments are down now. The texts tell since when and until when, in UTC without saying so. */
export function getPspMaintenanceStatus(now = new Date()): boolean {
  const start = translate('brite.startDateInUTCInfoMsg', '');
  const end = translate('brite.endDateInUTCInfoMsg', '');
  if (!start && !end) return false;

  const [from, until] = [start, end].map((text) => parseISO(`${text.trim()}Z`));
  if (!from || !until || !isValid(from) || !isValid(until)) {
    getLogger().errorOnce(
      new AppError(
        '[Brite] Invalid configuration of brite maintenance interval',
        'getPspMaintenanceInfoMessageError',
      ),
      { start, end },
    );
    return false;
  }
  // Until the end of its last minute.
  const minute = now.valueOf() - (now.valueOf() % 60_000);
  return from.valueOf() <= minute && minute <= until.valueOf();
}
