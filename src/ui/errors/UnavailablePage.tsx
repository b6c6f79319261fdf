import { useNoDuty } from '#/core/navigation/duties';
import { translate } from '#/core/translation/i18n';
import { Rocket } from '#/icons/pictures';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { ErrorScreen } from './ErrorScreen';

/** Stands in for a page that the player's market does not have. */
export function UnavailablePage() {
  useNoDuty();
  return (
    <ModalLayout testID="UnavailablePage">
      <ErrorScreen icon={Rocket} title={translate('errors.pageNotAvailableHeaders')} />
    </ModalLayout>
  );
}
