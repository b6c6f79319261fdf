import { rememberLogin } from '#/api/pipeline/login';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { isModalOpen } from '#/core/navigation/open-modals';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { NavigationTarget } from '#/core/navigation/routes';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectWithdrawalFeeConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { dispatchTrackingBriteWithdrawal } from '#/tracking/dispatchers/brite-cashier';
import { useBriteDepositAuthStateHandler, useBriteDepositStateHandler } from '../flow/state-handlers';
import { useBritePayAndPlayInit } from '../flow/use-brite-pay-and-play-init';
import { useInitiateCashout } from '../flow/use-initiate-cashout';
import { briteInitErrorHandler } from '../vocabulary/init-error';

interface Deposit {
  amount: number;
  bonusCode?: string;
  isQuickDeposit: boolean;
}

/** Leads on to the bank, where the money moves. Whoever has left or logged out meanwhile is not taken there. */
export function useDeposit({ amount, bonusCode, isQuickDeposit }: Deposit) {
  const { initiatePnp, isLoading } = useBritePayAndPlayInit();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const logIn = useBriteDepositAuthStateHandler();
  const showReceipt = useBriteDepositStateHandler(isQuickDeposit);
  const { isFocused } = useNavigation();

  const deposit = async () => {
    const isSameLogin = rememberLogin();
    const session = await initiatePnp(amount, bonusCode).catch((failure) => failure);
    if (!isSameLogin() || !isFocused()) return;
    if (session?.status !== PS_RESPONSE_STATUS.SUCCESS || !session.signature) {
      briteInitErrorHandler(session);
      return;
    }
    giveWayTo({
      screen: 'BriteModal',
      params: {
        session,
        retryParams: { amount, bonusCode },
        sessionType: 'deposit',
        onStateChange: isLoggedIn ? showReceipt : logIn,
      },
    });
  };
  return { deposit, isLoading };
}

/** Asks for the money once. The player hears what became of it wherever they are by then. */
export function useWithdrawal(amount: number) {
  const { initiateCashout, isLoading } = useInitiateCashout();
  const withdrawalFee = useAppSelector(selectWithdrawalFeeConfig);
  const { isFocused } = useNavigation();

  const withdraw = async () => {
    const isSameLogin = rememberLogin();
    const txnDetails = await initiateCashout(amount);
    if (!isSameLogin()) return;
    if (txnDetails && 'txnId' in txnDetails) {
      const { amountInEcrCurrency = 0, ecrCurrency = '', txnId, status } = txnDetails;
      dispatchTrackingBriteWithdrawal({
        amount: amountInEcrCurrency,
        currency: ecrCurrency,
        txId: String(txnId),
        txStatus: status === PS_RESPONSE_STATUS.SUCCESS ? 'Successful' : 'Failed',
      });
    }
    const receipt = {
      screen: 'BriteReceiptModal',
      params: { isDeposit: false, txnDetails, withdrawalFee },
    } as const;
    if (isFocused()) giveWayTo(receipt);
    else RootNavigation.open(receipt);
  };
  return { withdraw, isLoading };
}

/** Takes the place of a modal; a selector among the tabs stays where it is. */
const giveWayTo = (target: NavigationTarget) =>
  isModalOpen() ? RootNavigation.replace(target) : RootNavigation.open(target);
