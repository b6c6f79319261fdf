import { NavigationContainer } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import Animated, { Easing, FadeOut } from 'react-native-reanimated';
import { navigationRef } from '#/core/navigation/root-navigation';
import { onNavigationContainerReady, onNavigationStateChange } from '#/navigation/container-callbacks';
import { navigationTheme } from '#/ui/theme/navigation-theme';
import { LoadingScreen } from './LoadingScreen';
import { MainScreen } from './MainScreen';
import { useBootstrap } from './use-bootstrap';
import { useServices } from './use-services';

const exiting = FadeOut.duration(300).delay(200).easing(Easing.out(Easing.ease));

/** Starts the services and the bootstrap; the navigation tree waits under the loading screen. */
export function ConfigGate() {
  useServices();
  const [status] = useBootstrap();
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={navigationTheme}
      onReady={onNavigationContainerReady}
      onStateChange={onNavigationStateChange}
    >
      <MainScreen appStatus={status} />
      {status === 'LOADING' && (
        <Animated.View exiting={exiting} style={styles.cover}>
          <LoadingScreen />
        </Animated.View>
      )}
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 1 } });
