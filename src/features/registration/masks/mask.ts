import { getLogger } from '#/core/logger/logger';

/** Stands in a value for what is yet to be typed, and in a mask for a letter or a digit. */
export const INPUT_FILLER_CHARACTER = '*';

/** For each place the characters that may be typed there, or the fixed character. */
export type FieldMask = (RegExp | string)[];

const LETTER = /^[A-Za-z]$/;
const DIGIT = /^\d$/;
const EITHER = /^[A-Za-z\d]$/;
const PATTERNS: Readonly<Record<string, RegExp>> = {
  a: LETTER,
  '9': DIGIT,
  [INPUT_FILLER_CHARACTER]: EITHER,
  Y: DIGIT,
  M: DIGIT,
  D: DIGIT,
};

export const isSlot = (character: string | undefined) => character !== undefined && EITHER.test(character);

export function createFieldMask(mask: string): FieldMask {
  return [...mask].flatMap((character): FieldMask => {
    const pattern = Object.hasOwn(PATTERNS, character) ? PATTERNS[character] : undefined;
    if (pattern) return [pattern];
    if (!/\w/.test(character)) return [character];
    getLogger().warn(`Unsupported pattern character: '${character}'`);
    return [];
  });
}

/** The layout with every place still open. */
export const toBlank = (layout: string) => layout.replace(/[A-Za-z\d]/g, INPUT_FILLER_CHARACTER);

/** Lays the digits of a phone number out, as in "(416) 555-1234"; those beyond the layout are dropped. */
export function inputFormatter({ input, format }: { input: string; format: string | undefined }): string {
  if (!format) return input;
  const digits = input.replace(/\D/g, '');
  let next = 0;
  const laidOut = [...format].map((place) => (isSlot(place) ? (digits[next++] ?? '') : place)).join('');
  return laidOut.replace(/[^A-Za-z\d]+$/, '');
}

/** Puts what was typed or pasted into the mask's places, with the fixed characters between them. */
export function applyMask(text: string, mask: FieldMask): string {
  let result = '';
  let fixed = '';
  let place = 0;
  for (const character of text) {
    for (; typeof mask[place] === 'string' && mask[place] !== character; place++) fixed += mask[place];
    const expected = mask[place];
    if (expected === undefined) break;
    if (typeof expected === 'string') fixed += expected;
    else if (expected.test(character)) {
      result += fixed + character;
      fixed = '';
    } else continue;
    place++;
  }
  return result;
}

/** A regular expression for a layout: as many letters or digits between the same separators. */
export function generateRegexFromFormat(format: string): string {
  const parts = format.match(/[A-Za-z\d]+|[^A-Za-z\d]/g) ?? [];
  const expressions = parts.map((part) => {
    if (isSlot(part[0])) return `[A-Za-z0-9]{${part.length}}`;
    return part === ' ' ? '\\s' : `\\${part}`;
  });
  return `^${expressions.join('')}$`;
}
