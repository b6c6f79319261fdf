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

/** The same for an endpoint: goes into its row as `transformResponse`. */
export const served =
  <Value>(shape: Shape<Value>) =>
  (answer: unknown, meta?: { config?: { url?: string } }): Value =>
    readServed(shape, answer, meta?.config?.url ?? 'an answer');

/** What a socket pushes, or nothing when it cannot be read: whoever receives it knows what to say. */
export const readPushed = <Value>(shape: Shape<Value>, payload: unknown): Value | undefined =>
  shape(payload, { path: [], leftOut: [] });
