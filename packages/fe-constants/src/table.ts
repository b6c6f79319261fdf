/** The union of a table's values. */
export type ValueOf<Table> = Table[keyof Table];

/** A table whose values are its own keys. */
export function mirror<const Key extends string>(...keys: Key[]) {
  return Object.fromEntries(keys.map((key) => [key, key])) as { readonly [K in Key]: K };
}

/** Reads a table by a key that came from outside: an unknown key, inherited names included, gives nothing. */
export function lookup<Table extends object>(
  table: Table | undefined,
  key: string | number | null | undefined,
): ValueOf<Table> | undefined {
  return table && key != null && Object.hasOwn(table, key) ? table[key as keyof Table] : undefined;
}
