/*
 * Hosts the operator's page in a web view and translates between it and the payment. Messages from
 * the page become events sent to the payment, which decides what happens next; this component
 * keeps no state of the transaction itself. In the other direction the page receives one thing,
 * the session's signature, once it says it is ready. Requests to load an address are sorted into
 * those that stay here, those that leave for the browser or another app, and the player's bank,
 * which opens in a modal above.
 */
import { useEffect, useRef } from 'react';
import { BRITE_IFRAME_STATE } from '#/constants/payments';
import { selectMobileAppConfig } from '#/core/app-slice/selectors';
import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useSignalValue } from '#/core/signals';
import { useAppSelector } from '#/core/store/hooks';
import { nextTick } from '#/core/utils/timing';
import type { LoadRequest, PageFailure } from '#/platform/web-view/types';
import { dispatchTrackingInteractionBriteAuthStepPassed } from '#/tracking/dispatchers/brite-cashier';
import { dispatchTrackingBrite3rdPartyPageShown } from '#/tracking/dispatchers/site-events';
import { getHostPage } from '#/ui/outside-pages/host-page';
import { OutsidePage } from '#/ui/outside-pages/OutsidePage';
import { openInBrowser } from '#/ui/outside-pages/open-in-browser';
import { handleCustomSchemes } from '#/ui/outside-pages/outside-links';
import { type OpenPage, sendPostMessageToExternalWebView } from '#/ui/outside-pages/page-messages';
import type { Payment } from '../payment/payment';
import type { PaymentEvent } from '../payment/payment-table';
import { getBriteStateDescription } from '../rules/outcomes';
import { isBritePage } from './addresses';

const OUTSIDE_PAGE_DELAY = 200;

const {
  STATE_TRANSACTION_APPROVAL_STARTED,
  STATE_TRANSACTION_APPROVAL_COMPLETED,
  STATE_CANCELLED,
  STATE_FAILED,
  STATE_COMPLETED,
} = BRITE_IFRAME_STATE;

/** What the page posts; `state` comes with a change of state and with the end. */
interface BriteMessage {
  event?: 'load' | 'ready' | 'state' | 'close';
  state?: number;
}

const describeParseError = (cause: unknown) =>
  new AppError('[Brite] BriteFrame postMessage parsing error', 'BritePostMessageReceivedError', cause);

/**
 * A cancelled transaction is not counted as final, so a 'close' that carries that state, or none,
 * still sends 'closed' to the payment. After a failed or completed state the 'close' is dropped,
 * because the payment is already acting on that state.
 */
const isFinal = (state: number | undefined) => state === STATE_FAILED || state === STATE_COMPLETED;

/** What the page's states mean for a payment. In a login no money can move. */
const PAYMENT_STEPS: Readonly<Record<number, PaymentEvent>> = {
  [STATE_TRANSACTION_APPROVAL_STARTED]: 'approving',
  [STATE_TRANSACTION_APPROVAL_COMPLETED]: 'agreed',
  [STATE_CANCELLED]: 'cancelled',
  [STATE_FAILED]: 'failed',
  [STATE_COMPLETED]: 'completed',
};
const LOGIN_STEPS: Readonly<Record<number, PaymentEvent>> = {
  [STATE_CANCELLED]: 'cancelled',
  [STATE_FAILED]: 'failed',
  [STATE_COMPLETED]: 'recognised',
};

/** The operator's page that takes the player through a payment or a login by bank. */
export function BritePage({ payment }: { payment: Payment }) {
  const page = useRef<OpenPage>(null);
  // The configured name wins over the built-in one. With neither, only addresses under the
  // operator's own page count as part of the transaction.
  const siteName = useAppSelector(selectMobileAppConfig)?.brite_sitename ?? BuildEnv.appConfig.briteSiteName;
  const { flow, session } = useSignalValue(payment.now).facts;
  // Kept in a ref so that the cleanup on unmount finds the timer that was set during a later
  // render.
  const bankTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Nobody is taken to a bank whose payment is over.
  useEffect(() => () => clearTimeout(bankTimer.current), []);

  const onMessage = ({ event, state }: BriteMessage) => {
    // Joins number and description for log and tracking: a state 5 without a description gives
    // '5:'. Messages without a state are logged with no step.
    const step = `${state}:${getBriteStateDescription(state) ?? ''}`;
    getLogger().debug(`[Brite] BriteFrame ${event} event`, { step: state === undefined ? undefined : step });
    switch (event) {
      case 'ready':
        return sendPostMessageToExternalWebView(page, 'signature_acquired', {
          signature: session?.signature,
        });
      case 'load':
        dispatchTrackingBrite3rdPartyPageShown();
        return payment.send('shown');
      case 'state': {
        dispatchTrackingInteractionBriteAuthStepPassed(step);
        // A missing state is looked up as -1, which neither table holds, so it sends nothing. The
        // same goes for approval states during a login: they are tracked, but the payment does not
        // hear of them.
        const happened = (flow === 'login' ? LOGIN_STEPS : PAYMENT_STEPS)[state ?? -1];
        if (happened) payment.send(happened);
        return;
      }
      case 'close':
        // A transaction that has ended is followed by what its last state brings.
        if (!isFinal(state)) payment.send('closed');
    }
  };

  const onFailure = (failure: PageFailure) => {
    const problem = failure.statusCode ? 'Webview http error' : 'Unexpected webview error';
    getLogger().error(new AppError(`[Brite] ${problem}`, 'BriteWebviewError', failure));
    // The payment tells a page that was answered with an HTTP error from one that failed without
    // any status.
    payment.send(failure.statusCode ? 'broken' : 'died');
  };

  // Frames inside the page load freely, apart from PDF files and links to other apps, which are
  // caught before the frame is looked at. A top-level address outside the transaction is refused
  // here and handed to the bank's modal, so this page is not replaced and can go on reporting.
  const shouldLoad = ({ url, isTopFrame }: LoadRequest) => {
    if (url === 'about:blank') return true;
    if (url.endsWith('.pdf')) {
      openInBrowser(url);
      return false;
    }
    if (handleCustomSchemes(url)) return false;
    if (!isTopFrame || isBritePage(url, siteName)) return true;
    // The player's bank gets a page of its own, above this one, which runs on and hears how it ends.
    bankTimer.current = nextTick(
      () => RootNavigation.navigate('BriteExternalProviderModal', { source: { uri: url } }),
      OUTSIDE_PAGE_DELAY,
    );
    return false;
  };

  return (
    <OutsidePage<BriteMessage>
      ref={page}
      testID="Brite-Webview"
      page={getHostPage('/mobileApp/brite')}
      thirdPartyCookies
      parseError={describeParseError}
      onMessage={onMessage}
      shouldLoad={shouldLoad}
      onFailure={onFailure}
    />
  );
}
