import { useEffect } from 'react';
import type { RegistrationStep } from '#/api/platform-layer/registration';
import { useAvailableCountryList } from '#/api/static-files/use-countries';
import { formatCountryCallingCode } from '#/core/utils/strings';
import { useDefaultRegCountry } from '../countries';
import { getAllFields } from './field-config';
import { changeData, type RegistrationForm, useRegistrationData } from './registration-form';

/** Fills in the country that the operator has chosen or else the one that the phone calls from, once something was entered, and the country's calling code. */
export function useFormDefaults(form: RegistrationForm, steps: readonly RegistrationStep[] = []): void {
  const data = useRegistrationData();
  const countryByIp = useDefaultRegCountry();
  const countryField = getAllFields(steps).find(({ isCountryProp }) => isCountryProp);
  const defaultCountry = countryField?.countryPropMeta?.preSelectedCountry || countryByIp;
  const countries = useAvailableCountryList();
  const { countryCode, phoneIsdCode } = data;

  const missingCountry = Object.keys(data).length > 0 && !countryCode ? defaultCountry : undefined;
  useEffect(() => {
    if (missingCountry) changeData(form, { countryCode: missingCountry });
  }, [form, missingCountry]);

  const country = phoneIsdCode ? undefined : countries?.find(({ iso }) => iso === countryCode);
  const missingCode = country && formatCountryCallingCode({ cca2: country.iso, idd: { root: country.code } });
  useEffect(() => {
    if (missingCode) changeData(form, { phoneIsdCode: missingCode });
  }, [form, missingCode]);
}
