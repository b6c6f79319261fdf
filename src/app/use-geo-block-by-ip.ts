import { useEffect, useState } from 'react';
import { useGeoLookupQuery } from '#/api/client/endpoints';
import { selectMobileAppConfig } from '#/core/app-slice/selectors';
import { setCountryUnavailable } from '#/core/app-slice/slice';
import type { MobileAppConfig } from '#/core/app-slice/types';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';

type GeoConfig = NonNullable<MobileAppConfig['geo_config']>;

/** Closes the app to countries that the operator does not serve. A lookup that fails closes it to nobody. */
export function useGeoBlockByIp(): void {
  const dispatch = useAppDispatch();
  const geoConfig = useAppSelector(selectMobileAppConfig)?.geo_config;
  const isActive = Boolean(geoConfig?.allowedCountries?.length || geoConfig?.blockedCountries?.length);
  // The first answer holds for the run. The games' gate goes on asking, and a VPN found there closes the game, not the app.
  const [country, setCountry] = useState<string>();
  const { data, error, isSuccess } = useGeoLookupQuery(undefined, { skip: !isActive || Boolean(country) });
  if (!country && data?.country) setCountry(data.country);

  useEffect(() => {
    if (!geoConfig || !isActive) return;
    const fail = (message: string, cause: unknown) =>
      getLogger().error(new AppError(`[GEO Block] ${message}`, 'GeoLookupError', cause));
    if (!country && error) return fail('Error while fetching geo data', error);
    if (!country && isSuccess) return fail('No country data in geo data', data);
    if (!country || isCountryAllowed(country, geoConfig)) return;
    getLogger().info(`[GEO Block] Country ${country} is not allowed`, { geoConfig });
    dispatch(setCountryUnavailable(true));
  }, [isActive, geoConfig, country, data, error, isSuccess, dispatch]);
}

export function isCountryAllowed(
  country: string,
  { allowedCountries, blockedCountries }: GeoConfig,
): boolean {
  const holdsCountry = (list: string[] | undefined) =>
    list?.some((one) => one?.toLowerCase() === country.toLowerCase()) ?? false;
  return (!allowedCountries?.length || holdsCountry(allowedCountries)) && !holdsCountry(blockedCountries);
}
