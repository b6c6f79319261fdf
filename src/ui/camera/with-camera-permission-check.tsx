import { type ComponentType, useEffect, useState } from 'react';
import { Alert } from 'react-native';
import type { TranslationKey } from '#/constants/translation-keys';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { translate } from '#/core/translation/i18n';
import { Warning } from '#/icons/pictures';
import { permissions } from '#/platform/permissions';
import { Button } from '#/ui/buttons/Button';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { requestCameraPermission } from './request-camera-permission';

/** Opens the screen only once the app may use the camera. */
export const withCameraPermissionCheck = <Props extends object>(Screen: ComponentType<Props>) =>
  function CameraScreen(props: Props) {
    const [isGranted, setIsGranted] = useState(false);
    useEffect(() => {
      permissions.check('camera').then(setIsGranted, () => setIsGranted(false));
    }, []);
    if (isGranted) return <Screen {...props} />;

    return (
      <ErrorScreen
        testID="CameraPermission"
        icon={Warning}
        title={translate('mobile.permissionsRequired')}
        description={translate('mobile.accessToCameraIsRequired')}
        buttonMessage={translate('mobile.grantPermission')}
        buttonAction={async () => setIsGranted(await ask())}
        bottomContent={
          <Button
            type="clear"
            title={translate('labels.goBack', 'Go back')}
            onPress={() => RootNavigation.goBack()}
          />
        }
      />
    );
  };

async function ask(): Promise<boolean> {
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
