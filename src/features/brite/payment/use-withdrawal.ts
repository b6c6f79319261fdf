/*
 * Connects components to the one withdrawal held in withdrawalSignal. One hook builds the cashout
 * from profile, currency and amount, starts the withdrawal and reads its state back as a loading
 * flag. The other tells that same withdrawal when the screen gains or loses focus; the two meet
 * only in the signal.
 */
import { signal } from '@preact/signals-core';
import { useEffect } from 'react';
import type { Cashout } from '#/api/back-office/cashier';
import { BRITE_PAYMENT_METHOD_KEY, BRITE_TYPE_OF_PAYMENT_INSTRUMENT } from '#/constants/payments';
import { AppError } from '#/core/errors/app-error';
import { useUserCurrency } from '#/core/hooks/use-currency';
import { getLogger } from '#/core/logger/logger';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectUserProfile } from '#/core/player/selectors';
import { selectWithdrawalFeeConfig } from '#/core/remote-config/selectors';
import { useSignalValue } from '#/core/signals';
import { useAppSelector } from '#/core/store/hooks';
import { isWithdrawing, withdraw, withdrawalSignal } from './withdrawal';

const NOTHING = signal(undefined);

export function useWithdrawal(amount: number) {
  const ecrExternalId = useAppSelector(selectUserProfile)?.ecrExternalID;
  const currency = useUserCurrency();
  const withdrawalFee = useAppSelector(selectWithdrawalFeeConfig);
  // Two subscriptions: the outer signal changes when a new withdrawal starts, the inner one when
  // its state moves on.
  const now = useSignalValue(useSignalValue(withdrawalSignal)?.now ?? NOTHING);

  const getCashout = (): Cashout | undefined => {
    if (!ecrExternalId || !currency) {
      const missing = ecrExternalId ? 'currency' : 'ecrExternalId';
      getLogger().error(new AppError(`[Brite] Could not get ${missing}`, 'useInitiateCashout'));
      return undefined;
    }
    return {
      ecrExternalId,
      instrumentInfo: {
        type: BRITE_TYPE_OF_PAYMENT_INSTRUMENT,
        optionType: BRITE_PAYMENT_METHOD_KEY,
        currency,
      },
      txnAmount: amount,
    };
  };
  // The cashout is built at the press. An undefined one is passed on too: if no withdrawal is
  // under way, the machine starts but no request goes out.
  return { withdraw: () => withdraw(getCashout(), withdrawalFee), isLoading: isWithdrawing(now?.state) };
}

/** For the cashier: whoever has left it is not taken to the receipt. */
export function useWithdrawalPlace(): void {
  const { addListener } = useNavigation();
  useEffect(() => {
    // Peeking at the time of the event reaches whichever withdrawal is current then, without
    // subscribing to the signal.
    const say = (event: 'left' | 'returned') => () => withdrawalSignal.peek()?.send(event);
    const stops = [addListener('focus', say('returned')), addListener('blur', say('left'))];
    return () => {
      for (const stop of stops) stop();
      // The blur listener is gone by now, so unmounting has to report the leaving itself.
      say('left')();
    };
  }, [addListener]);
}
