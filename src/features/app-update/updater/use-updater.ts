import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { MobileAppConfig } from '#/core/app-slice/types';
import { isNewerVersion } from '#/core/app-slice/versions';
import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { leaveApp } from '#/core/navigation/leave-app';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useMobileAppConfig } from '#/core/static-config/hooks';
import { translate } from '#/core/translation/i18n';
import { addBrandDomainPrefix } from '#/core/utils/brand-url';
import { voidFn } from '#/core/utils/timing';
import { isUrlAbsolute } from '#/core/utils/urls';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';
import {
  runUpdate,
  saveSnapshot,
  testZipFunctionality,
  UPDATES_DIR,
  UpdateFailure,
  type UpdateMethod,
  UpdaterExtensions,
  UpdaterFailReasons,
} from './update-routine';

/** An archive is smaller. After any failure the package itself is taken, for the rest of the run. */
let preferredUpdateMethod: UpdateMethod = UpdaterExtensions.Zip;
const giveUpArchives = () => {
  preferredUpdateMethod = UpdaterExtensions.Apk;
};

/** Updates the app while its screen is shown: starts by itself, and again when the player asks. */
export function useUpdater() {
  const { mobileAppConfig: config } = useMobileAppConfig();
  const hasNewVersion = isNewerVersion(config?.current_version);
  const isZipTested = useZipTest();
  const [progress, setProgress] = useState(0);
  const [canTryAgain, setCanTryAgain] = useState(false);
  const hasStarted = useRef(false);
  const isShown = useRef(true);
  const { isFocused } = useNavigation();

  async function start(): Promise<void> {
    if (!config) return;
    const { method, address } = chooseDownload(config);
    setCanTryAgain(false);
    try {
      await runUpdate({
        downloadFileUri: `${UPDATES_DIR}update${method}`,
        downloadUriAbsolute: address,
        expectedDigest: config.apk_sha256,
        downloadProgressCallback: (written, expected) =>
          setProgress(expected > 0 ? (written / expected) * 100 : 0),
        isWanted: () => isShown.current && isFocused(),
      });
      getLogger().debug(`App updated successfully via ${method}`, { downloadUriAbsolute: address });
    } catch (failure) {
      await handleFailure(failure, method, address);
    }
  }

  async function handleFailure(failure: unknown, method: UpdateMethod, address: string): Promise<void> {
    const reason = failure instanceof UpdateFailure ? failure.reason : UpdaterFailReasons.Unknown;
    // Whoever only had another screen in front of this one goes on by the button.
    setCanTryAgain(true);
    if (reason === UpdaterFailReasons.Paused) return;
    giveUpArchives();
    if (reason === UpdaterFailReasons.Canceled) {
      if (isShown.current) RootNavigation.goBack();
      return;
    }
    getLogger().error(
      new AppError(`[Updater] Error while updating the app via ${method}`, 'UpdateError', failure),
      { downloadUriAbsolute: address },
    );
    if (!isShown.current) return;
    if (method === UpdaterExtensions.Zip) await start();
    else showUpdaterErrorPrompt(address, start);
  }

  const isReady = hasNewVersion && isZipTested;
  const startByItself = useEffectEvent(start);
  useEffect(() => {
    if (!isReady || hasStarted.current) return;
    hasStarted.current = true;
    startByItself();
  }, [isReady]);

  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
      saveSnapshot();
    };
  }, []);

  return { hasNewVersion, progress, canTryAgain, start };
}

function useZipTest(): boolean {
  const [isTested, setIsTested] = useState(false);
  useEffect(() => {
    testZipFunctionality()
      .catch((e) => {
        getLogger().warn('[Updater] Zip functionality is not supported', { e });
        giveUpArchives();
      })
      .finally(() => setIsTested(true));
  }, []);
  return isTested;
}

function chooseDownload({ zip_download_url, apk_download_url }: MobileAppConfig) {
  const isZip = preferredUpdateMethod === UpdaterExtensions.Zip && zip_download_url;
  return {
    method: isZip ? UpdaterExtensions.Zip : UpdaterExtensions.Apk,
    address: getAbsoluteUri(isZip || apk_download_url || BuildEnv.APK_DOWNLOAD_LINK),
  };
}

const getAbsoluteUri = (address: string) =>
  isUrlAbsolute(address) ? address : addBrandDomainPrefix(address);

function showUpdaterErrorPrompt(downloadUriAbsolute: string, onTryAgainPress: () => void): void {
  ConfirmationModal.show({
    name: 'UpdateErrorNotification',
    canBeDismissed: true,
    title: translate('mobile.updatingError'),
    description: translate('errors.somethingWentWrong'),
    buttons: [
      { title: translate('labels.goBack'), onPress: () => RootNavigation.goBack() },
      { title: translate('generic.tryAgain'), onPress: onTryAgainPress },
      {
        title: translate('mobile.updateManually'),
        onPress: () => leaveApp(downloadUriAbsolute).catch(voidFn),
      },
    ],
  });
}
