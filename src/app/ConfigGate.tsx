import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigationRef } from '#/core/navigation/root-navigation';
import { onNavigationContainerReady, onNavigationStateChange } from '#/navigation/container-callbacks';
import { useDeepLinks } from '#/navigation/links/deep-links';
import { applicationName } from '#/platform/device';
import { navigationTheme } from '#/ui/theme/navigation-theme';
import { FirstTabAhead } from './FirstTabAhead';
import { isLoadingSignal } from './loading-progress';
import { MainScreen } from './MainScreen';
import { useBootstrap } from './use-bootstrap';
import { useServices } from './use-services';

/** Of the page in the browser; screens without a header have only names for the code. */
const documentTitle = {
  formatter: (options?: { title?: string }) => [options?.title, applicationName].filter(Boolean).join(' · '),
};

/** Starts the services and the bootstrap; the navigation tree waits under the loading screen. */
export function ConfigGate() {
  useServices();
  useDeepLinks();
  const [status, pageStatus] = useBootstrap();
  // One drawing later, so that the loading screen comes and goes before the tabs are drawn under it.
  const [shownStatus, setShownStatus] = useState(pageStatus);
  useEffect(() => setShownStatus(pageStatus), [pageStatus]);
  useLayoutEffect(() => {
    isLoadingSignal.value = status === 'LOADING';
  }, [status]);
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={navigationTheme}
      documentTitle={documentTitle}
      onReady={onNavigationContainerReady}
      onStateChange={onNavigationStateChange}
    >
      <View aria-hidden={status === 'LOADING'} style={styles.page}>
        <MainScreen appStatus={shownStatus} />
      </View>
      {status === 'LOADING' && <FirstTabAhead isDrawn={shownStatus !== 'LOADING'} />}
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
