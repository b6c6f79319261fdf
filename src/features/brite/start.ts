import { selectIsLoggedIn } from '#/core/auth/selectors';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { getState } from '#/core/store/store';
import { getOpenPayment } from './payment/open-payment';

/** After a start and after a login. What pays is loaded only for somebody who has something to hear. */
export function startPayments(): void {
  eventManager.on(AppEventsList.afterAppReady, async () => {
    const txnId = getOpenPayment();
    if (!txnId || !selectIsLoggedIn(getState())) return;
    const { tellOfCutOffPayment } = await import('./payment/cut-off-payment');
    await tellOfCutOffPayment(txnId);
  });
}
