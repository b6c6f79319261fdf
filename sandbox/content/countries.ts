import { getCountries, getCountryCallingCode } from 'libphonenumber-js/min';

const names = new Intl.DisplayNames('en', { type: 'region' });

/** Every country that has a calling code, by name. */
export const countryList = getCountries()
  .map((iso) => ({ iso, name: names.of(iso) ?? iso, code: getCountryCallingCode(iso) }))
  .sort((one, other) => one.name.localeCompare(other.name));
