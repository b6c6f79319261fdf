import { RootNavigation } from '#/core/navigation/root-navigation';
import { translate } from '#/core/translation/i18n';
import { Rocket } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { ErrorScreen } from './ErrorScreen';

/** Stands in for a page that the app does not have yet. Whoever wanted to join may have an account already. */
export const UnavailablePage = ({ route }: { route: { name: string } }) => (
  <ModalLayout testID="UnavailablePage">
    <ErrorScreen
      icon={Rocket}
      title={translate('errors.pageNotAvailableTitle')}
      description={translate('errors.pageNotAvailableCaption')}
      bottomContent={
        route.name === 'RegistrationModal' && (
          <Button
            type="clear"
            title={translate('generic.loginIfYouHaveAnAccount')}
            onPress={() => RootNavigation.replace({ screen: 'LoginModal' })}
          />
        )
      }
    />
  </ModalLayout>
);
