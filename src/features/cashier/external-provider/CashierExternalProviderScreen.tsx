import { useEffect, useRef, useState } from 'react';
import { CashierError } from '#/core/errors/app-error';
import { useAppState } from '#/core/hooks/use-app-state';
import { getLogger } from '#/core/logger/logger';
import { Toast } from '#/core/toast';
import { WebView } from '#/platform/web-view';
import { toScript } from '#/platform/web-view/page-scripts';
import type { LoadRequest, PageFailure, WebViewHandle } from '#/platform/web-view/types';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AboveKeyboard } from '#/ui/outside-pages/AboveKeyboard';
import { handleCustomSchemes } from '#/ui/outside-pages/outside-links';
import { sendPostMessageToExternalWebView } from '#/ui/outside-pages/page-messages';
import { closeModal, useGuardedLeave } from '#/ui/outside-pages/use-guarded-leave';
import { TX_UPDATE } from '../bridge/messages';
import { cashierWebViewRef } from '../bridge/page-refs';
import { tellOfPendingPayment } from '../tell-of-pending-payment';
import { type ExternalProviderResult, readProviderResult } from './provider-result';

export interface ExternalProviderParams {
  source: { uri: string } | { html: string };
  /** Sent off as soon as the page is there: it takes the player to the provider. */
  formName?: string;
  /** Without it the cashier page does not wait for an outcome. */
  txId?: string;
}

/**
 * A payment provider's own page, opened by the cashier page, which is told how it ended. A further page takes the place
 * of the one that is open, as the next step of the same payment or for another.
 */
export function CashierExternalProviderScreen({ route }: { route: { params: ExternalProviderParams } }) {
  const { source, txId } = route.params;
  const result = useRef<ExternalProviderResult>({});
  useEffect(() => {
    if (!txId) return;
    result.current = { txId, status: 'close' };
    return () => sendPostMessageToExternalWebView(cashierWebViewRef, TX_UPDATE, result.current);
  }, [txId]);

  return (
    <ModalLayout>
      <ProviderPage
        key={`${txId} ${'uri' in source ? source.uri : source.html}`}
        {...route.params}
        onEnd={(ending) => {
          result.current = ending;
        }}
      />
    </ModalLayout>
  );
}

interface PageProps extends ExternalProviderParams {
  onEnd: (result: ExternalProviderResult) => void;
}

function ProviderPage({ source, formName, txId, onEnd }: PageProps) {
  const page = useRef<WebViewHandle>(null);
  const hasOpenedApp = useRef(false);
  const [isLoaded, setIsLoaded] = useState('html' in source);
  const { isOpen, leave } = useGuardedLeave();
  const close = () => closeModal('CashierExternalProviderModal');

  useAppState({
    onForeground() {
      if (!hasOpenedApp.current) return;
      hasOpenedApp.current = false;
      leave(close);
    },
  });

  const shouldLoad = ({ url }: LoadRequest) => {
    if (url === 'about:blank') return true;
    if (handleCustomSchemes(url)) {
      hasOpenedApp.current = true;
      return false;
    }
    const ending = 'uri' in source && url === source.uri ? undefined : readProviderResult(url);
    if (ending) {
      onEnd(ending);
      leave(close);
    }
    return true;
  };

  /** From the first page on, the player may have paid. */
  const hasBegun = useRef(false);
  const onLoadEnd = () => {
    setIsLoaded(true);
    if (formName && !hasBegun.current) {
      // A button of that name hides the form's own method.
      const submit = `HTMLFormElement.prototype.submit.call(document.forms[${toScript(formName)}])`;
      page.current?.injectJavaScript(`document.forms[${toScript(formName)}] && ${submit}; true;`);
    }
    hasBegun.current = true;
  };

  const onFailure = (failure: PageFailure) => {
    if (failure.statusCode) {
      getLogger().error(new CashierError('[Cashier External] http error', failure));
      return;
    }
    getLogger().error(new CashierError('[Cashier External] loading error', failure));
    if (hasBegun.current) {
      // Without a status the cashier page asks its server.
      onEnd({ txId });
      leave(close, tellOfPendingPayment);
      return;
    }
    leave(close, () => {
      if (failure.description) Toast.error({ message: failure.description });
    });
  };

  return (
    <>
      {isOpen && (
        <AboveKeyboard>
          <WebView
            ref={page}
            testID="CashierExternalProvider-page"
            source={source}
            thirdPartyCookies
            shouldLoad={shouldLoad}
            onLoadEnd={onLoadEnd}
            onFailure={onFailure}
          />
        </AboveKeyboard>
      )}
      {isOpen && !isLoaded && <Loader absolute />}
    </>
  );
}
