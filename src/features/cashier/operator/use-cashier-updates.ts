import { useEffect, useRef } from 'react';
import { useTotalBalance, useWithdrawableBalance } from '#/api/player/use-balance';
import { useNetDepositAmount } from '#/api/player/use-cashier';
import { selectAccessToken } from '#/core/auth/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { sendPostMessageToExternalWebView } from '#/ui/outside-pages/page-messages';
import { MobileAppCashierEvents } from '../bridge/messages';
import { cashierWebViewRef } from '../bridge/page-refs';

/** Keeps an initialised page's token and balance current. `startToken` is the token that it was given. */
export function useCashierUpdates(isInitialised: boolean, startToken: string | undefined): void {
  const accessToken = useAppSelector(selectAccessToken);
  const pageToken = useRef(startToken);
  useEffect(() => {
    pageToken.current = startToken;
  }, [startToken]);
  useEffect(() => {
    if (!isInitialised || !accessToken || accessToken === pageToken.current) return;
    pageToken.current = accessToken;
    sendPostMessageToExternalWebView(cashierWebViewRef, MobileAppCashierEvents.MAUpdateTokens, {
      accessToken,
    });
  }, [isInitialised, accessToken]);

  const [amount] = useTotalBalance();
  const [withdrawable] = useWithdrawableBalance();
  const netDepositAmount = useNetDepositAmount();
  const known = useRef('');
  useEffect(() => {
    // Unknown while it is fetched. The deposits so far may stay unknown: then the page is told the rest.
    if (amount === undefined || withdrawable === undefined) return;
    const balance = { amount, withdrawable, netDepositAmount };
    const values = JSON.stringify(balance);
    if (isInitialised && values !== known.current)
      sendPostMessageToExternalWebView(cashierWebViewRef, MobileAppCashierEvents.MAUpdateBalance, balance);
    known.current = values;
  }, [isInitialised, amount, withdrawable, netDepositAmount]);
}
