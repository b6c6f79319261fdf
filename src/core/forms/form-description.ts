import type { ObjectShape } from 'yup';
import type { FieldType } from '#/constants/app-enums';
import { lookup } from '#/constants/table';
import { getLogger } from '#/core/logger/logger';
import { customValidators } from './custom-validators';
import { fieldsValidators } from './fields-validators';
import type { FormFieldSpec } from './form-state';
import { array, boolean, date, mixed, number, object, string } from './schema';

/** A page, a row of fields or one field of a form that the operator's configuration describes. */
export interface FormFieldDescriptor {
  component: FieldType | 'page';
  /** Finds the checks. */
  id: string;
  /** Under which the form keeps the value and its error. */
  name: string;
  /** A translation key. */
  label?: string;
  fields?: FormFieldDescriptor[];
  /** Names the list that a select field chooses from. */
  optionsProp?: string;
  /** By kind, the values for which the field is there at all. */
  restrictions?: Record<string, string[]>;
  validationType?: string;
  validations?: Validation[];
}

interface Validation {
  type: string;
  params?: unknown[];
}

/** A page without the fields that are not meant for, say, the player's country. */
export const normalizeFormFields = (
  form: FormFieldDescriptor,
  context: Readonly<Record<string, string | undefined>>,
): FormFieldDescriptor => ({
  ...form,
  fields: (form.fields ?? []).filter(({ restrictions = {} }) => {
    const isMet = ([kind, value]: [string, string | undefined]) =>
      lookup(restrictions, kind)?.some((allowed) => allowed.toLowerCase() === value?.toLowerCase());
    return Object.keys(restrictions).length === 0 || Object.entries(context).some(isMet);
  }),
});

type Checks = Record<string, (...params: unknown[]) => Checks>;

const SCHEMAS = { string, number, boolean, date, mixed, object, array } as unknown as Record<
  string,
  () => Checks
>;

/** What a configuration may call on a schema; everything else that a schema can do is not for it. */
const CHECKS = [
  ...['required', 'nullable', 'oneOf', 'notOneOf', 'min', 'max', 'length', 'matches', 'email', 'trim'],
  ...['integer', 'fieldValidation', 'phoneValidation', 'passwordValidation', 'dobValidation'],
  ...Object.keys(customValidators),
];

type Entries = Record<string, unknown>;

/** The schema of a form: an entry for each field that takes part in the checks, by id and in order. */
export const generateSchema = (fields: readonly FormFieldDescriptor[] = []) =>
  object((Array.isArray(fields) ? fields : []).reduce(createDynamicSchema, {}) as ObjectShape);

export function createDynamicSchema(entries: Entries, field: FormFieldDescriptor): Entries {
  const { component, fields = [], id, validationType = '', validations = [] } = field;
  if (component === 'field_group') return fields.reduce(createDynamicSchema, entries);
  if (validationType !== 'custom' && !lookup(SCHEMAS, validationType)) return entries;
  return { ...entries, [id]: getValidator(validationType, validations) };
}

export function getValidator(validationType: string, validations: readonly Validation[]): unknown {
  if (!Array.isArray(validations)) {
    getLogger().warn('Errors in validations config creation');
    return undefined;
  }
  const start = lookup(SCHEMAS, validationType)?.().nullable?.() ?? (customValidators as unknown as Checks);
  return validations.reduce(addCheck, start);
}

function addCheck(checks: Checks, { type, params = [] }: Validation): Checks {
  if (!CHECKS.includes(type) || typeof checks[type] !== 'function') return checks;
  const [pattern, ...others] = params;
  return checks[type](...(type === 'matches' ? [compile(pattern), ...others] : params));
}

function compile(pattern: unknown): unknown {
  try {
    return new RegExp(String(pattern));
  } catch {
    getLogger().warn('Error in regex creation');
    return pattern;
  }
}

/** What `useForm` needs to keep and check a described form. */
export function getFormFields(fields: readonly FormFieldDescriptor[]): Record<string, FormFieldSpec> {
  const taking = generateSchema(fields).fields;
  return Object.fromEntries(
    flatten(fields)
      .filter(({ id }) => id in taking)
      .map(({ id, name }) => [name, lookup<Record<string, FormFieldSpec>>(fieldsValidators, id) ?? {}]),
  );
}

const flatten = (fields: readonly FormFieldDescriptor[]): FormFieldDescriptor[] =>
  fields.flatMap((field) => (field.component === 'field_group' ? flatten(field.fields ?? []) : [field]));
