import { NamedSchemaError } from '@reduxjs/toolkit/query/react';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import type { Reading, Shape } from './shapes';

const MOST_NAMED = 10;

/** Takes what can be used of an operator's file, and tells once what cannot. Throws when nothing can. */
export function readServed<Value>(shape: Shape<Value>, value: unknown, file: string): Value {
  const reading: Reading = { path: [], leftOut: [] };
  const { leftOut } = reading;
  const read = shape(value, reading);
  if (leftOut.length) {
    const more = leftOut.length > MOST_NAMED ? ` and ${leftOut.length - MOST_NAMED} more` : '';
    getLogger().warnOnce(`Left out of ${file}: ${leftOut.slice(0, MOST_NAMED).join(', ')}${more}`);
  }
  if (read === undefined) throw new AppError(`${file} cannot be used`, 'ServedFileError');
  return read;
}

/**
 * The same for an endpoint: goes into its row as `transformResponse`. The caches take what it throws for a failed
 * request, so that an answer which cannot be read is asked for again with the others of its tags.
 */
export const served =
  <Value>(shape: Shape<Value>) =>
  (answer: unknown, meta?: { config?: { url?: string } }): Value => {
    try {
      return readServed(shape, answer, meta?.config?.url ?? 'an answer');
    } catch (failure) {
      const { message } = failure as AppError;
      throw new NamedSchemaError([{ message }], undefined, 'responseSchema', meta);
    }
  };

/** For whoever knows what to say, or must not log: nothing when it cannot be read. */
export const readQuietly = <Value>(shape: Shape<Value>, value: unknown): Value | undefined =>
  shape(value, { path: [], leftOut: [] });
