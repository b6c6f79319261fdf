import { selectIsLoggedIn } from '#/core/auth/selectors';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { getState } from '#/core/store/store';
import { getOpenPayments } from './payment/open-payment';

/** After a start and after a login. What pays is loaded only for somebody who has something to hear. */
export function startPayments(): void {
  eventManager.on(AppEventsList.afterAppReady, async ({ isInitialLoad }) => {
    // A visitor who has paid hears of it when the app is opened, not whoever is there after a logout.
    const isAnyOpen = getOpenPayments().length || MMKVEncryptedStorage.getString('open_withdrawal');
    if (!isAnyOpen || !(isInitialLoad || selectIsLoggedIn(getState()))) return;
    const { tellOfCutOffPayments } = await import('./payment/cut-off-payment');
    await tellOfCutOffPayments();
  });
}
