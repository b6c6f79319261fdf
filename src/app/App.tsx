import { useState } from 'react';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { withDatadogLogger } from '#/core/logger/datadog';
import { getStore } from '#/core/store/store';
import { OCSEModalWatcher } from '#/features/legislation/entry';
import { ConfirmationModalHost } from '#/ui/modals/ConfirmationModal';
import { ToastHost } from '#/ui/toast/ToastHost';
import { ConfigGate } from './ConfigGate';
import { GalleryStart } from './GalleryStart';
import { takeGalleryWish } from './gallery-wish';
import { NetworkConditionTracker } from './offline/NetworkConditionTracker';
import { startApp } from './start';
import { withOTAUpdates } from './updates/with-ota-updates';

/** Asked here and not at the entry, so that the first drawing waits for no store. */
const isGallery = takeGalleryWish();

/** Stands beside the app, so that what keeps the app from being drawn is reported and its mend is fetched. */
export const Monitoring = isGallery ? () => null : withOTAUpdates(withDatadogLogger(() => null));

export const App = () => (isGallery ? <GalleryStart /> : <Casino />);

function Casino() {
  // Not before the drawing: a start that fails is told to the player by the boundary around it.
  useState(startApp);
  return (
    <Provider store={getStore()}>
      <KeyboardProvider>
        <ConfigGate />
      </KeyboardProvider>
    </Provider>
  );
}

/** What lies above every screen, the loading screen too. */
export const Overlays = () =>
  !isGallery && (
    <Provider store={getStore()}>
      <OCSEModalWatcher />
      <ToastHost inset={initialWindowMetrics?.insets.top} />
      <ConfirmationModalHost />
      <NetworkConditionTracker />
    </Provider>
  );
