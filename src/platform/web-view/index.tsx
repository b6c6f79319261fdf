import { requireNativeModule } from 'expo';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { originOf, withoutQuery } from './page-address';
import type { WebViewProps } from './types';

const webViews = requireNativeModule<{ allowCapture(origins: string[]): void }>('WebViews');

/** Whom each web view on screen lets use the camera and the microphone. */
const capturing = new Set<string[]>();

function allowCapture(origins: string[]) {
  const tell = () => webViews.allowCapture([...capturing].flat());
  capturing.add(origins);
  tell();
  return () => {
    capturing.delete(origins);
    tell();
  };
}

/** The phone calls a page loaded just before it says that the page has failed. */
const FAILURE_FOLLOWS_WITHIN = 50;

/** A page of someone else's inside a screen. What it is trusted with is decided in modules/web-views. */
export function WebView({
  ref,
  basicAuth,
  scriptBeforeContent,
  scriptAfterLoad,
  shouldLoad,
  onMessage,
  onLoadEnd,
  onReplaced,
  onFailure,
  mediaNeedsAction = false,
  thirdPartyCookies = false,
  sharesLocation = false,
  capturesFor,
  style,
  ...props
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const refused = useRef<string>(undefined);
  const loadEnd = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(loadEnd.current), []);
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));
  const capturing = capturesFor?.join();
  useEffect(() => (capturing ? allowCapture(capturing.split(',')) : undefined), [capturing]);
  return (
    <NativeWebView<object>
      {...props}
      ref={view}
      basicAuthCredential={basicAuth}
      injectedJavaScriptBeforeContentLoaded={scriptBeforeContent}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly
      injectedJavaScript={scriptAfterLoad}
      injectedJavaScriptForMainFrameOnly
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        const isWanted = shouldLoad?.({ url, isTopFrame: isTopFrame !== false }) ?? true;
        refused.current = isWanted ? undefined : url;
        return isWanted;
      }}
      // The phone waits a quarter of a second for the answer above, then loads the page all the same; and it asks about
      // a form only when the page that the form leads to is there.
      onLoadStart={({ nativeEvent: { url } }) => {
        if (url !== refused.current) return;
        view.current?.stopLoading();
        onReplaced?.();
      }}
      onMessage={
        onMessage &&
        (({ nativeEvent }) => onMessage({ data: nativeEvent.data, origin: originOf(nativeEvent.url) }))
      }
      onLoad={() => {
        clearTimeout(loadEnd.current);
        loadEnd.current = setTimeout(() => onLoadEnd?.(), FAILURE_FOLLOWS_WITHIN);
      }}
      onError={({ nativeEvent: { url, description } }) => {
        clearTimeout(loadEnd.current);
        if (url !== refused.current)
          onFailure?.({ url: originOf(url), description: withoutQuery(description) });
        onLoadEnd?.();
      }}
      onHttpError={({ nativeEvent: { url, description, statusCode } }) =>
        onFailure?.({ url: originOf(url), description, statusCode })
      }
      // The view stays empty from here on; a page that is wanted again needs a new one.
      onRenderProcessGone={({ nativeEvent: { didCrash } }) =>
        onFailure?.({
          url: 'uri' in props.source ? originOf(props.source.uri) : '',
          hasCrashed: didCrash,
        })
      }
      renderError={() => <View style={styles.failed} />}
      // Links with a scheme of their own reach the filter instead of another app.
      originWhitelist={['*']}
      // What a page would open in a window of its own opens here, past the same filter.
      javaScriptCanOpenWindowsAutomatically
      setSupportMultipleWindows={false}
      mediaPlaybackRequiresUserAction={mediaNeedsAction}
      thirdPartyCookiesEnabled={thirdPartyCookies}
      geolocationEnabled={sharesLocation}
      allowsInlineMediaPlayback
      domStorageEnabled
      automaticallyAdjustContentInsets
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      style={styles.page}
      // The library's frame around the page, which is what takes up room on the screen.
      containerStyle={style}
    />
  );
}

const styles = StyleSheet.create({
  // Fully opaque pages flash white on some phones while a screen opens.
  page: { backgroundColor: 'transparent', opacity: 0.99 },
  // Over the phone's own words, which name the whole address.
  failed: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
});
