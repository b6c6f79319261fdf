import { selectIsLoggedIn } from '#/core/auth/selectors';
import { selectCountryByIp } from '#/core/remote-config/selectors';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import { useAvailableCurrencies, useCurrencySymbolByCurrencyCode } from '#/core/static-config/hooks';
import { useAppSelector } from '#/core/store/hooks';

const selectBalance = coreBackOfficeApi.endpoints.getBalance.select();

/** The account currency, known once the balance has been loaded; asks for nothing itself. */
export const useUserCurrency = () => useAppSelector((state) => selectBalance(state).data?.ecrCurrency);

export const useUserCurrencySymbol = () => useCurrencySymbolByCurrencyCode(useUserCurrency()) ?? '';

/** What amounts are shown in: the account's currency, or that of the country the visitor seems to be in. */
export function useCurrencyByAuth(): string | undefined {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const userCurrency = useUserCurrency();
  const { currency } = useCurrencyByIp();
  return isLoggedIn ? userCurrency : currency;
}

export function useCurrencySymbolByAuth(): string {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const userCurrencySymbol = useUserCurrencySymbol();
  const { symbol } = useCurrencyByIp();
  return isLoggedIn ? userCurrencySymbol : symbol;
}

function useCurrencyByIp(): { currency: string; symbol: string } {
  const country = useAppSelector(selectCountryByIp);
  const { availableCurrencies } = useAvailableCurrencies();
  return (country && availableCurrencies?.[country]) || { currency: 'EUR', symbol: '€' };
}
