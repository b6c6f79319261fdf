import { service } from '#/core/services';
import { translate } from '#/core/translation/i18n';
import { voidFn } from '#/core/utils/timing';
import { Button } from '#/ui/buttons/Button';
import { CLOSE_BUTTON, HeaderButton } from '#/ui/navigation/HeaderButton';
import { scale } from '#/ui/theme/sizes';

const logout = () => {
  service('user')?.logout().catch(voidFn);
};

/** The way out of what cannot be closed. */
export const LogoutButton = () => <Button type="clear" title={translate('labels.logout')} onPress={logout} />;

/** As small as the other buttons of a header, whose titles are long. */
export const HeaderLogoutButton = () => (
  <HeaderButton
    label={translate('labels.logout')}
    settings={EXIT_BUTTON}
    style={{ marginHorizontal: scale(8) }}
    onPressHandler={logout}
  />
);

const EXIT_BUTTON = {
  ...CLOSE_BUTTON,
  ICON_SETTINGS: { ...CLOSE_BUTTON.ICON_SETTINGS, NAME: 'Exit', TEST_ID: 'Header-logout-button' },
};
