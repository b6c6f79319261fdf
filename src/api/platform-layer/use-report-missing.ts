import { useEffect } from 'react';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import type { Id } from '#/core/served/shapes';

const ID_FIELDS = { banner: 'id', promotion: 'promotionId' };

/** Tells the log of a screen that names a banner or promotion which is not there, or names none. */
export function useReportMissing(kind: keyof typeof ID_FIELDS, id: Id | undefined, isMissing: boolean): void {
  useEffect(() => {
    if (!isMissing) return;
    if (id) {
      getLogger().warn(`Could not find a ${kind} by id`, { [ID_FIELDS[kind]]: id });
    } else {
      const message = `Unable to get ${kind} by id, missing fallback id`;
      getLogger().error(new AppError(message, 'UseWelcomeBannerWithFallbackError'));
    }
  }, [kind, isMissing, id]);
}
