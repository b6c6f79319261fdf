import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLogger } from '#/core/logger/logger';
import type { ScreenProps } from '#/core/navigation/routes';
import { WebView } from '#/platform/web-view';
import { isOwnFile } from './own-file';

/** A document that lies on the phone. A link can fill in the address, so any other is left unopened. */
export function PDFReaderScreen({ route }: ScreenProps<{ localUri: string }>) {
  const localUri = String(route.params?.localUri ?? '');
  const isShown = isOwnFile(localUri);
  useEffect(() => {
    if (!isShown) getLogger().warn('[PDFReader] Left an address unopened that is no file of the app');
  }, [isShown]);
  return (
    <View testID="PDFReaderScreen-root" style={styles.screen}>
      {isShown && <WebView isFile source={{ uri: localUri }} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
