import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { getStore } from '#/core/store/store';
import { i18n } from '#/core/translation/i18n';
import { onBackButton } from '#/platform/back-button';
import { restartApp } from '#/platform/restart';
import { AppColors } from '#/ui/theme/colors';
import texts from '../sandbox/content/translations/en_ROW.json';
import { Contents } from './Contents';
import { PageView } from './PageView';
import { pages } from './pages';

i18n.install('en', texts);

/** The gallery where there is no address bar. Whoever leaves it starts the app as ever. */
export function PhoneGallery() {
  const [name, setName] = useState('');
  const page = pages.get(name);
  useEffect(
    () =>
      onBackButton(() => {
        if (name) setName('');
        else restartApp();
        return true;
      }),
    [name],
  );
  return (
    <Provider store={getStore()}>
      <SafeAreaView style={styles.screen}>
        {page ? (
          <PageView {...page} onBack={() => setName('')} />
        ) : (
          <Contents onOpen={setName} onLeave={restartApp} />
        )}
      </SafeAreaView>
    </Provider>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.black } });
