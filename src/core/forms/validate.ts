import { type ObjectSchema, object, type Schema, type ValidateOptions, ValidationError } from 'yup';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';

/** A translation key, or one with the values for its text. Null: passed; undefined: not checked yet. */
export type FieldError = string | { translation: string; props?: Record<string, unknown> } | null | undefined;
export type ErrorMap<Name extends string = string> = Partial<Record<Name, FieldError>>;

/** Runs every check; gives the first error of each field, or an empty map. For schemas that ask no back end. */
export function validate(schema: Schema, value: unknown, options?: ValidateOptions): ErrorMap {
  try {
    schema.validateSync(value, { abortEarly: false, ...options });
    return {};
  } catch (failure) {
    return normalizeError(failure, schema);
  }
}

/** As `validate`, and waits for the answers of the back ends. */
export async function validateAsync(
  schema: Schema,
  value: unknown,
  options?: ValidateOptions,
): Promise<ErrorMap> {
  try {
    await schema.validate(value, { abortEarly: false, ...options });
    return {};
  } catch (failure) {
    return normalizeError(failure, schema);
  }
}

/** For one field and the companions that its rules read. */
export const createValidationSchema = (name: string, schema: Schema): ObjectSchema<object> =>
  object({ [name]: schema });

/** A check that breaks must not keep the player from going on: the back end has the last word. */
function normalizeError(failure: unknown, schema: Schema): ErrorMap {
  if (!ValidationError.isError(failure)) {
    const fields = Object.keys('fields' in schema ? (schema.fields as object) : {});
    getLogger().error(new AppError('Could not validate a form', 'ValidationError', failure), { fields });
    return {};
  }
  const errors: ErrorMap = {};
  // A failure of a single check has no list of its own.
  for (const { path, message } of failure.inner.length ? failure.inner : [failure]) {
    errors[path || 'generic'] ||= message;
  }
  return errors;
}
