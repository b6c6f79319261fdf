/*
 * Joins two served files into one list: the country details, less the countries on the blacklist.
 */
import { selectAppLang } from '#/core/localisation/selectors';
import { selectIsConfigReady } from '#/core/remote-config/selectors';
import { useThisQuestion } from '#/core/requests/use-this-question';
import { skipToken, useAppSelector } from '#/core/store/hooks';
import { useGetBlacklistedCountriesQuery, useGetCountryDetailsQuery } from './endpoints';

/** The countries that the operator serves, in its order; nothing until both lists have arrived. */
export function useAvailableCountryList() {
  const lang = useAppSelector(selectAppLang);
  const isReady = useAppSelector(selectIsConfigReady);
  // Asks nothing before the configuration is ready, as the base query would refuse it with an
  // error. `currentData` belongs to the present language only, never to the one before.
  const { currentData: blocked, isFetching } = useThisQuestion(
    useGetBlacklistedCountriesQuery(isReady ? { lang } : skipToken),
  );
  const { data: details } = useGetCountryDetailsQuery();
  if (isFetching) return undefined;
  return details?.countryList.filter(({ iso }) => !blocked?.blacklist?.includes(iso));
}
