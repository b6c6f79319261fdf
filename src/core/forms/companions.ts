import { lookup } from '#/constants/table';

/** Some rules read the values beside their own, such as the dialling code of a number. */
export function firstFilled(form: Record<string, unknown> | undefined, ...names: string[]) {
  const value = names.map((name) => form?.[name]).find(Boolean);
  return value === undefined ? undefined : String(value);
}

export const CALLING_CODES = ['mobileIsdCode', 'areaCountryCode', 'phoneIsdCode'];

/** A number is taken or free, and a post code right or wrong, only together with its country. */
const COMPANIONS: Readonly<Record<string, readonly string[]>> = {
  phone: CALLING_CODES,
  phoneNumber: CALLING_CODES,
  mobileNumber: CALLING_CODES,
  zip: ['countryISOCode'],
};

export const companionsOf = (name: string): readonly string[] => lookup(COMPANIONS, name) ?? [];

/** Whether the answer to a check still speaks of what the form holds. */
export const isStillAsked = (
  name: string,
  asked: Readonly<Record<string, unknown>>,
  now: Readonly<Record<string, unknown>>,
): boolean => [name, ...companionsOf(name)].every((one) => asked[one] === now[one]);

/** Whether the first field has to be checked again when the second one changes. */
export const dependsOn = (name: string, companion: string): boolean => companionsOf(name).includes(companion);
