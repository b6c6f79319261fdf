import { Alert } from 'react-native';
import type { TranslationKey } from '#/constants/translation-keys';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { translate } from '#/core/translation/i18n';
import { permissions } from '#/platform/permissions';

/** Resolves to the phone's answer, of which only "granted" opens the way. */
const requestCameraPermission = () =>
  permissions.request('camera', {
    title: translate('mobile.permissionsRequired'),
    message: translate('mobile.accessToCameraIsRequired'),
    buttonNegative: translate('labels.cancel'),
    buttonPositive: translate('calendar.okLabel'),
  });

/** Whether the camera may be used; a refusal leads to the phone's settings, where it can be taken back. */
export async function obtainCamera(): Promise<boolean> {
  try {
    if ((await requestCameraPermission()) === 'granted') return true;
  } catch (failure) {
    getLogger().error(new AppError('Request camera permission error', 'PermissionsRequestError', failure));
    tell('mobile.cameraRequestError', failure);
    return false;
  }
  // The phone may not ask a second time; its settings always can.
  await permissions.openSettings().catch((failure) => tell('mobile.unableToOpenSettings', failure));
  return false;
}

const tell = (title: TranslationKey, failure: unknown) =>
  Alert.alert(translate(title), failure instanceof Error ? failure.message : String(failure));
