import { service } from '#/core/services';
import { translate } from '#/core/translation/i18n';
import { voidFn } from '#/core/utils/timing';
import { Button } from '#/ui/buttons/Button';

/** The way out of what cannot be closed. */
export const LogoutButton = () => (
  <Button
    testID="RegulatoryFlow-logout-btn"
    type="clear"
    title={translate('labels.logout')}
    onPress={() => service('user')?.logout().catch(voidFn)}
  />
);
