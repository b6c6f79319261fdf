import { signal } from '@preact/signals-core';
import { rememberLogin } from '#/api/pipeline/login';
import { isOutcomeUnknown } from '#/api/pipeline/send-once';
import { usePlayerId } from '#/api/player/query-options';
import { PaymentProviders } from '#/constants/payments';
import { useIsBriteAuthFlow } from '#/core/remote-config/brite-auth-flow';
import type { ApiErrorResult } from '#/core/requests/caches';
import { useThisQuestion } from '#/core/requests/use-this-question';
import { setSignalValue, useSignalValue } from '#/core/signals';
import { useIsLoggedIn, useLocale } from './argument';
import type { CallOutcome } from './use-call-once';
import {
  useCancelPendingWithdrawalMutation,
  useGetPendingWithdrawalsQuery,
  type WithdrawalCancellation,
} from './withdrawals';

const useWithdrawalProvider = () =>
  useIsBriteAuthFlow().isBriteAuthFlow ? PaymentProviders.PRAGMATIC : PaymentProviders.PIQ;

export function useGetPendingWithdrawals(skip = false) {
  const locale = useLocale();
  const provider = useWithdrawalProvider();
  const isLoggedIn = useIsLoggedIn();
  const playerId = usePlayerId();
  return useThisQuestion(
    useGetPendingWithdrawalsQuery(
      { ...locale, provider },
      { skip: skip || !locale.license || !isLoggedIn || !playerId },
    ),
  );
}

/**
 * What has become of the cancellations, by withdrawal: one is listed in several places, and a list that comes and goes
 * with its tab must not forget that it was cancelled already.
 */
const cancellationsSignal = signal<Readonly<Record<string, 'busy' | 'in doubt' | 'done' | undefined>>>({});

export function useCancelPendingWithdrawal(withdrawal: WithdrawalCancellation) {
  const locale = useLocale();
  const provider = useWithdrawalProvider();
  const [cancelPendingWithdrawal] = useCancelPendingWithdrawalMutation();
  const id = withdrawal.transactionId;
  const note = (state: 'busy' | 'in doubt' | 'done' | undefined) =>
    setSignalValue(cancellationsSignal, { ...cancellationsSignal.peek(), [id]: state });

  /** Nothing for a press that came while another was under way or had its effect, or whose player has left. */
  const cancel = async (): Promise<CallOutcome> => {
    const last = cancellationsSignal.peek()[id];
    if (last === 'busy' || last === 'done') return undefined;
    note('busy');
    const isSameLogin = rememberLogin();
    const { error } = await cancelPendingWithdrawal({
      ...locale,
      provider,
      ...withdrawal,
      isInDoubt: last === 'in doubt',
    });
    const isInDoubt = Boolean(error) && isOutcomeUnknown(error as ApiErrorResult);
    note(error ? (isInDoubt ? 'in doubt' : undefined) : 'done');
    if (!isSameLogin()) return undefined;
    if (!error) return 'done';
    return isInDoubt ? 'unknown' : 'failed';
  };
  const state = useSignalValue(cancellationsSignal)[id];
  return [cancel, { isLoading: state === 'busy' || state === 'done' }] as const;
}
