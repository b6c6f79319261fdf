import { type ComponentType, useEffect, useState } from 'react';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Warning } from '#/icons/pictures';
import { permissions } from '#/platform/permissions';
import { Button } from '#/ui/buttons/Button';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { obtainCamera } from './request-camera-permission';

/** Opens the screen only once the app may use the camera. */
export const withCameraPermissionCheck = <Props extends object>(Screen: ComponentType<Props>) =>
  function CameraScreen(props: Props) {
    const { goBack } = useNavigation();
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
        buttonAction={async () => setIsGranted(await obtainCamera())}
        bottomContent={<Button type="clear" title={translate('labels.goBack', 'Go back')} onPress={goBack} />}
      />
    );
  };
