import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSignalValue } from '#/core/signals';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { Loader } from '#/ui/loader/Loader';
import { AboveKeyboard } from '#/ui/outside-pages/AboveKeyboard';
import { useGuardedLeave } from '#/ui/outside-pages/use-guarded-leave';
import { AppColors } from '#/ui/theme/colors';
import type { Payment } from '../payment/payment';
import type { PaymentState } from '../payment/payment-table';
import { BriteError } from './BriteError';
import { BritePage } from './BritePage';

/** What stands on screen in the states in which it is not just waited. */
const VIEWS: Partial<Record<PaymentState, 'page' | 'hidden page' | 'error' | 'lost page'>> = {
  loading: 'hidden page',
  atBank: 'page',
  approving: 'page',
  agreed: 'page',
  returning: 'hidden page',
  cancelled: 'page',
  asking: 'hidden page',
  askingWhy: 'hidden page',
  identifying: 'hidden page',
  refused: 'error',
  openingAgain: 'error',
  payerOutside: 'error',
  pageLost: 'lost page',
};

/** A payment or a login by bank: the page on which it happens, and the error page with its second try. */
export function BriteWebview({ payment }: { payment: Payment }) {
  const { state, facts } = useSignalValue(payment.now);
  const view = VIEWS[state];
  const isError = view === 'error' || view === 'lost page';
  const { isOpen } = useGuardedLeave({
    isFree: isError,
    confirm: (letGo) => payment.send('back', { letGo }),
    // What comes while the screen goes is told as to somebody who has gone.
    onLeave: () => payment.send('left'),
  });
  useEffect(() => () => payment.send('left'), [payment]);

  if (view === 'lost page') return <ErrorScreen />;
  if (isError) {
    const hasPaid = state === 'payerOutside';
    return (
      <BriteError
        errorCode={facts.errorCode}
        errorTitle={facts.flow === 'login' || hasPaid ? undefined : 'errors.unableToComplete'}
        deposit={hasPaid ? facts.deposit : undefined}
        tryAgainHandler={() => payment.send('pressedAgain')}
        isTryAgainLoading={state === 'openingAgain'}
      />
    );
  }
  return (
    <AboveKeyboard>
      {isOpen && view && <BritePage key={facts.visit} payment={payment} />}
      {(!isOpen || view !== 'page') && <Loader absolute style={styles.cover} />}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({ cover: { backgroundColor: AppColors.background } });
