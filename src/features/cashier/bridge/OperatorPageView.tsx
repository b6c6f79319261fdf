/*
 * Shows an operator's page in a web view and connects it with the app both ways. What the page
 * posts goes through readPageMessage together with the page's origin, and only what that returns
 * reaches onEvent. Scripts go the other way through the handle in ref, which carries the same
 * origin.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { BuildEnv } from '#/core/config/build-env';
import { WebView } from '#/platform/web-view';
import type { WebViewHandle, WebViewProps } from '#/platform/web-view/types';
import { type OpenPage, readPageMessage, type WebViewPostMessage } from './messages';
import type { OperatorPage } from './operator-page';

/** Outside production, a page tells its errors to whoever is testing it. */
const injectedJavaScriptBeforeContentLoaded =
  BuildEnv.env === 'production'
    ? undefined
    : `window.onerror = (message, source, line, column) => {
  alert('Message: ' + message + ' - Source: ' + source + ' Line: ' + line + ':' + column);
  return true;
};
true;`;

interface Props extends Pick<WebViewProps, 'shouldLoad' | 'onFailure' | 'style' | 'testID'> {
  ref: Ref<OpenPage>;
  page: OperatorPage;
  /** What the log calls the page. */
  name: string;
  onEvent(message: WebViewPostMessage): void;
}

/** Shows a page of the operator's and hears it, and nobody else. */
export function OperatorPageView({ ref, page, name, onEvent, ...props }: Props) {
  const { uri, origin, headers } = page;
  const view = useRef<WebViewHandle>(null);
  // Without a list of dependencies the handle is renewed with each render, so its origin follows
  // the page.
  useImperativeHandle(ref, () => ({
    origin,
    // Looks for the view at the time of the call; if it is not mounted, the script is dropped
    // without an error.
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));
  return (
    <WebView
      {...props}
      ref={view}
      source={{ uri, headers }}
      basicAuth={BuildEnv.appConfig.HOST_BASIC_AUTH_CREDENTIALS}
      scriptBeforeContent={injectedJavaScriptBeforeContentLoaded}
      thirdPartyCookies
      onMessage={(posted) => {
        const message = readPageMessage(posted, origin, name);
        // A post that yields no message ends here, and the parent does not hear of it.
        if (message) onEvent(message);
      }}
    />
  );
}
