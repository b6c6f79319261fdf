import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import lt from 'semver/functions/lt';
import valid from 'semver/functions/valid';
import { selectAppReady } from '#/core/app-slice/selectors';
import { isNewerVersion } from '#/core/app-slice/versions';
import { BuildEnv } from '#/core/config/build-env';
import { getLogger } from '#/core/logger/logger';
import { useAfterStart } from '#/core/navigation/after-start';
import { useMobileAppConfig } from '#/core/static-config/hooks';
import { MMKVStorage } from '#/core/storage/stores';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { installedVersion } from '#/platform/device';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { checkShouldDisplayUpdatePopup, isNewUpdateAvailable } from './update-prompt';
import { useAppUpdateAction } from './use-app-update-action';

const { appVersion } = BuildEnv;

const PROMPT = 'NewVersionAvailableNotification';

/** Knows whether there is a newer version, and offers it once the start has led the player where they had to go. */
export function AppVersionChecker() {
  const { mobileAppConfig } = useMobileAppConfig();
  const update = useAppUpdateAction();
  const version = mobileAppConfig?.current_version ?? '';
  const isNewer = isNewerVersion(version);
  const takenInAt = useRef(0);

  useEffect(() => {
    if (!version) return;
    warnOfUnpublishedVersion(version);
    takenInAt.current = Date.now();
    isNewUpdateAvailable.value = isNewer;
    return () => {
      isNewUpdateAvailable.value = false;
    };
  }, [mobileAppConfig, version, isNewer]);

  // What a start has offered goes with it: after a logout another one follows.
  const isReady = useAppSelector(selectAppReady);
  useEffect(() => {
    if (!isReady) ConfirmationModal.hide(PROMPT);
  }, [isReady]);

  useAfterStart('update', isNewer, async () => {
    if (!checkShouldDisplayUpdatePopup()) return;
    const putOff = () => MMKVStorage.set('app_update_prompt_timestamp', takenInAt.current);
    await offerUpdate(version, { update, putOff });
  });

  return null;
}

/** Ends when the offer is gone, answered or not. */
const offerUpdate = (version: string, { update, putOff }: Record<'update' | 'putOff', () => void>) =>
  new Promise<void>((resolve) =>
    ConfirmationModal.show({
      name: PROMPT,
      canBeDismissed: true,
      onClosed: resolve,
      headerContent: (
        <>
          <Text accessibilityRole="header" style={styles.title}>
            {translate('generic.updateAvailable')}
          </Text>
          <Text style={styles.description}>{translate('generic.newVersionAvailable', { version })}</Text>
        </>
      ),
      buttonsDirection: 'row',
      buttons: [
        { title: translate('labels.nextTime'), onPress: putOff },
        { title: translate('labels.update'), onPress: update },
      ],
    }),
  );

function warnOfUnpublishedVersion(version: string): void {
  if (!valid(version) || !lt(version, appVersion) || installedVersion !== appVersion) return;
  getLogger().warn('App version is higher than the mobileAppConfig.current_version', {
    appVersion,
    config_current_version: version,
  });
}

const styles = StyleSheet.create({
  title: { marginBottom: scale(12), fontSize: scale(18), fontWeight: '800', textAlign: 'center' },
  description: { fontSize: scale(13), textAlign: 'center' },
});
