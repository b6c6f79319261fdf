/*
 * Starts the two payments for a given amount. A deposit is handed straight to openBank, while a
 * withdrawal is requested, tracked and followed by a receipt.
 */
import { rememberLogin } from '#/api/pipeline/login';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectWithdrawalFeeConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { dispatchTrackingBriteWithdrawal } from '#/tracking/dispatchers/brite-cashier';
import { isCashoutUnderWay, useInitiateCashout } from '../flow/use-initiate-cashout';
import { giveWayTo, useOpenBank } from '../flow/use-open-bank';
import { isFailedRequest } from '../receipts/outcome';

interface Deposit {
  amount: number;
  bonusCode?: string;
  isQuickDeposit: boolean;
}

export function useDeposit({ amount, bonusCode, isQuickDeposit }: Deposit) {
  const { openBank, isLoading } = useOpenBank({ isQuickDeposit });
  return { deposit: () => openBank(amount, bonusCode), isLoading };
}

/** Asks for the money once. The player hears what became of it wherever they are by then. */
export function useWithdrawal(amount: number) {
  const { initiateCashout, isLoading } = useInitiateCashout();
  const withdrawalFee = useAppSelector(selectWithdrawalFeeConfig);
  const { isFocused } = useNavigation();

  const withdraw = async () => {
    // Comes before any other work, so a second press during a cashout neither asks again nor opens
    // a second receipt.
    if (isCashoutUnderWay()) return;
    // Has to be taken before the wait: the function it returns is asked afterwards whether the
    // login is still the same. If not, the result is neither tracked nor shown.
    const isSameLogin = rememberLogin();
    const txnDetails = await initiateCashout(amount);
    if (!isSameLogin()) return;
    if (txnDetails && !isFailedRequest(txnDetails)) {
      // Of a lost answer it is known that the money goes out, but not under which id.
      const { amountInEcrCurrency = 0, ecrCurrency = '', txnId = -1, status } = txnDetails;
      // Any status other than SUCCESS is tracked as 'Failed', even where the request itself did
      // not fail.
      dispatchTrackingBriteWithdrawal({
        amount: amountInEcrCurrency,
        currency: ecrCurrency,
        txId: String(txnId),
        txStatus: status === PS_RESPONSE_STATUS.SUCCESS ? 'Successful' : 'Failed',
      });
    }
    // Built for failed requests too, and for an answer without details, so the player is told in
    // every case under the same login.
    const receipt = {
      screen: 'BriteReceiptModal',
      params: { isDeposit: false, txnDetails, withdrawalFee },
    } as const;
    // Focus is read after the answer, since the player may have left the screen meanwhile.
    if (isFocused()) giveWayTo(receipt);
    else RootNavigation.open(receipt);
  };
  return { withdraw, isLoading };
}
