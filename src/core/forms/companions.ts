/** Some rules read the values beside their own, such as the dialling code of a number. */
export function firstFilled(form: Record<string, unknown> | undefined, ...names: string[]) {
  const value = names.map((name) => form?.[name]).find(Boolean);
  return value === undefined ? undefined : String(value);
}
