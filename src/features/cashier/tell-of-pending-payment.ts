import { selectAppStatus } from '#/core/app-slice/selectors';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { MODAL_ANIMATION_DURATION, navigationRef } from '#/core/navigation/root-navigation';
import { getState } from '#/core/store/store';
import { DEFAULT_TOAST_DURATION, TOAST_TYPES, Toast, type ToastOptions } from '#/core/toast';
import { translate } from '#/core/translation/i18n';

/** The player has left, or an answer is lost, while the money is on its way. */
export const tellOfPendingPayment = () =>
  showUntilRead({
    type: TOAST_TYPES.LIGHT,
    title: translate('OstrixCashier.receiptTxUnderReviewTitle'),
    message: translate('OstrixCashier.receiptTxUnderReviewMsg'),
  });

/**
 * For what is said of money or a pause, which nobody may miss: every change of screen takes notices away, and this one comes again
 * until it has stood for its whole time. While the app starts anew, as after the end of a session, it waits. Returns what
 * keeps it from coming again, for whoever has newer words.
 */
export function showUntilRead(notice: ToastOptions): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const { onPress } = notice;
  // Whoever presses has read it, and what opens then is not covered again.
  const pressed = () => {
    stop();
    onPress?.();
  };
  const shown = onPress ? { ...notice, onPress: pressed } : notice;
  const show = () => {
    if (selectAppStatus(getState()) === 'LOADING') return;
    Toast.show(shown);
    timer = setTimeout(stop, DEFAULT_TOAST_DURATION);
  };
  const showAnew = () => {
    clearTimeout(timer);
    timer = setTimeout(show, MODAL_ANIMATION_DURATION);
  };
  const listeners = [
    navigationRef.addListener('state', showAnew),
    eventManager.on(AppEventsList.afterAppReady, showAnew),
  ];
  function stop(): void {
    clearTimeout(timer);
    for (const end of listeners) end();
  }
  showAnew();
  return stop;
}
