/** True while only the beginning of the calling code is typed, which is no part of the number yet. */
export const isCallingCodeBegun = (typed: string, callingCode: string): boolean => {
  const text = typed.trimStart();
  return text !== '' && text !== `+${callingCode}` && `+${callingCode}`.startsWith(text);
};

/** The country is chosen beside the number: phones fill in both together, and players type them so. */
export function dropCallingCode(typed: string, callingCode: string): string {
  const text = typed.trimStart();
  const prefix = `+${callingCode}`;
  return text.startsWith(prefix) ? text.slice(prefix.length).trimStart() : text;
}
