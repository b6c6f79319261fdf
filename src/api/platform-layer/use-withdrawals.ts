import { usePlayerId } from '#/api/player/query-options';
import { PaymentProviders } from '#/constants/payments';
import { useIsBriteAuthFlow } from '#/core/remote-config/brite-auth-flow';
import { ofThisQuestion } from '#/core/requests/of-this-question';
import { useIsLoggedIn, useLocale } from './argument';
import { useCallOnce } from './use-call-once';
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
  return ofThisQuestion(
    useGetPendingWithdrawalsQuery(
      { ...locale, provider },
      { skip: skip || !locale.license || !isLoggedIn || !playerId },
    ),
  );
}

export function useCancelPendingWithdrawal(withdrawal: WithdrawalCancellation) {
  const locale = useLocale();
  const provider = useWithdrawalProvider();
  const [cancelPendingWithdrawal] = useCancelPendingWithdrawalMutation();
  return useCallOnce((isInDoubt) =>
    cancelPendingWithdrawal({ ...locale, provider, ...withdrawal, isInDoubt }),
  );
}
