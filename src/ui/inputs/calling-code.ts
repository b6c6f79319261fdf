import type { CountryDetails } from '#/api/static-files/types';

export type Country = CountryDetails['countryList'][number];

/**
 * The country of a calling-code text such as "CA_1". Some countries share a calling code: then the country in
 * the text decides, else the one the phone calls from.
 */
export function findCountry(
  countries: readonly Country[],
  callingCode: string | undefined,
  countryByIp: string | undefined,
): Country | undefined {
  const [iso, code] = callingCode?.includes('_') ? callingCode.split('_') : [undefined, callingCode];
  const sharing = countries.filter((country) => country.code.replace('+', '') === code);
  const among = sharing.length ? sharing : countries;
  const named = (name: string | undefined) =>
    among.find((country) => country.iso.toLowerCase() === name?.toLowerCase());
  return named(iso) ?? named(countryByIp) ?? sharing[0];
}

/** Two letters for one flag. */
export const getFlag = (iso: string) =>
  String.fromCodePoint(...[...iso.toUpperCase()].map((letter) => letter.charCodeAt(0) + 0x1f1a5));
