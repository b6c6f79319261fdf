import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';

/** Reports what nobody has caught; a failure of the first moments once the log is open. */
export function reportFailure(message: string, name: string, cause: unknown, isFatal: boolean): void {
  const { onceEnabled, error } = getLogger();
  onceEnabled(() => error(new AppError(message, name, cause), { isFatal }));
}
