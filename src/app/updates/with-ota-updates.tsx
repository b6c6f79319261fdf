import { type ComponentType, useEffect } from 'react';
import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { useAppState } from '#/core/hooks/use-app-state';
import { getLogger } from '#/core/logger/logger';
import { whenNoPaymentIsOpen } from '#/core/navigation/open-payments';
import { fetchUpdate, restartIntoUpdate } from '#/platform/updates';

const deploymentKey = BuildEnv.appConfig.codepush?.deploymentKey?.android;

/** Looks for newer scripts at the start and on every return to the app. A build without a deployment never asks. */
export function withOTAUpdates(Root: ComponentType): ComponentType {
  if (!deploymentKey) return Root;
  return function UpdatedRoot() {
    useEffect(() => {
      update();
    }, []);
    useAppState({ onForeground: update });
    return <Root />;
  };
}

/** Only a mandatory update takes the player out of what they do. */
async function update(): Promise<void> {
  try {
    if (!(await fetchUpdate())?.isMandatory) return;
    await whenNoPaymentIsOpen();
    await restartIntoUpdate();
  } catch (failure) {
    getLogger().warn('Could not look for updates', {
      error: new AppError('Update check failed', 'OTAUpdates', failure),
    });
  }
}
