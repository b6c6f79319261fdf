type PlainRecord = Record<string, unknown>;

export const isPlainRecord = (value: unknown): value is PlainRecord => {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
};

/**
 * Lays the sources over each other into a new value: records key by key, lists element by element, the later
 * plain value wins. An absent value leaves what is there; a null replaces it.
 */
export function deepMerge<Base, Overlay>(base: Base, overlay: Overlay): Base & Overlay;
export function deepMerge<Result>(...sources: unknown[]): Result;
export function deepMerge(...sources: unknown[]): unknown {
  return sources.reduce(mergeTwo, undefined);
}

function mergeTwo(below: unknown, above: unknown): unknown {
  if (above === undefined) return below;
  if (Array.isArray(above)) {
    const list: unknown[] = Array.isArray(below) ? [...below] : [];
    above.forEach((value, index) => {
      list[index] = mergeTwo(list[index], value);
    });
    return list;
  }
  if (!isPlainRecord(above)) return above;
  const record: PlainRecord = isPlainRecord(below) ? { ...below } : {};
  for (const [key, value] of Object.entries(above)) {
    // A file from outside must not reach the prototype.
    if (key !== '__proto__') record[key] = mergeTwo(record[key], value);
  }
  return record;
}

/** One record for each entry, in order. @public */
export const transformObjectToArray = <Value>(record: Record<string, Value>): Record<string, Value>[] =>
  Object.entries(record).map(([key, value]) => ({ [key]: value }));

/** @public */
export const getObjectKeyByValue = <Key extends string>(record: Record<Key, unknown>, value: unknown) =>
  (Object.keys(record) as Key[]).find((key) => record[key] === value);

/** Never rejects: each outcome in the order of the input, plain values count as fulfilled. @public */
export const promiseAllSettled = <const Values extends readonly unknown[]>(values: Values) =>
  Promise.allSettled(values);
