import { translate } from '#/core/translation/i18n';
import { permissions } from '#/platform/permissions';

/** Resolves to the phone's answer, of which only "granted" opens the way. */
export const requestCameraPermission = () =>
  permissions.request('camera', {
    title: translate('mobile.permissionsRequired'),
    message: translate('mobile.accessToCameraIsRequired'),
    buttonNegative: translate('labels.cancel'),
    buttonPositive: translate('calendar.okLabel'),
  });
