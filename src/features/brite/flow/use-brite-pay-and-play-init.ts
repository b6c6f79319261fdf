import { useInitiatePayAndPlayMutation } from '#/api/back-office/cashier';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { AppError } from '#/core/errors/app-error';
import { useCurrencyByAuth } from '#/core/hooks/use-currency';
import { selectLocalisationParams } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import { selectCountryByIp } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import type { BriteSession } from '../rules/types';

/** The player's own country, or the one that a visitor calls from. */
const useCountryByAuth = () =>
  useAppSelector((state) =>
    selectIsLoggedIn(state) ? selectUserProfile(state)?.countryCode : selectCountryByIp(state),
  );

/** Begins a payment through the bank, or with no amount a login. No money moves before the player is at the bank. */
export function useBritePayAndPlayInit() {
  const country = useCountryByAuth();
  const currency = useCurrencyByAuth();
  const language = useAppSelector(selectLocalisationParams).psLocale;
  const { affiliateData } = useAffiliateTracking();
  const [initiate] = useInitiatePayAndPlayMutation();

  /** Nothing when it is not known where or in what the player pays; rejects when the start is refused. */
  return async (amount = 0, bonusCode?: string): Promise<BriteSession | undefined> => {
    if (country && currency) {
      return initiate({ currency, country, language, amount, bonusCode, ...affiliateData }).unwrap();
    }
    const missing = country ? 'currency' : 'country';
    getLogger().error(
      new AppError(`[Brite] Session initialization error, ${missing} is not defined`, 'BriteInitError'),
    );
  };
}
