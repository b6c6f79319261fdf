import { dropCallingCode, isCallingCodeBegun } from '#/core/forms/calling-code';
import { inputFormatter } from './mask';

/**
 * A number as its country writes it. One that begins with the country's own calling code is taken without it; while
 * that is still being typed it stays as it is.
 */
export function layOutNumber(typed: string, callingCode: string, layout: string | undefined): string {
  if (isCallingCodeBegun(typed, callingCode)) return typed.trimStart();
  const number = dropCallingCode(typed, callingCode);
  return inputFormatter({ input: number, format: layout }).replace(/[^\d\s()-]/g, '');
}

/** Nothing while there is only the beginning of a calling code. */
export const digitsOf = (text: string) => (text.startsWith('+') ? '' : text.replace(/\D/g, ''));
