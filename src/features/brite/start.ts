import { selectIsLoggedIn } from '#/core/auth/selectors';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { getState } from '#/core/store/store';
import { getOpenPayments, getOpenWithdrawal } from './payment/open-payment';

/** After a start and after a login. What pays is loaded only for somebody who has something to hear. */
export function startPayments(): void {
  eventManager.on(AppEventsList.afterAppReady, async ({ isInitialLoad }) => {
    // A visitor who has paid hears of it when the app is opened, not whoever is there after a logout.
    const isAnyOpen = getOpenPayments().length || getOpenWithdrawal();
    if (!isAnyOpen || !(isInitialLoad || selectIsLoggedIn(getState()))) return;
    const { tellOfCutOffPayments } = await import('./payment/cut-off-payment');
    await tellOfCutOffPayments();
  });
}
