import { type ComponentType, useEffect } from 'react';
import { selectAppStatus } from '#/core/app-slice/selectors';
import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { useAppState } from '#/core/hooks/use-app-state';
import { getLogger } from '#/core/logger/logger';
import { isModalOpen, whenClosed } from '#/core/navigation/open-modals';
import { isPaymentOpen, whenNoPaymentIsOpen } from '#/core/navigation/open-payments';
import { getState } from '#/core/store/store';
import { sleep } from '#/core/utils/timing';
import { restartApp } from '#/platform/restart';
import { fetchUpdate } from '#/platform/updates';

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
    await whenPaymentsAreThrough();
    await restartApp();
  } catch (failure) {
    getLogger().warn('Could not look for updates', {
      error: new AppError('Update check failed', 'OTAUpdates', failure),
    });
  }
}

const SETTLING_TIME = 5000;

/** What follows a payment belongs to it: its receipt, or the first screens of a player who has paid to get in. */
async function whenPaymentsAreThrough(): Promise<void> {
  if (!isPaymentOpen()) return;
  do {
    await whenNoPaymentIsOpen();
    await new Promise<void>((resolve) => whenClosed(resolve));
    await sleep(SETTLING_TIME);
  } while (isModalOpen() || selectAppStatus(getState()) === 'LOADING');
}
