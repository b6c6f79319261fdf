import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { originOf, withoutQuery } from './page-address';
import type { WebViewProps } from './types';

/** A page of someone else's inside a screen. */
export function WebView({
  ref,
  basicAuth,
  scriptBeforeContent,
  scriptAfterLoad,
  shouldLoad,
  onMessage,
  onLoadEnd,
  onFailure,
  mediaNeedsAction = false,
  thirdPartyCookies = false,
  sharesLocation = false,
  style,
  ...props
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
    reload: () => view.current?.reload(),
  }));
  const home = 'uri' in props.source ? originOf(props.source.uri) : '';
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
        const request = { url, isTopFrame: isTopFrame !== false };
        const isWanted = shouldLoad?.(request) ?? true;
        // The library would give the credentials to every host that asks.
        const isTrusted = !basicAuth || !request.isTopFrame || originOf(url) === home;
        return isWanted && isTrusted;
      }}
      onMessage={
        onMessage &&
        (({ nativeEvent }) => onMessage({ data: nativeEvent.data, origin: originOf(nativeEvent.url) }))
      }
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent: { url, description } }) =>
        onFailure?.({ url: withoutQuery(url), description: withoutQuery(description) })
      }
      onHttpError={({ nativeEvent: { url, description, statusCode } }) =>
        onFailure?.({ url: withoutQuery(url), description, statusCode })
      }
      // Links with a scheme of their own reach the filter instead of another app.
      originWhitelist={['*']}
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
      style={[styles.page, style]}
    />
  );
}

const styles = StyleSheet.create({
  // Fully opaque pages flash white on some phones while a screen opens.
  page: { backgroundColor: 'transparent', opacity: 0.99 },
});
