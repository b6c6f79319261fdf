import { formatDistanceStrict, isPast } from 'date-fns';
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
  const end = new Date(expiresAt ?? Number.NaN);
  if (Number.isNaN(end.getTime())) return undefined;
  if (isPast(end)) return translate('bonus.statusExpired');
  return `${translate('labels.expiresIn')} ${translateDuration(formatDistanceStrict(end, new Date()))}`;
}
