/** May know which keys it holds, apart for texts, numbers and flags. */
export interface KeyValueStore<
  Texts extends string = string,
  Numbers extends string = string,
  Flags extends string = string,
> {
  getString(key: Texts): string | undefined;
  getNumber(key: Numbers): number | undefined;
  getBoolean(key: Flags): boolean | undefined;
  set(...entry: [Texts, string] | [Numbers, number] | [Flags, boolean]): void;
  remove(key: Texts | Numbers | Flags): void;
  clearAll(): void;
  getAllKeys(): string[];
}
