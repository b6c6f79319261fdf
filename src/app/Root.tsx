import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { withDatadogLogger } from '#/core/logger/datadog';
import { getStore } from '#/core/store/store';
import { OCSEModalWatcher } from '#/features/legislation/entry';
import { ConfirmationModalHost } from '#/ui/modals/ConfirmationModal';
import { ToastHost } from '#/ui/toast/ToastHost';
import { ConfigGate } from './ConfigGate';
import { ErrorBoundary } from './ErrorBoundary';
import { LoadingScreenContextProvider } from './loading-progress';
import { NetworkConditionTracker } from './offline/NetworkConditionTracker';
import { startApp } from './start';
import { withOTAUpdates } from './updates/with-ota-updates';

startApp();

const App = () => (
  <GestureHandlerRootView style={styles.fill}>
    <Provider store={getStore()}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <KeyboardProvider>
          <ErrorBoundary>
            <LoadingScreenContextProvider>
              <ConfigGate />
            </LoadingScreenContextProvider>
            <OCSEModalWatcher />
            <ToastHost inset={initialWindowMetrics?.insets.top} />
            <ConfirmationModalHost />
            <NetworkConditionTracker />
          </ErrorBoundary>
        </KeyboardProvider>
      </SafeAreaProvider>
    </Provider>
  </GestureHandlerRootView>
);

export const Root = withOTAUpdates(withDatadogLogger(App));

const styles = StyleSheet.create({ fill: { flex: 1 } });
