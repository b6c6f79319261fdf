import { useGetBlackListedStatesQuery } from '#/api/static-files/endpoints';
import { useAvailableCountryList } from '#/api/static-files/use-countries';
import { lookup } from '#/constants/table';
import { selectAppLang } from '#/core/localisation/selectors';
import { selectCountryByIp } from '#/core/remote-config/selectors';
import { useGetStatesQuery } from '#/core/requests/core-endpoints';
import { skipToken, useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { formatCountryCallingCode } from '#/core/utils/strings';
import type { PickerOption } from '#/ui/inputs/SelectBox';

/** Where a new player may come from, and what the forms offer for it. */

const useLanguage = () => ({ lang: useAppSelector(selectAppLang) });

/** Preferred countries come first, with a line between them and the others that chooses nothing. */
export function useCountryListToOptions(preferred: readonly string[] = []): PickerOption[] {
  const countries = useAvailableCountryList() ?? [];
  const isPreferred = ({ iso }: { iso: string }) => preferred.includes(iso.toUpperCase());
  const toOption = ({ iso, name }: { iso: string; name: string }) => ({ label: name, value: iso });
  return [
    ...countries.filter(isPreferred).map(toOption),
    { label: translate('labels.otherCountries'), value: '' },
    ...countries.filter((country) => !isPreferred(country)).map(toOption),
  ];
}

/** Values as in "FI_358": some countries share a calling code. */
export const useAvailableCountryCodes = (): PickerOption[] =>
  (useAvailableCountryList() ?? []).map(({ iso, name, code }) => ({
    label: `${name} (+${code})`,
    value: formatCountryCallingCode({ cca2: iso, idd: { root: code } }),
  }));

/** New players may not come from everywhere; the player's own state stays in the list. */
export function useStatesList(countryCode: string | undefined, ownState?: string): PickerOption[] {
  const { currentData } = useGetStatesQuery(countryCode ? { countryCode } : skipToken);
  const { data: blocked } = useGetBlackListedStatesQuery(useLanguage());
  return (currentData?.stateDetails ?? [])
    .filter(({ stateName, stateCode }) => stateCode === ownState || !blocked?.states?.includes(stateName))
    .map(({ stateName, stateCode }) => ({ label: stateName, value: stateCode }));
}

/** Asks for the states again where the country has some and their list did not come. */
export function useStatesRetry(countryCode: string | undefined): (() => void) | undefined {
  const { isError, refetch } = useGetStatesQuery(countryCode ? { countryCode } : skipToken);
  return isError ? () => void refetch() : undefined;
}

/** The country that the phone calls from, if players from there may join. */
export function useDefaultRegCountry(): string | undefined {
  const countryByIp = useAppSelector(selectCountryByIp)?.toUpperCase();
  return useAvailableCountryList()?.find(({ iso }) => iso.toUpperCase() === countryByIp)?.iso;
}

/** The options of a field whose configuration names their sources. */
export function useExternalOptions(
  sources: Record<string, unknown> | undefined,
  country: string,
  preferredCountries: readonly string[],
): PickerOption[] {
  const options = {
    countryCode: useCountryListToOptions(preferredCountries),
    state: useStatesList(country),
    phoneIsdCode: useAvailableCountryCodes(),
  };
  return Object.keys(sources ?? {}).flatMap((name) => lookup(options, name) ?? []);
}
