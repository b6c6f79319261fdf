import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { getStore } from '#/core/store/store';
import { i18n } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import texts from '../sandbox/content/translations/en_ROW.json';
import { Contents } from './Contents';
import { PageView } from './PageView';
import { pages } from './pages';

i18n.install('en', texts);

const isFramed = self !== top;
const isComputer = !isFramed && matchMedia('(min-width: 800px)').matches;

const show = (name: string) => location.assign(`#${name}`);
const leave = () => location.assign('/');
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
          {isComputer ? (
            <Desk name={page ? name : 'theme'} />
          ) : page ? (
            <PageView {...page} onBack={isFramed ? undefined : () => show('')} />
          ) : (
            <Contents onOpen={show} onLeave={leave} />
          )}
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </Provider>
  );
}

/** The list, and beside it a page in a window of a phone's size, because all sizes follow the window. */
const Desk = ({ name }: { name: string }) => (
  <View style={styles.desk}>
    <View style={styles.contents}>
      <Contents current={name} onOpen={show} onLeave={leave} />
    </View>
    <View style={styles.table}>
      <iframe key={name} title={pages.get(name)?.title} src={`/gallery#${name}`} style={phone} />
    </View>
  </View>
);

const phone = {
  width: 412,
  height: 'min(915px, 100% - 32px)',
  border: 0,
  borderRadius: 24,
  backgroundColor: AppColors.background,
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  desk: { flex: 1, flexDirection: 'row' },
  contents: { width: 360 },
  table: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: AppColors.lightGray },
});
