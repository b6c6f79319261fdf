import { type FieldMask, INPUT_FILLER_CHARACTER, toBlank } from './mask';

/**
 * Typing over a layout such as "YYYY-MM-DD": every character keeps its place, and what is still open shows the
 * layout's own. Soft keyboards send no keys that could be relied on, so an edit is read from the texts before and
 * after it.
 */
export interface Edit {
  /** What was taken out of the text before. */
  start: number;
  end: number;
  inserted: string;
}

/** The edit between two texts, if a single one at the caret explains them. */
export function findEdit(before: string, after: string, caret: number): Edit | undefined {
  const end = before.length - (after.length - caret);
  if (end < 0 || before.slice(end) !== after.slice(caret)) return undefined;
  let start = 0;
  while (start < end && start < caret && before[start] === after[start]) start++;
  return { start, end, inserted: after.slice(start, caret) };
}

export interface Template {
  layout: string;
  mask: FieldMask;
}

interface Typed {
  /** Empty while every place is open. */
  value: string;
  caret: number;
}

export function applyEdit({ layout, mask }: Template, value: string, { start, end, inserted }: Edit): Typed {
  const blank = toBlank(layout);
  const isOpen = (at: number) => blank[at] === INPUT_FILLER_CHARACTER;
  const places = [...(value.length === blank.length ? value : blank)];

  // Deleting a separator means the character before it.
  let first = start;
  if (!inserted) while (first > 0 && !blank.slice(first, end).includes(INPUT_FILLER_CHARACTER)) first--;
  for (let at = first; at < end; at++) places[at] = blank[at] ?? '';

  let caret = inserted ? Math.min(first, endOfTyped(places, blank)) : first;
  for (const character of inserted) {
    let place = caret;
    while (place < blank.length && !isOpen(place)) place++;
    const expected = mask[place];
    if (!isOpen(place) || !(expected instanceof RegExp && expected.test(character))) continue;
    places[place] = character;
    caret = place + 1;
  }
  if (inserted) while (caret < blank.length && !isOpen(caret)) caret++;

  const text = places.join('');
  return text === blank ? { value: '', caret: 0 } : { value: text, caret };
}

/** Nothing is typed beyond it, so that no gap can arise that the player would have to find. */
function endOfTyped(places: readonly string[], blank: string): number {
  return places.findLastIndex((character, at) => character !== blank[at]) + 1;
}

/**
 * What stands in the field: open places show the layout's letters, as in "19YY". A layout of examples, such as
 * "A9A 9A9", would pass for something typed and shows lines.
 */
export const toShown = (value: string, layout: string) => {
  const hasExamples = /\d/.test(layout);
  const open = (at: number) => (hasExamples ? '_' : (layout[at] ?? ''));
  return [...value]
    .map((character, at) => (character === INPUT_FILLER_CHARACTER ? open(at) : character))
    .join('');
};

export const isHalfTyped = (value: unknown) =>
  typeof value === 'string' && value.includes(INPUT_FILLER_CHARACTER);
