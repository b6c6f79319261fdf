import { useUserProfile } from '#/api/player/use-profile';
import { PaymentProviders } from '#/constants/payments';
import { useIsBriteAuthFlow } from '#/core/remote-config/brite-auth-flow';
import { ofThisPlayer, useIsLoggedIn, useLocale } from './argument';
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
  const profile = useUserProfile();
  return ofThisPlayer(
    useGetPendingWithdrawalsQuery(
      { ...locale, provider },
      { skip: skip || !locale.license || !isLoggedIn || !profile?.ecrExternalID },
    ),
  );
}

export function useCancelPendingWithdrawal() {
  const locale = useLocale();
  const provider = useWithdrawalProvider();
  const [cancelPendingWithdrawal, state] = useCancelPendingWithdrawalMutation();
  const cancel = async (withdrawal: WithdrawalCancellation) => {
    if (!locale.license) throw new Error('License is not defined');
    return cancelPendingWithdrawal({ ...locale, provider, ...withdrawal }).unwrap();
  };
  return [cancel, state] as const;
}
