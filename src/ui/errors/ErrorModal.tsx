import { ModalLayout } from '#/ui/modals/ModalLayout';
import { ErrorScreen } from './ErrorScreen';
import type { ErrorTexts } from './error-texts';

/** The error page as a route of its own; its button closes it. */
export const ErrorModal = ({ route }: { route: { params: ErrorTexts } }) => (
  <ModalLayout>
    <ErrorScreen {...route.params} />
  </ModalLayout>
);
