import { useRef } from 'react';
import { useAppState } from '#/core/hooks/use-app-state';
import { handleCustomSchemes } from '#/ui/outside-pages/outside-links';
import { sendPostMessageToExternalWebView } from '#/ui/outside-pages/page-messages';
import { closeModal } from '#/ui/outside-pages/use-guarded-leave';
import { TX_UPDATE } from '../bridge/messages';
import { cashierWebViewRef } from '../bridge/page-refs';
import { openProviderForm, openProviderPage } from './open-outside-payment';
import type { OutsidePayment } from './page-events';

/** Payments that go on outside the cashier page: on a provider's page, or in an app of the player's bank. */
export function useOutsidePayments() {
  const isPaying = useRef(false);
  const openDialog = useRef<string>(undefined);
  const pendingUpiPayment = useRef<string>(undefined);

  useAppState({
    onForeground() {
      const txId = pendingUpiPayment.current;
      if (!txId) return;
      pendingUpiPayment.current = undefined;
      sendPostMessageToExternalWebView(cashierWebViewRef, TX_UPDATE, { txId });
    },
  });

  return {
    isPaying: () => isPaying.current,
    /** As the page says it, who hears how the payment goes. */
    setIsPaying(isPending: boolean) {
      isPaying.current = isPending;
    },
    open(payment: OutsidePayment) {
      const { html, url, txId, dialogId } = payment;
      if (!html && !url) return;
      // A form that nobody can send opens nothing.
      if (!html || payment.formName) isPaying.current = true;
      if (html) openProviderForm({ ...payment, html });
      else if (url?.startsWith('upi://')) {
        handleCustomSchemes(url);
        pendingUpiPayment.current = txId;
      } else if (url) {
        openDialog.current = dialogId;
        openProviderPage({ source: { uri: url }, txId });
      }
    },
    close() {
      if (openDialog.current) closeModal('CashierExternalProviderModal');
      openDialog.current = undefined;
    },
  };
}
