import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LOADING_SCREEN_EXITING_ANIMATION_DELAY } from '#/constants/animations';
import { navigationRef } from '#/core/navigation/root-navigation';
import { onNavigationContainerReady, onNavigationStateChange } from '#/navigation/container-callbacks';
import { useDeepLinks } from '#/navigation/links/deep-links';
import { applicationName } from '#/platform/device';
import { withExitingAnimation } from '#/ui/animations/with-animation';
import { navigationTheme } from '#/ui/theme/navigation-theme';
import { FirstTabAhead } from './FirstTabAhead';
import { LoadingScreen } from './LoadingScreen';
import { MainScreen } from './MainScreen';
import { useBootstrap } from './use-bootstrap';
import { useServices } from './use-services';

/** Of the page in the browser; screens without a header have only names for the code. */
const documentTitle = {
  formatter: (options?: { title?: string }) => [options?.title, applicationName].filter(Boolean).join(' · '),
};
// A touch already goes to what shines through.
const leaving = {
  delay: LOADING_SCREEN_EXITING_ANIMATION_DELAY,
  pointerEvents: 'box-none',
} as const;

/** Starts the services and the bootstrap; the navigation tree waits under the loading screen. */
export function ConfigGate() {
  useServices();
  useDeepLinks();
  const [status, pageStatus] = useBootstrap();
  // One drawing later, so that the loading screen comes and goes before the tabs are drawn under it.
  const [shownStatus, setShownStatus] = useState(pageStatus);
  useEffect(() => setShownStatus(pageStatus), [pageStatus]);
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
      {withExitingAnimation(status === 'LOADING' && <LoadingScreen />, leaving)}
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
