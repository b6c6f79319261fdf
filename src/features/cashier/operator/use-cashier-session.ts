import { useRef, useState } from 'react';
import { CASHIER_MECHANICS, CASHIER_MODE } from '#/constants/payments';
import { lookup } from '#/constants/table';
import { EventTransactionMethod } from '#/constants/tracking';
import { CashierError } from '#/core/errors/app-error';
import { useUserCurrency } from '#/core/hooks/use-currency';
import { getLogger } from '#/core/logger/logger';
import { readServed } from '#/core/served/read-served';
import { useAvailableCurrencies } from '#/core/static-config/hooks';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { isPlainRecord } from '#/core/utils/objects';
import type { LoadRequest, PageFailure } from '#/platform/web-view/types';
import * as tracking from '#/tracking/dispatchers/ostrix-cashier';
import type { WebViewPostMessage } from '#/ui/outside-pages/page-messages';
import { closeModal, useGuardedLeave } from '#/ui/outside-pages/use-guarded-leave';
import { getCashierPage } from '../bridge/cashier-pages';
import { describeParams, getCashierParams } from '../bridge/init-params';
import { cashierWebViewRef } from '../bridge/page-refs';
import { usePageStart } from '../bridge/use-page-start';
import { tellOfPendingPayment } from '../tell-of-pending-payment';
import type { OstrixCashierProps } from './OstrixCashier';
import { openProviderPage } from './open-outside-payment';
import { outsidePayment, type PageSituation } from './page-events';
import { type OpenCashier, PAGE_HANDLERS } from './page-handlers';
import { useCashierUpdates } from './use-cashier-updates';
import { useOutsidePayments } from './use-outside-payments';

export const tellOfUnexpectedError = () =>
  Toast.error({ message: translate('OstrixCashier.errorUnexpectedErrorMessage') });

/** Runs the cashier page from its start to its end, whatever it reports and whoever ends it. */
export function useCashierSession({
  countryCode,
  bonus,
  method = CASHIER_MODE.DEPOSIT,
  isQuickDeposit = false,
  shouldSkipInitialViewJump = false,
  fallbackMethod,
}: OstrixCashierProps & { countryCode?: string }) {
  const [page] = useState(() => getCashierPage(countryCode, isQuickDeposit));
  const [isInitialised, setIsInitialised] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  /** Counts the pages, because one that has died does not come back. */
  const [visit, setVisit] = useState(0);
  const [startToken, setStartToken] = useState<string>();
  const lastPayload = useRef<PageSituation>({});
  const payments = useOutsidePayments();
  const currency = useUserCurrency();
  useAvailableCurrencies();

  const trackedCashier = {
    method:
      method === CASHIER_MODE.WITHDRAWAL ? EventTransactionMethod.Withdrawal : EventTransactionMethod.Deposit,
    mechanic: isQuickDeposit ? CASHIER_MECHANICS.SLIM_DEPOSIT : CASHIER_MECHANICS.FULL_CASHIER,
  };
  const bonusCode = bonus?.bonusCode ?? '';

  const { isOpen, leave } = useGuardedLeave({
    onLeave() {
      const { isFtd = false, isPendingTx = false } = lastPayload.current.payload ?? {};
      tracking.dispatchTrackingOstrixCashierClose(
        { ...trackedCashier, isFtd, sourceView: '' },
        { bonusCode, isPendingTx },
      );
    },
    onLeft() {
      if (payments.isPaying()) tellOfPendingPayment();
    },
  });
  const close = (next?: () => void) =>
    leave(() => closeModal(isQuickDeposit ? 'QuickDepositModal' : 'OstrixCashierStack'), next);
  const closeWithError = () => close(tellOfUnexpectedError);

  const { isPageReady, onPageReady } = usePageStart({
    page: cashierWebViewRef,
    name: 'Cashier',
    getParams: (state) =>
      getCashierParams(state, currency, { bonus, method, shouldSkipInitialViewJump, fallbackMethod }),
    onStart(params) {
      getLogger().debug('[Cashier] Open modal', { url: page.uri, params: describeParams(params) });
      setStartToken(params.parameters.ostrixLayer.accessToken);
    },
    onTimeout: isQuickDeposit ? closeWithError : undefined,
  });
  useCashierUpdates(isInitialised, startToken);

  const cashier: OpenCashier = {
    bonus,
    isQuickDeposit,
    onPageReady() {
      setHasFailed(false);
      onPageReady();
    },
    onInitialised(start) {
      setIsInitialised(true);
      getLogger().debug('[Cashier] Initialized', { payload: start });
      const { isFtd = false, sourceView = '' } = start;
      tracking.dispatchTrackingOstrixCashierOpen({ ...trackedCashier, isFtd, sourceView }, { bonusCode });
    },
    closeDialog: payments.close,
    close,
  };

  const onMessage = ({ eventType, payload }: WebViewPostMessage) => {
    const content = isPlainRecord(payload) ? payload : undefined;
    lastPayload.current = content ?? {};
    const { payload: situation } = lastPayload.current;
    if (situation) payments.setIsPaying(Boolean(situation.isPendingTx));
    const handle = lookup(PAGE_HANDLERS, eventType) as
      | ((payload: object, cashier: OpenCashier) => void)
      | undefined;
    if (handle) handle(content ?? {}, cashier);
    else if (content) payments.open(readServed(outsidePayment, content, 'the cashier page'));
  };

  const shouldLoad = ({ url, isTopFrame }: LoadRequest) => {
    if (!url.startsWith('http')) return false;
    if (!isTopFrame || url === page.uri) return true;
    openProviderPage({ source: { uri: url } });
    return false;
  };

  const openAgain = () => {
    setIsInitialised(false);
    setVisit(visit + 1);
  };

  const onFailure = (failure: PageFailure) => {
    if (failure.statusCode) {
      getLogger().error(new CashierError('Cashier http error', failure));
      closeWithError();
      return;
    }
    getLogger().error(new CashierError('Cashier loading error', failure));
    if (!isInitialised) setHasFailed(true);
    else if (payments.isPaying()) close();
    else openAgain();
  };

  return {
    page,
    visit,
    isOpen,
    isPageReady,
    /** What the player sees in the place of a page that is not there yet. */
    cover: isOpen && !isInitialised ? (hasFailed ? ('failure' as const) : ('loader' as const)) : undefined,
    close: () => close(),
    pageEvents: { onMessage, shouldLoad, onFailure },
  };
}
