import { signal } from '@preact/signals-react';
import { AppEventsList, eventManager } from '#/core/events/event-manager';

/** What the player has deposited while logging in, in currency units; 0 without a deposit, and for the next player. */
export const briteAuthDepositAmount = signal(0);

export function rememberAuthDeposit(amount = 0): void {
  briteAuthDepositAmount.value = amount;
  const stop = eventManager.on(AppEventsList.afterLogout, () => {
    briteAuthDepositAmount.value = 0;
    stop();
  });
}
