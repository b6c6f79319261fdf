import type { ComponentType } from 'react';
import { useSyncExternalStore } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { getStore } from '#/core/store/store';
import { i18n } from '#/core/translation/i18n';
import texts from '../sandbox/content/translations/en_ROW.json';

interface Page {
  title: string;
  Example: ComponentType;
}

declare const require: {
  context(folder: string, deep: boolean, files: RegExp): { keys(): string[]; (file: string): Page };
};

i18n.install('en', texts);

const files = require.context('.', false, /^\.\/(?!index)[a-z-]+\.tsx$/);
const pages = new Map(files.keys().map((file) => [file.slice(2, -4), files(file)]));

const readHash = () => location.hash.slice(1);
const onHashChange = (listener: () => void) => {
  addEventListener('hashchange', listener);
  return () => removeEventListener('hashchange', listener);
};

/** Every component in its states: `#name` shows one page, without a name the list of all. */
export function Gallery() {
  const name = useSyncExternalStore(onHashChange, readHash);
  const page = pages.get(name);

  return (
    <Provider store={getStore()}>
      <SafeAreaProvider>
        <GestureHandlerRootView style={styles.screen}>
          {page ? (
            <KeyboardProvider>
              <page.Example />
            </KeyboardProvider>
          ) : (
            <ScrollView contentContainerStyle={styles.list}>
              {[...pages].map(([key, { title }]) => (
                <Pressable key={key} accessibilityRole="link" onPress={() => location.assign(`#${key}`)}>
                  <Text style={styles.link}>{title}</Text>
                </Pressable>
              ))}
            </ScrollView>
          )}
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#111' },
  list: { padding: 24, gap: 16 },
  link: { color: '#fff', fontSize: 18 },
});
