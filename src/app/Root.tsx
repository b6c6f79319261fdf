import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { useSignalValue } from '#/core/signals';
import { restartApp } from '#/platform/restart';
import { onUnhandledError } from '#/platform/unhandled-errors';
import { fetchUpdate } from '#/platform/updates';
import { App, Monitoring, Overlays } from './App';
import { ErrorBoundary } from './ErrorBoundary';
import { LoadingCover } from './LoadingCover';
import { isAloneSignal, LoadingScreenContextProvider } from './loading-progress';
import { reportFailure } from './report-failure';

onUnhandledError((error, isFatal) => reportFailure('Unhandled Error', 'UnhandledError', error, isFatal));

export const Root = () => (
  <ErrorBoundary onFailure={lookForMend}>
    <GestureHandlerRootView style={styles.fill}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Stages />
      </SafeAreaProvider>
    </GestureHandlerRootView>
  </ErrorBoundary>
);

/**
 * What fails this far out takes `Monitoring` with it, and the phone keeps scripts that have drawn anything, even an error.
 * The settings may be what has failed, so nothing here needs them.
 */
async function lookForMend(): Promise<void> {
  const update = await fetchUpdate().catch(() => undefined);
  if (update?.isMandatory) await restartApp();
}

/** A phone that cannot play the video starts all the same. */
const VIDEO_PATIENCE = 1000;

/**
 * The loading screen alone, then everything under and over it. A module runs when it is first used, so what is drawn at
 * first must not lead to the store or the services: `npm run bench` tells what it costs.
 */
function Stages() {
  const isAlone = useSignalValue(isAloneSignal);
  useEffect(() => {
    const timer = setTimeout(() => {
      isAloneSignal.value = false;
    }, VIDEO_PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      {!isAlone && <Monitoring />}
      <ErrorBoundary>
        <LoadingScreenContextProvider>
          {!isAlone && <App />}
          <LoadingCover />
        </LoadingScreenContextProvider>
        {!isAlone && <Overlays />}
      </ErrorBoundary>
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
