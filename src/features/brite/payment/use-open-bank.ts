/*
 * Gives a component a function that starts a bank payment or login, and a flag that tells whether
 * that start is still in progress. The function gathers country, currency, language and affiliate
 * data from hooks, picks the flow and hands both to payByBank along with this component's place.
 * Progress comes back through paymentSignal, which other places share, so the hook listens to a
 * payment only when it carries the very same place object.
 */
import { signal } from '@preact/signals-core';
import { useState } from 'react';
import type { PayAndPlay } from '#/api/back-office/cashier';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { AppError } from '#/core/errors/app-error';
import { useCurrencyByAuth } from '#/core/hooks/use-currency';
import { selectLocalisationParams } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { isModalOpen } from '#/core/navigation/open-modals';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { NavigationTarget } from '#/core/navigation/routes';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectUserProfile } from '#/core/player/selectors';
import { selectCountryByIp } from '#/core/remote-config/selectors';
import { useSignalValue } from '#/core/signals';
import { useAppSelector } from '#/core/store/hooks';
import { briteInitErrorHandler } from '../rules/init-error';
import { type Place, payByBank, paymentSignal } from './payment';

/**
 * Stands in while this place has no payment, so that useSignalValue gets a signal on every render.
 */
const NOTHING = signal(undefined);

/** Begins a payment through the bank, or with no amount a login. No money moves before the player is at the bank. */
export function useOpenBank({ isQuickDeposit = false } = {}) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const country = useCountryByAuth();
  const currency = useCurrencyByAuth();
  const language = useAppSelector(selectLocalisationParams).psLocale;
  const { affiliateData } = useAffiliateTracking();
  const { isFocused } = useNavigation();
  // Kept in state for its identity: a new object on each render would never equal the place stored
  // with the payment.
  const [place] = useState((): Place => ({ isFocused, openBank: () => giveWayTo({ screen: 'BriteModal' }) }));
  const payment = useSignalValue(paymentSignal);
  const now = useSignalValue(payment?.place === place ? payment.now : NOTHING);

  const openBank = (amount = 0, bonusCode?: string) => {
    if (!country || !currency) {
      // Country is looked at first, so when both are missing the log names the country alone.
      const missing = country ? 'currency' : 'country';
      getLogger().error(
        new AppError(`[Brite] Session initialization error, ${missing} is not defined`, 'BriteInitError'),
      );
      briteInitErrorHandler(undefined);
      return;
    }
    const request: PayAndPlay = { currency, country, language, amount, bonusCode, ...affiliateData };
    const depositFlow = isQuickDeposit ? 'quickDeposit' : 'deposit';
    // Zero counts as no amount: for a visitor openBank() gives 'login' and openBank(20) gives
    // 'loginWithDeposit'. Once logged in, isQuickDeposit alone decides.
    const flow = isLoggedIn ? depositFlow : amount ? 'loginWithDeposit' : 'login';
    payByBank({ flow, request }, place);
  };
  return { openBank, isLoading: now?.state === 'opening' };
}

/** The player's own country, or the one that a visitor calls from. */
const useCountryByAuth = () =>
  useAppSelector((state) =>
    selectIsLoggedIn(state) ? selectUserProfile(state)?.countryCode : selectCountryByIp(state),
  );

/** Takes the place of a modal; what stands among the tabs stays where it is. */
const giveWayTo = (target: NavigationTarget) =>
  isModalOpen() ? RootNavigation.replace(target) : RootNavigation.open(target);
