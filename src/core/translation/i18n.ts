import { lookup } from '#/constants/table';
import type { TranslationKey } from '#/constants/translation-keys';
import { getLogger } from '#/core/logger/logger';
import type { TranslationTable } from '#/core/static-config/types';
import { OWN_TEXTS } from './own-texts';

/** Values for the `{name}` placeholders of a text; the first of `defaults` stands in for a missing text. */
export interface TranslationValues {
  defaults?: readonly { message?: unknown }[];
  [name: string]: unknown;
}

const files = new Map<string, TranslationTable>();

/** The texts by app language, of which one is spoken at a time. */
export const i18n = {
  language: undefined as string | undefined,

  install(language: string, texts: TranslationTable): void {
    files.set(language, texts);
    i18n.language = language;
  },
};

/** The raw entry of a dotted key: a text, a whole namespace, or nothing where an optional text is left out. */
export function getTranslationsByKey(key: string): string | TranslationTable | undefined {
  let entry: string | TranslationTable | undefined = i18n.language ? files.get(i18n.language) : undefined;
  for (const name of key.split('.')) {
    entry = typeof entry === 'object' ? lookup(entry, name) : undefined;
  }
  return entry;
}

/** The text of a key, with its values filled in or with a fallback for a text that is missing. */
export const translate = (
  key: TranslationKey | '' | null | undefined,
  second?: string | TranslationValues,
): string => translateServed(key, second);

/** As `translate`, for keys that are known only at run time: from the operator's files or a back end's refusal. */
export function translateServed(
  key: string | null | undefined,
  second: string | TranslationValues = {},
): string {
  if (!key) return '';
  const text = getTranslationsByKey(key);
  if (typeof text === 'string') {
    return typeof second === 'string' ? text : fillIn(text, second);
  }
  const standIn = lookup(OWN_TEXTS, key);
  if (standIn && getTranslationsByKey(standIn)) return translateServed(standIn, second);
  const fallback = typeof second === 'string' ? second : (defaultMessage(second) ?? key);
  if (files.size > 0) {
    getLogger().warnOnce(`Failed to translate ${key} key, falling back to ${fallback}`);
  }
  return fallback;
}

function fillIn(text: string, values: TranslationValues): string {
  return text.replace(/\{(\w+)\}/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) ? String(values[name] ?? '') : placeholder,
  );
}

function defaultMessage({ defaults }: TranslationValues): string | undefined {
  const message = defaults?.[0]?.message;
  return typeof message === 'string' ? message : undefined;
}

interface UnitAmount {
  value: number | string;
  unit: string;
}

/** "1 day", "7 days". The text for one carries its own number. */
export function getPluralOrSingularUnitLabel({ value, unit }: UnitAmount): string {
  const text =
    value === 1 ? translateServed(`units.${unit}_one`) : translateServed(`units.${unit}_other`, { value });
  return text.toLowerCase();
}

/** The unit alone, for beside a number that is being typed. */
export function getPluralOrSingularUnitLabelNoValue({ value, unit }: UnitAmount): string {
  return value === 1
    ? getPluralOrSingularUnitLabel({ value, unit }).replace(/\d/g, '')
    : getPluralOrSingularUnitLabel({ value: '', unit });
}
