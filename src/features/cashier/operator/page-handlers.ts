import type { Bonus } from '#/api/platform-layer/bonus';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { NavigationTarget } from '#/core/navigation/routes';
import { service } from '#/core/services';
import { nextTick } from '#/core/utils/timing';
import * as tracking from '#/tracking/dispatchers/ostrix-cashier';
import { sendPostMessageToExternalWebView } from '#/ui/outside-pages/page-messages';
import { IntermediaryCashierEvents } from '../bridge/messages';
import { cashierButtonWebViewRef } from '../bridge/page-refs';
import { type CashierPageEvents, describeRefusal, getFallbackMethod } from './page-events';

/** What the page's reports can do to the cashier on screen. */
export interface OpenCashier {
  bonus?: Bonus;
  isQuickDeposit: boolean;
  onPageReady(): void;
  onInitialised(start: CashierPageEvents['INITIALIZED']): void;
  closeDialog(): void;
  close(next?: () => void): void;
}

type CashierPageHandlers = {
  [Name in keyof CashierPageEvents]: (payload: CashierPageEvents[Name], cashier: OpenCashier) => void;
};

const open = (target: NavigationTarget) => () => RootNavigation.open(target);

export const PAGE_HANDLERS: CashierPageHandlers = {
  ZC_READY: (_, cashier) => cashier.onPageReady(),
  ZC_DIALOG_CLOSE: (_, cashier) => cashier.closeDialog(),
  ERROR({ error }, cashier) {
    if (error?.status === 401) cashier.close();
  },
  INITIALIZED: (start, cashier) => cashier.onInitialised(start),
  CLOSE({ payload }, { bonus, close }) {
    const params = { offerBonusSelectionModal: true, bonus };
    close(payload?.changeBonus ? open({ screen: 'CashierRouterModal', params }) : undefined);
  },
  EMAIL_US(payload) {
    service('support')?.openEmail();
    tracking.dispatchTrackingUiModalOstrixCashierContactUs(payload, 'email');
  },
  CHAT_WITH_US(payload) {
    service('support')?.openChat({ reason: describeRefusal(payload) });
    tracking.dispatchTrackingUiModalOstrixCashierContactUs(payload, 'chat');
  },
  SEE_ALL_BONUSES(payload) {
    nextTick(() => RootNavigation.navigate('AccountStack', { screen: 'BonusesModal' }));
    tracking.dispatchTrackingOstrixCashierOpenActiveBonuses(payload);
  },
  TRANSACTION_COMPLETED(payload, { isQuickDeposit }) {
    eventManager.emit(AppEventsList.afterCashierTransactionCompleted, { ...payload, isQuickDeposit });
    sendPostMessageToExternalWebView(cashierButtonWebViewRef, IntermediaryCashierEvents.DepositButtonUpdate);
  },
  OPEN_FULL_CASHIER(payload, cashier) {
    const fallbackMethod = getFallbackMethod(payload.payload);
    if (fallbackMethod) tracking.dispatchTrackingOstrixCashierFallbackMethod(payload);
    const params = { shouldSkipInitialViewJump: true, ...(fallbackMethod && { fallbackMethod }) };
    cashier.close(open({ screen: 'OstrixCashierStack', params: { screen: 'OstrixCashierModal', params } }));
  },
  VIEW_CHANGE: (payload) => tracking.dispatchTrackingOstrixCashierViewChange(payload),
};
