import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { translate } from '#/core/translation/i18n';
import { permissions } from '#/platform/permissions';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';

/** Asks for the camera; after a refusal it opens the phone's settings, where that can be taken back. */
export async function requestCameraPermission(): Promise<boolean> {
  try {
    const answer = await permissions.request('camera', {
      title: translate('mobile.permissionsRequired'),
      message: translate('mobile.accessToCameraIsRequired'),
      buttonNegative: translate('labels.cancel'),
      buttonPositive: translate('calendar.okLabel'),
    });
    if (answer === 'granted') return true;
  } catch (failure) {
    getLogger().error(new AppError('Request camera permission error', 'PermissionsRequestError', failure));
    tell(translate('mobile.cameraRequestError'), failure);
    return false;
  }
  await permissions
    .openSettings()
    .catch((failure) => tell(translate('mobile.unableToOpenSettings'), failure));
  return false;
}

const tell = (title: string, failure: unknown) =>
  ConfirmationModal.show({
    title,
    description: failure instanceof Error ? failure.message : undefined,
    buttons: [{ title: translate('calendar.okLabel') }],
  });
