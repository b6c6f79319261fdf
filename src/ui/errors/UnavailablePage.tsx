import { translate } from '#/core/translation/i18n';
import { Rocket } from '#/icons/pictures';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { ErrorScreen } from './ErrorScreen';

/** Stands in for a page that the app does not have yet. */
export const UnavailablePage = () => (
  <ModalLayout testID="UnavailablePage">
    <ErrorScreen
      icon={Rocket}
      title={translate('errors.pageNotAvailableTitle')}
      description={translate('errors.pageNotAvailableCaption')}
    />
  </ModalLayout>
);
