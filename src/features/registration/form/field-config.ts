import type { FieldGroup, RegistrationField, RegistrationStep } from '#/api/platform-layer/registration';
import { lookup } from '#/constants/table';

/** How the operator's configuration is read: groups, countries and the rules of a field. */

export type StepEntry = RegistrationField | FieldGroup;

export const isGroup = (entry: StepEntry): entry is FieldGroup => 'isGroup' in entry;

/** Members take the place of their group. */
export const getFields = (entries: readonly StepEntry[] | undefined): RegistrationField[] =>
  (entries ?? []).flatMap((entry) => (isGroup(entry) ? (entry.fields ?? []) : entry));

export const getAllFields = (steps: readonly RegistrationStep[] | undefined): RegistrationField[] =>
  (steps ?? []).flatMap((step) => getFields(step.fields));

export const isForCountry = ({ conditionalRenderMeta }: RegistrationField, country: unknown): boolean =>
  conditionalRenderMeta?.countryCode?.some((code) => code === country) ?? true;

/** What a step shows to a player of the country. */
export function getFieldsToRender(entries: readonly StepEntry[] | undefined, country: unknown): StepEntry[] {
  const isVisible = (field: RegistrationField) => field.type !== 'shadow' && isForCountry(field, country);
  return (entries ?? []).flatMap((entry): StepEntry[] => {
    if (!isGroup(entry)) return isVisible(entry) ? [entry] : [];
    const fields = (entry.fields ?? []).filter(isVisible);
    return fields.length ? [{ ...entry, fields }] : [];
  });
}

interface FieldRules {
  /** Layouts of the value, by country code or "DEFAULT". */
  format: Record<string, string>;
  /** Regular expressions, by the same keys. */
  matches: Record<string, string>;
  preferredCountries: string[];
}

/** Takes apart what stands under keys such as "FI-format", "DEFAULT-regex" and "preferredCountries". */
export function transformExternalConfig(meta: RegistrationField['thirdPartyVerificationMeta']): FieldRules {
  const rules: FieldRules = { format: {}, matches: {}, preferredCountries: [] };
  for (const [key, value] of Object.entries(meta ?? {})) {
    const [id = '', kind] = key.split('-');
    if (id === 'preferredCountries')
      rules.preferredCountries = readList(value).map((iso) => iso.toUpperCase());
    else if (kind === 'format') rules.format[id] = String(value);
    else if (kind === 'regex') rules.matches[id] = String(value);
  }
  return rules;
}

/** Lists come as such or as JSON text; anything else is no list. */
export function readList(value: unknown): string[] {
  try {
    const list: unknown = typeof value === 'string' ? JSON.parse(value) : value;
    return Array.isArray(list) && list.every((one) => typeof one === 'string') ? list : [];
  } catch {
    return [];
  }
}

/** The layout for a country, or the one for all others. */
export const getFormat = (field: RegistrationField | undefined, country: unknown): string | undefined => {
  const { format } = transformExternalConfig(field?.thirdPartyVerificationMeta);
  return lookup(format, String(country)) ?? format.DEFAULT;
};

/** Configuration writes days, months and years in capitals, the date library only the months. */
export const toDatePattern = (format: string | undefined): string | undefined =>
  format?.replaceAll('D', 'd').replaceAll('m', 'M').replaceAll('Y', 'y');

/** How the form takes a date of birth in a country, or before one is chosen. */
export function getBirthDatePattern(steps: readonly RegistrationStep[] | undefined, country: unknown) {
  const field = getAllFields(steps).find(({ providerFieldName }) => providerFieldName === 'dob');
  return toDatePattern(getFormat(field, country));
}

/** Options are written "label:value"; one without a value is its own. */
export const generateListItems = (options: readonly string[] | undefined) =>
  (options ?? []).map((option) => {
    const [label = '', value] = option.split(':');
    return { label, value: value || label };
  });
