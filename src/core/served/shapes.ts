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
  /** The file lies over another or beneath one: what it lacks the other may have, and its null takes away. */
  isLayer?: boolean;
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

const spelt =
  (spell: 'toUpperCase' | 'toLowerCase'): Shape<string> =>
  (value, reading) =>
    text(value, reading)?.[spell]();

// Whoever sends a code writes it in a way of their own: the app has one, in values and in the names of tables.
export const country = spelt('toUpperCase');
export const currency = spelt('toUpperCase');
/** An app language or a market, which bear the same names. */
export const language = spelt('toLowerCase');

/** An id for whoever counts theirs. */
export const toNumericId = (value: Id): number | string =>
  /^[1-9]\d{0,14}$/.test(value) ? Number(value) : value;

/** A back end's reason, which some write as a text: as a number it can be compared. */
export const toCode = (value: number | string | null | undefined) =>
  value == null ? undefined : toNumericId(String(value));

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

/** For what means something else as null than when it is missing. */
export const nullable =
  <Value>(shape: Shape<Value>): Shape<Value | null> =>
  (value, reading) =>
    value === null ? null : shape(value, reading);

/** What a container makes of one of its parts. */
function readPart<Value>(shape: Shape<Value>, given: unknown, name: string | number, reading: Reading) {
  if (reading.isLayer && given === null) return null as Value;
  reading.path.push(name);
  const read = shape(given, reading);
  if (read === undefined) reading.leftOut.push(reading.path.join('.'));
  reading.path.pop();
  return read;
}

/** One page of a long list. What cannot be read leaves a gap, or a full page would pass for the last one. */
export const page =
  <Entry>(entry: Shape<Entry>): Shape<(Entry | undefined)[]> =>
  (value, reading) => {
    // Many a server writes null for a list without entries, or nothing at all.
    if (value === undefined || value === null) return [];
    return Array.isArray(value)
      ? value.map((given, index) => readPart(entry, given, index, reading))
      : undefined;
  };

export const list =
  <Entry>(entry: Shape<Entry>): Shape<Entry[]> =>
  (value, reading) => {
    const read = page(entry)(value, reading);
    const isUntouched = Array.isArray(value) && read?.every((part, index) => part === value[index]);
    if (isUntouched) return value as Entry[];
    // The entries of a layer are matched by their places.
    return reading.isLayer ? (read as Entry[] | undefined) : read?.filter((part) => part !== undefined);
  };

/** For what must not be taken in part, such as the rules that bar somebody; a null does not say that there are none. */
export const whole =
  <Value>(shape: Shape<Value>): Shape<Value> =>
  (value, reading) => {
    if (value === null) return undefined;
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

/** As `table`, of codes, and "default" for all others. */
export const tableBy =
  <Entry>(code: Shape<string>, entry: Shape<Entry>): Shape<Record<string, Entry>> =>
  (value, reading) => {
    const spell = (name: string) =>
      name.toLowerCase() === 'default' ? 'default' : (code(name, reading) ?? name);
    const entries = Object.entries(isPlainRecord(value) ? value : {});
    const spelled = Object.fromEntries(entries.map(([name, given]) => [spell(name), given]));
    return table(entry)(isPlainRecord(value) ? spelled : value, reading);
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

/**
 * A record, and those of its members that it cannot do without: of these a missing list is an empty one. What the app
 * does not know of stays as it is.
 */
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
      const isMissing = given === undefined || given === null;
      const isNeeded = needed.includes(name as Needed);
      if (given === undefined && (reading.isLayer || !isNeeded)) continue;
      // Nothing that is written is no mistake.
      let part =
        isMissing && !reading.isLayer ? shape(given, reading) : readPart(shape, given, name, reading);
      // An empty list may say "for nobody", where nothing at all says "for everybody".
      if (isMissing && !isNeeded && Array.isArray(part)) part = undefined;
      if (part === given) continue;
      if (read === value) read = { ...value };
      read[name] = part;
    }
    return reading.isLayer || needed.every((name) => read[name as string] !== undefined)
      ? (read as RecordOf<Of, Needed>)
      : undefined;
  };
}

type WithDefaults<Value, Name extends PropertyKey> = Value & {
  [Member in Name & keyof Value]: NonNullable<Value[Member]>;
};

/** A record in which something stands for what is missing. */
export const withDefaults =
  <Value extends object, Defaults extends Partial<Value>>(
    shape: Shape<Value>,
    defaults: Defaults & Partial<NoInfer<Value>>,
  ): Shape<WithDefaults<Value, keyof Defaults>> =>
  (value, reading) => {
    const read = shape(value, reading);
    const given = Object.entries(read ?? {}).filter(([, part]) => part !== undefined);
    // What a layer lacks, the one beneath it may have.
    const missing = reading.isLayer ? {} : defaults;
    return read && ({ ...missing, ...Object.fromEntries(given) } as WithDefaults<Value, keyof Defaults>);
  };

/** One of the files that make up a configuration together: it may hold any part of it. */
export type Layer = Record<string, unknown>;

/** Such a file: only the kinds of its values are looked at. */
export const layer =
  (shape: Shape<object>): Shape<Layer> =>
  (value, reading) =>
    shape(value, { ...reading, isLayer: true }) as Layer | undefined;

/** What the files make together, once they lie over each other. What a null took away is gone from lists, too. */
export const layered =
  <Value>(shape: Shape<Value>): Shape<Value> =>
  (value, reading) =>
    shape(reading.isLayer ? value : withoutNulls(value), reading);

function withoutNulls(value: unknown): unknown {
  const isThere = (part: unknown) => part !== null && part !== undefined;
  if (Array.isArray(value)) return value.filter(isThere).map(withoutNulls);
  if (!isPlainRecord(value)) return value;
  const members = Object.entries(value).filter(([, part]) => isThere(part));
  return Object.fromEntries(members.map(([name, part]) => [name, withoutNulls(part)]));
}
