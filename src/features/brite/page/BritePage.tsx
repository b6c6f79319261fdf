import { useRef } from 'react';
import { BRITE_IFRAME_STATE } from '#/constants/payments';
import { selectMobileAppConfig } from '#/core/app-slice/selectors';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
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
import { getBriteStateDescription } from '../rules/outcomes';
import { isBritePage } from './addresses';

const OUTSIDE_PAGE_DELAY = 200;

/** What the page posts; `state` comes with a change of state and with the end. */
interface BriteMessage {
  event?: 'load' | 'ready' | 'state' | 'close';
  state?: number;
}

const describeParseError = (cause: unknown) =>
  new AppError('[Brite] BriteFrame postMessage parsing error', 'BritePostMessageReceivedError', cause);

const isFinal = (state: number | undefined) =>
  state === BRITE_IFRAME_STATE.STATE_FAILED || state === BRITE_IFRAME_STATE.STATE_COMPLETED;

interface Props {
  /** With it the page opens the transaction that was begun for the player. */
  signature: string | undefined;
  onLoad: () => void;
  onStateChange: (state: number | undefined) => void;
  /** The player has closed the page before the transaction came to an end. */
  onClose: () => void;
  onFailure: (failure: PageFailure) => void;
}

/** The operator's page that takes the player through a payment or a login by bank. */
export function BritePage({ signature, onLoad, onStateChange, onClose, onFailure }: Props) {
  const page = useRef<OpenPage>(null);
  const siteName = useAppSelector(selectMobileAppConfig)?.brite_sitename;

  const onMessage = ({ event, state }: BriteMessage) => {
    const step = `${state}:${getBriteStateDescription(state) ?? ''}`;
    getLogger().debug(`[Brite] BriteFrame ${event} event`, { step: state === undefined ? undefined : step });
    switch (event) {
      case 'ready':
        return sendPostMessageToExternalWebView(page, 'signature_acquired', { signature });
      case 'load':
        dispatchTrackingBrite3rdPartyPageShown();
        return onLoad();
      case 'state':
        dispatchTrackingInteractionBriteAuthStepPassed(step);
        return onStateChange(state);
      case 'close':
        // A transaction that has ended is followed by what its last state brings.
        if (!isFinal(state)) onClose();
    }
  };

  const shouldLoad = ({ url, isTopFrame }: LoadRequest) => {
    if (url === 'about:blank') return true;
    if (url.endsWith('.pdf')) {
      openInBrowser(url);
      return false;
    }
    if (handleCustomSchemes(url)) return false;
    if (!isTopFrame || isBritePage(url, siteName)) return true;
    // The player's bank gets a page of its own, above this one, which runs on and hears how it ends.
    nextTick(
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
