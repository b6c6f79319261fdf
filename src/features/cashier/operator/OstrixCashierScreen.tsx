import { ModalLayout } from '#/ui/modals/ModalLayout';
import { OstrixCashier, type OstrixCashierProps } from './OstrixCashier';

export const OstrixCashierScreen = ({ route }: { route: { params?: OstrixCashierProps } }) => (
  <ModalLayout>
    <OstrixCashier {...route.params} />
  </ModalLayout>
);
