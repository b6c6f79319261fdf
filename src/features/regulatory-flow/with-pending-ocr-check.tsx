import type { ComponentType } from 'react';
import { CUSTOM_FLOW_STEPS_MAP } from '#/constants/regulatory-steps';
import { selectIsLoggedIn, selectPendingRegulatorySteps } from '#/core/auth/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { lazyScreen } from '#/ui/navigation/lazy-screen';

const OcrPendingScreen = lazyScreen(async () => (await import('./OcrPendingScreen')).OcrPendingScreen);

/** Nobody plays before their identity is checked, where the regulator asks for it. */
export const withPendingOcrCheck = (Screen: ComponentType) =>
  function CheckedScreen() {
    const isPending = useAppSelector(
      (state) =>
        selectIsLoggedIn(state) &&
        selectPendingRegulatorySteps(state).some(
          ({ stepName }) => stepName === CUSTOM_FLOW_STEPS_MAP.ocrCheckStep.stepName,
        ),
    );
    return isPending ? <OcrPendingScreen /> : <Screen />;
  };
