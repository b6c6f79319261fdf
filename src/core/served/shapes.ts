import { isPlainRecord } from '#/core/utils/objects';

/**
 * What the operator's files and lists look like. The app's types are read from these shapes, so that it relies on
 * nothing that was not looked at. A value of the wrong kind counts as missing; what cannot do without it is left out
 * with it, and everything else stays.
 */
export type Shape<Value> = (value: unknown, reading: Reading) => Value | undefined;
export type Served<Of> = Of extends Shape<infer Value> ? Value : never;

export interface Reading {
  /** Where in the file the reader is. */
  path: (string | number)[];
  leftOut: string[];
}

// People write 5 for "5" and "true" for true: what they mean is taken.
export const text: Shape<string> = (value) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

export const number: Shape<number> = (value) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof read === 'number' && !Number.isNaN(read) ? read : undefined;
};

const FLAGS = new Map([
  ['true', true],
  ['1', true],
  ['false', false],
  ['0', false],
]);
export const flag: Shape<boolean> = (value) => FLAGS.get(String(value));

/** Some back ends count their ids, others write them: in the app all are texts, so that they can be compared. */
export type Id = string;
export const id: Shape<Id> = text;

/** An id for whoever counts theirs. */
export const toNumericId = (value: Id): number | string =>
  /^[1-9]\d{0,14}$/.test(value) ? Number(value) : value;

/** An id that only goes back to whoever gave it, or of which there are thousands: it stays as it came. */
export const idAsGiven: Shape<number | string> = (value) =>
  typeof value === 'number' || typeof value === 'string' ? value : undefined;

/** Milliseconds since the epoch, or a date as text. */
export const time: Shape<number | string> = (value, reading) =>
  number(value, reading) ?? text(value, reading);

/** For a setting that means something else as a number than as a text. */
export const scalar: Shape<boolean | number | string | null> = (value) =>
  typeof value === 'object' && value !== null ? undefined : (value as boolean | number | string | null);

export const anything: Shape<unknown> = (value) => value;

/** A text out of a vocabulary; its readers know what to do with a word that is new to them. */
export const word = <Word extends string>() => text as Shape<Word>;

/** A single value or, in its long form, a record. */
export const either =
  <Short, Long>(short: Shape<Short>, long: Shape<Long>): Shape<Short | Long> =>
  (value, reading) =>
    short(value, reading) ?? long(value, reading);

/** What a container makes of one of its parts. */
function readPart<Value>(shape: Shape<Value>, given: unknown, name: string | number, reading: Reading) {
  reading.path.push(name);
  const read = shape(given, reading);
  if (read === undefined) reading.leftOut.push(reading.path.join('.'));
  reading.path.pop();
  return read;
}

/** One page of a long list. What cannot be read leaves a gap, or a full page would pass for the last one. */
export const page =
  <Entry>(entry: Shape<Entry>): Shape<(Entry | undefined)[]> =>
  (value, reading) =>
    Array.isArray(value) ? value.map((given, index) => readPart(entry, given, index, reading)) : undefined;

export const list =
  <Entry>(entry: Shape<Entry>): Shape<Entry[]> =>
  (value, reading) => {
    const read = page(entry)(value, reading);
    const isUntouched = read?.every((part, index) => part === (value as unknown[])[index]);
    return isUntouched ? (value as Entry[]) : read?.filter((part) => part !== undefined);
  };

/** For what must not be taken in part, such as the rules that bar somebody. */
export const whole =
  <Value>(shape: Shape<Value>): Shape<Value> =>
  (value, reading) => {
    const before = reading.leftOut.length;
    const read = shape(value, reading);
    return reading.leftOut.length === before ? read : undefined;
  };

/** Entries of one kind, under names that the operator chooses. */
export const table =
  <Entry>(entry: Shape<Entry>): Shape<Record<string, Entry>> =>
  (value, reading) => {
    if (!isPlainRecord(value)) return undefined;
    const entries = Object.entries(value).map(
      ([name, given]) => [name, readPart(entry, given, name, reading)] as const,
    );
    return Object.fromEntries(entries.filter(([, read]) => read !== undefined)) as Record<string, Entry>;
  };

/** As `table`, of names that the app knows; it could do nothing with others. */
export const tableOf =
  <Name extends string, Entry>(
    names: readonly Name[],
    entry: Shape<Entry>,
  ): Shape<Partial<Record<Name, Entry>>> =>
  (value, reading) => {
    const entries = Object.entries(table(entry)(value, reading) ?? {});
    const known = entries.filter(([name]) => (names as readonly string[]).includes(name));
    return isPlainRecord(value) ? (Object.fromEntries(known) as Partial<Record<Name, Entry>>) : undefined;
  };

type Members = Record<string, Shape<unknown>>;
type RecordOf<Of extends Members, Needed extends keyof Of> = {
  [Name in keyof Pick<Of, Needed>]: Served<Of[Name]>;
} & { [Name in keyof Omit<Of, Needed>]?: Served<Of[Name]> };

/** A record, and those of its members that it cannot do without. What the app does not know of stays as it is. */
export function record<Of extends Members, Needed extends keyof Of = never>(
  members: Of,
  needed: readonly Needed[] = [],
): Shape<RecordOf<Of, Needed>> {
  const shapes = Object.entries(members);
  return (value, reading) => {
    if (!isPlainRecord(value)) return undefined;
    // Of thousands of games hardly one is wrong: only that one is worth a copy.
    let read = value;
    for (const [name, shape] of shapes) {
      const given = value[name];
      if (given === undefined) continue;
      // Many a server writes null for what there is none of.
      const part = given === null ? undefined : readPart(shape, given, name, reading);
      if (part !== given) read = { ...read, [name]: part };
    }
    return needed.every((name) => read[name as string] !== undefined)
      ? (read as RecordOf<Of, Needed>)
      : undefined;
  };
}

/** A record in which something stands for what is missing. */
export const withDefaults =
  <Value extends object, Defaults extends Partial<Value>>(
    shape: Shape<Value>,
    defaults: Defaults,
  ): Shape<Value & Defaults> =>
  (value, reading) => {
    const read = shape(value, reading);
    const given = Object.entries(read ?? {}).filter(([, part]) => part !== undefined);
    return read && ({ ...defaults, ...Object.fromEntries(given) } as Value & Defaults);
  };

/** A file that is laid over another, or a section of one: its null takes away what that one says. */
export const layer = <Of extends Members>(members: Of): Shape<RecordOf<Of, never>> => {
  const readRecord = record(members);
  return (value, reading) => {
    const read = readRecord(value, reading);
    const nulls = Object.entries(value ?? {}).filter(([, given]) => given === null);
    return read && ({ ...read, ...Object.fromEntries(nulls) } as RecordOf<Of, never>);
  };
};
