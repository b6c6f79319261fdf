import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageFrame } from './page-frame';
import type { WebViewProps } from './types';

/** A page of someone else's inside a screen. */
export function WebView(props: WebViewProps) {
  const { ref, source, style, testID } = props;
  const container = useRef<View>(null);
  const page = useRef<PageFrame>(null);
  const latest = useRef(props);

  useEffect(() => {
    latest.current = props;
  });

  useEffect(() => {
    const frame = new PageFrame(container.current as unknown as HTMLElement, () => latest.current);
    page.current = frame;
    frame.open();
    return () => frame.close();
  }, ['uri' in source ? source.uri : source.html]);

  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => page.current?.run(script),
  }));

  return <View ref={container} testID={testID} style={[styles.page, style]} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
});
