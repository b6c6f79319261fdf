/*
 * Opens the cashier as a modal with the bonus and method from the route, and starts with a deposit
 * when the route names no method.
 */
import { CASHIER_MODE } from '#/constants/payments';
import type { Routes, ScreenProps } from '#/core/navigation/routes';
import { withInAppReviewListener } from '#/features/support/entry';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { BriteCashier } from './BriteCashier';

export const BriteCashierScreen = withInAppReviewListener(
  ({ route }: ScreenProps<Routes['BriteCashierModal']>) => (
    <ModalLayout testID="BriteCashierScreen-root">
      <BriteCashier bonus={route.params?.bonus} method={route.params?.method || CASHIER_MODE.DEPOSIT} />
    </ModalLayout>
  ),
);
