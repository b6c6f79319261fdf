import { selectCustomLockScreenConfig } from '#/core/app-slice/selectors';
import { openActionUrl } from '#/core/navigation/open-action-url';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { applicationName } from '#/platform/device';
import { AppStatusScreen } from './AppStatusScreen';

const FALLBACK_TITLE = {
  unavailable: 'The application is currently not available in your region',
  maintenance: "We'll be back soon",
};
const FALLBACK_DESCRIPTION = `${applicationName} is down for scheduled maintenance and will be back online as soon as possible.`;

export const AppUnavailableScreen = () => (
  <AppStatusScreen title={translate('label.countryUnavailable', FALLBACK_TITLE.unavailable)} />
);

export const MaintenanceModeScreen = () => (
  <AppStatusScreen
    title={translate('maintenance.title', FALLBACK_TITLE.maintenance)}
    description={translate('maintenance.description', FALLBACK_DESCRIPTION)}
  />
);

/** Says what the operator wrote for this lock. It offers no restart, which would lead back here. */
export function AppLockedScreen() {
  const { title, description, buttonTitle, buttonAction } =
    useAppSelector(selectCustomLockScreenConfig) ?? {};
  return (
    <AppStatusScreen
      title={title}
      description={description}
      buttonTitle={buttonTitle}
      showBtn={Boolean(buttonAction)}
      onPress={() => buttonAction && openActionUrl(buttonAction, 'AppLockedScreen')}
    />
  );
}
