import { AppError } from '#/core/errors/app-error';
import { usePress } from '#/core/hooks/use-press';
import { getLogger } from '#/core/logger/logger';
import { getThrillTechConnect } from './connect';
import { showThrillTechNotification } from './notices';
import { useThrillTech } from './use-thrill-tech';
import { ThrillTechNotificationVariant } from './vocabulary';

interface Options {
  /** Who asks, for the log. */
  name: string;
  onDone: () => void;
}

/** Joins and leaves the jackpot. Whether the player takes part changes only when the service says so. */
export function useOptIn({ name, onDone }: Options) {
  const { jackpotId, contributionCurrency: currency } = useThrillTech();
  const [send, isSending] = usePress(async (optIn: boolean, amount: number) => {
    if (!jackpotId || !currency) return;
    const { OptIn, OptOut } = ThrillTechNotificationVariant;
    const variant = optIn ? OptIn : OptOut;
    try {
      await getThrillTechConnect().optIn({ jackpotId, optIn, amount, currency });
      onDone();
      showThrillTechNotification({ variant });
    } catch (error) {
      const message = `[ThrillTech]: Failed to ${optIn ? 'opt-in to' : 'opt-out of'} jackpot`;
      getLogger().error(new AppError(message, name, { error }));
    }
  });

  return {
    isSending,
    join: (amount: number | undefined) => amount && send(true, amount),
    leave: () => send(false, 0),
  };
}
