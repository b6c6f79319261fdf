import { useState } from 'react';
import { UnavailablePage } from '#/ui/errors/UnavailablePage';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { paymentSignal } from '../payment/payment';
import { BriteWebview } from './BriteWebview';

/** The bank's page of the payment that has just been opened. */
export function BriteScreen() {
  const [payment] = useState(() => paymentSignal.peek());
  if (!payment) return <UnavailablePage />;
  return (
    <ModalLayout testID="BriteScreen-root">
      <BriteWebview payment={payment} />
    </ModalLayout>
  );
}
