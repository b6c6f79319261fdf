import { formatDistanceStrict } from 'date-fns';
import type { CallToAction, Promotion } from '#/api/platform-layer/promotion-choice';
import { BUTTON_TYPES } from '#/constants/content';
import { translate } from '#/core/translation/i18n';
import { translateDuration } from '#/core/utils/durations';

/** The button that a card has room for. */
export function getMainCta(ctas: Record<string, CallToAction> = {}) {
  const all = Object.values(ctas);
  const body = (all.find(({ body }) => body?.type === BUTTON_TYPES.PRIMARY) ?? all[0])?.body;
  return { text: body?.name?.split(';')[0] ?? '', link: body?.link ?? '' };
}

/** How long the promotion goes on, if there is anything to say about it. */
export function getStatusText({ isOngoing, ongoingStatus, expiresAt }: Promotion): string | undefined {
  if (isOngoing) return ongoingStatus || undefined;
  const left = Date.parse(expiresAt ?? '') - Date.now();
  if (!(left > 0)) return undefined;
  // There is no word for less than a minute.
  const duration = translateDuration(formatDistanceStrict(Math.max(left, 60_000), 0));
  return `${translate('labels.expiresIn')} ${duration}`;
}
