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
import { handleCustomSchemes } from '#/ui/outside-pages/outside-links';
import { sendPostMessageToExternalWebView } from '#/ui/outside-pages/page-messages';
import { closeModal, useGuardedLeave } from '#/ui/outside-pages/use-guarded-leave';
import { TX_UPDATE } from '../bridge/messages';
import { cashierWebViewRef } from '../bridge/page-refs';
import { readProviderResult } from './provider-result';

export interface ExternalProviderParams {
  source: { uri: string } | { html: string };
  /** Sent off as soon as the page is there: it takes the player to the provider. */
  formName?: string;
  /** Without it the cashier page does not wait for an outcome. */
  txId?: string;
}

/** A payment provider's own page, opened by the cashier page, which is told how it ended. */
export function CashierExternalProviderScreen({ route }: { route: { params: ExternalProviderParams } }) {
  const { source, formName, txId } = route.params;
  const result = useRef({ txId, status: 'close' });
  const page = useRef<WebViewHandle>(null);
  const hasOpenedApp = useRef(false);
  const [isLoaded, setIsLoaded] = useState('html' in source);
  const { isOpen, leave } = useGuardedLeave();
  const close = () => closeModal('CashierExternalProviderModal');

  useEffect(
    () => () => {
      if (txId) sendPostMessageToExternalWebView(cashierWebViewRef, TX_UPDATE, result.current);
    },
    [],
  );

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
      result.current = ending;
      leave(close);
    }
    return true;
  };

  const hasSentForm = useRef(!formName);
  const onLoadEnd = () => {
    setIsLoaded(true);
    if (hasSentForm.current) return;
    hasSentForm.current = true;
    page.current?.injectJavaScript(`document.forms[${toScript(formName)}]?.submit(); true;`);
  };

  const onFailure = (failure: PageFailure) => {
    if (failure.statusCode) {
      getLogger().error(new CashierError('[Cashier External] http error', failure));
      return;
    }
    getLogger().error(new CashierError('[Cashier External] loading error', failure));
    leave(close, () => {
      if (failure.description) Toast.error({ message: failure.description });
    });
  };

  return (
    <ModalLayout>
      {isOpen && (
        <WebView
          ref={page}
          testID="CashierExternalProvider-page"
          source={source}
          thirdPartyCookies
          shouldLoad={shouldLoad}
          onLoadEnd={onLoadEnd}
          onFailure={onFailure}
        />
      )}
      {isOpen && !isLoaded && <Loader absolute />}
    </ModalLayout>
  );
}
