import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { lt, valid } from 'semver';
import { isNewerVersion } from '#/core/app-slice/versions';
import { BuildEnv } from '#/core/config/build-env';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { getLogger } from '#/core/logger/logger';
import { useMobileAppConfig } from '#/core/static-config/hooks';
import { MMKVKeys, MMKVStorage } from '#/core/storage/stores';
import { translate } from '#/core/translation/i18n';
import { installedVersion } from '#/platform/device';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { checkShouldDisplayUpdatePopup, isNewUpdateAvailable, isUpdateOfferedSignal } from './update-prompt';
import { useAppUpdateAction } from './use-app-update-action';

const { appVersion } = BuildEnv;

/** Knows whether there is a newer version, and offers it once the start has led the player where they had to go. */
export function AppVersionChecker() {
  const { mobileAppConfig } = useMobileAppConfig();
  const update = useAppUpdateAction();
  const offerUpdate = useEffectEvent((version: string, takenInAt: number) => {
    if (!checkShouldDisplayUpdatePopup()) return;
    isUpdateOfferedSignal.value = true;
    const answer = (act: () => void) => () => {
      isUpdateOfferedSignal.value = false;
      act();
    };
    ConfirmationModal.show({
      name: 'NewVersionAvailableNotification',
      canBeDismissed: true,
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
        {
          title: translate('labels.nextTime'),
          onPress: answer(() => MMKVStorage.set(MMKVKeys.app_update_prompt_timestamp, takenInAt)),
        },
        { title: translate('labels.update'), onPress: answer(update) },
      ],
    });
  });

  useEffect(() => {
    const version = mobileAppConfig?.current_version;
    if (!version) return;
    warnOfUnpublishedVersion(version);
    if (!isNewerVersion(version)) return;
    const takenInAt = Date.now();
    const offer = () => offerUpdate(version, takenInAt);
    isNewUpdateAvailable.value = true;
    eventBus.on(EventBusEvents.InitialRedirectionsCompleted, offer);
    return () => {
      eventBus.off(EventBusEvents.InitialRedirectionsCompleted, offer);
      isNewUpdateAvailable.value = false;
    };
  }, [mobileAppConfig]);

  return null;
}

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
