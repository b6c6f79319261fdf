import { parseISO } from 'date-fns';
import { useExpiryTicker } from '#/core/hooks/use-expiry-ticker';
import { AnimatedTimerIcon } from '#/ui/animations/AnimatedTimerIcon';
import { scale } from '#/ui/theme/sizes';
import type { CardBottomLabelProps } from './CardLabels';

/** The time that is left, on a card's picture. Nothing for what has no end. */
export function expiryBadge(
  expiresAt: string | number | undefined,
  onExpired?: () => void,
  prefix = '',
): CardBottomLabelProps | undefined {
  const end = typeof expiresAt === 'string' ? parseISO(expiresAt).getTime() : expiresAt;
  if (!end) return undefined;
  return {
    icon: <AnimatedTimerIcon size={scale(18)} />,
    text: (
      <>
        {prefix}
        <RemainingTime key={end} expiresAt={end} onExpired={onExpired} />
      </>
    ),
  };
}

interface Expiry {
  expiresAt: number;
  onExpired?: () => void;
}

/** Part of a text. Each second draws it anew, and nothing of the card around it. */
export const RemainingTime = (expiry: Expiry) => useExpiryTicker(expiry).remainingTime;

/** For an end that the player is not shown. */
export function ExpiryWatcher(expiry: Expiry) {
  useExpiryTicker(expiry);
  return null;
}
