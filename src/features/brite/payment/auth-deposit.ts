import { signal } from '@preact/signals-core';
import type { EventTransactionStatus } from '#/constants/tracking';
import { AppEventsList, eventManager } from '#/core/events/event-manager';

interface AuthDeposit {
  /** In currency units; 0 for a login without deposit. */
  amount: number;
  outcome?: EventTransactionStatus;
}

const NONE: AuthDeposit = { amount: 0 };

/** The deposit with which the player has come in; none for the next player. */
export const authDepositSignal = signal(NONE);

export function rememberAuthDeposit(deposit: AuthDeposit): void {
  authDepositSignal.value = deposit;
  eventManager.once(AppEventsList.afterLogout, () => {
    authDepositSignal.value = NONE;
  });
}
