import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { BuildEnv } from '#/core/config/build-env';
import { WebView } from '#/platform/web-view';
import { onlyAt } from '#/platform/web-view/page-scripts';
import type { WebViewHandle, WebViewProps } from '#/platform/web-view/types';
import type { HostPage } from './host-page';
import { type OpenPage, type ParseError, readPageMessage, type WebViewPostMessage } from './page-messages';

/** Outside production, a page tells its errors to whoever is testing it. */
const ERROR_ALERTS =
  BuildEnv.env === 'production'
    ? ''
    : `window.onerror = (message, source, line, column) => {
  alert('Message: ' + message + ' - Source: ' + source + ' Line: ' + line + ':' + column);
  return true;
};
`;

export interface OutsidePageProps<Message>
  extends Omit<WebViewProps, 'ref' | 'source' | 'basicAuth' | 'onMessage' | 'onReplaced'> {
  ref?: Ref<OpenPage>;
  page: HostPage;
  onMessage(message: Message): void;
  parseError?: ParseError;
}

/**
 * A page of the operator's website inside a screen: the cashier, the bank, an identity or location check. It alone is
 * heard and spoken to, and only its host is given the login of the website.
 */
export function OutsidePage<Message extends object = WebViewPostMessage>({
  ref,
  page,
  onMessage,
  parseError,
  scriptBeforeContent = '',
  scriptAfterLoad,
  ...props
}: OutsidePageProps<Message>) {
  const { uri, origin, headers } = page;
  const view = useRef<WebViewHandle>(null);
  const [visit, setVisit] = useState(0);
  useImperativeHandle(ref, () => ({
    origin,
    injectJavaScript: (script) => view.current?.injectJavaScript(onlyAt(origin, script)),
  }));
  return (
    <WebView
      {...props}
      key={visit}
      ref={view}
      source={{ uri, headers }}
      basicAuth={BuildEnv.appConfig.HOST_BASIC_AUTH_CREDENTIALS}
      scriptBeforeContent={onlyAt(origin, `${ERROR_ALERTS}${scriptBeforeContent}`)}
      scriptAfterLoad={scriptAfterLoad && onlyAt(origin, scriptAfterLoad)}
      onReplaced={() => setVisit(visit + 1)}
      onMessage={(posted) => {
        const message = readPageMessage<Message>(posted, origin, parseError);
        if (message) onMessage(message);
      }}
    />
  );
}
