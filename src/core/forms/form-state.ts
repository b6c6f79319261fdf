import type { Schema } from 'yup';
import { object } from './schema';
import { type ErrorMap, type FieldError, validateAsync } from './validate';

export interface FormFieldSpec {
  default?: unknown;
  /** Gives an error, or a false value for one that is acceptable. */
  validate?: (value: unknown) => FieldError | false;
  /** Sees the whole form as its parent, so that a rule can read the field's companions. */
  validationSchema?: Schema;
  /** Every typed value goes through it, with the values beside it. */
  filterValue?: (value: string, form: Readonly<Record<string, unknown>>) => string;
}

/** A plain entry is the field's first value; it has no checks. */
export type FormFields<Name extends string = string> = Readonly<
  Record<Name, FormFieldSpec | string | number | boolean | null | undefined>
>;

const specOf = (entry: FormFields[string]): FormFieldSpec | undefined =>
  typeof entry === 'object' && entry ? entry : undefined;

export function initFormData<Name extends string>(fields: FormFields<Name>): Record<Name, unknown> {
  const initial = (entry: FormFields[string]) =>
    typeof entry === 'object' ? (entry?.default ?? null) : entry;
  return mapFields(fields, initial);
}

/** A field that is filled in from the start counts as checked: null. The others are not checked yet. */
export function initFormErrors<Name extends string>(fields: FormFields<Name>): ErrorMap<Name> {
  return mapFields(initFormData(fields), (value) => (value ? null : undefined));
}

/**
 * Checks the values that the form holds, or those of some fields, also with the back ends; null for each one that
 * passes. The rules see all values in any case.
 */
export async function validateFormAsync<Name extends string>(
  fields: FormFields<Name>,
  values: Partial<Record<Name, unknown>>,
  names: readonly Name[] = Object.keys(values) as Name[],
): Promise<ErrorMap<Name>> {
  const schemas = names.flatMap((name) => {
    const schema = specOf(fields[name])?.validationSchema;
    return schema ? [[name, schema]] : [];
  });
  const ownErrors = names.map((name) => [name, specOf(fields[name])?.validate?.(values[name]) || null]);
  return {
    ...Object.fromEntries(ownErrors),
    ...(await validateAsync(object(Object.fromEntries(schemas)), values)),
  };
}

const mapFields = <Name extends string, From, To>(
  fields: Readonly<Record<Name, From>>,
  to: (from: From) => To,
) =>
  Object.fromEntries(Object.entries<From>(fields).map(([name, entry]) => [name, to(entry)])) as Record<
    Name,
    To
  >;
