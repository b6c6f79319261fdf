import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import type { Meta } from './records';

/** Firebase Analytics takes events with at most 25 flat parameters of at most 100 characters. */
const MAX_KEYS = 25;
const MAX_LENGTH = 100;
const TRIMMED = '...trimmed';

/** The first to go when an event has too many. */
const EXPENDABLE_KEYS = ['meta', 'layout', 'registrationFlow', 'loginFlow', 'environment'];

export function stringifyNestedObjects(record: Meta = {}): Meta {
  try {
    return mapValues(record, (value) =>
      typeof value === 'object' && value !== null ? JSON.stringify(value) : value,
    );
  } catch (failure) {
    getLogger().error(new AppError('Failed to stringify nested objects', 'StringifyError', failure));
    return {};
  }
}

/** Holds what says something and is flat; empty without any entry. */
export function stringifyMeta(meta: Meta = {}): string {
  const entries = Object.entries(meta);
  if (!entries.length) return '';
  const isTold = (value: unknown) =>
    (typeof value === 'string' && value !== '') || typeof value === 'number' || typeof value === 'boolean';
  return JSON.stringify(Object.fromEntries(entries.filter(([, value]) => isTold(value))));
}

export const serializeParameters = (record: Meta = {}): Meta =>
  mapValues(record, (value) => {
    if (!value) return '';
    if (Array.isArray(value)) return JSON.stringify(value);
    if (typeof value === 'string' && value.length > MAX_LENGTH)
      return value.slice(0, MAX_LENGTH - TRIMMED.length) + TRIMMED;
    return value;
  });

export function adjustPayloadKeysLimit(payload: Meta): Meta {
  const isTooLarge = () => Object.keys(payload).length > MAX_KEYS;
  for (const key of EXPENDABLE_KEYS) {
    if (isTooLarge()) delete payload[key];
  }
  if (isTooLarge()) getLogger().warn('GTM payload has too many keys', { payload });
  return payload;
}

const mapValues = (record: Meta, map: (value: unknown) => unknown): Meta =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value)]));
