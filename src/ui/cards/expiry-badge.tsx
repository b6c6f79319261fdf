import { parseISO } from 'date-fns';
import { useExpiryTicker } from '#/core/hooks/use-expiry-ticker';
import { isValidDateString } from '#/core/utils/dates';
import { AnimatedTimerIcon } from '#/ui/animations/AnimatedTimerIcon';
import { scale } from '#/ui/theme/sizes';
import type { CardBottomLabelProps } from './CardLabels';

/** The time that is left, on a card's picture. Nothing for what has no end. */
export const expiryBadge = (
  expiresAt: string | undefined,
  onExpired?: () => void,
  prefix = '',
): CardBottomLabelProps | undefined =>
  expiresAt && isValidDateString(expiresAt)
    ? {
        icon: <AnimatedTimerIcon size={scale(18)} />,
        text: (
          <>
            {prefix}
            <RemainingTime key={expiresAt} expiresAt={parseISO(expiresAt)} onExpired={onExpired} />
          </>
        ),
      }
    : undefined;

/** Each second draws this text anew, and nothing of the card around it. */
const RemainingTime = (expiry: { expiresAt: Date; onExpired?: () => void }) =>
  useExpiryTicker(expiry).remainingTime;
