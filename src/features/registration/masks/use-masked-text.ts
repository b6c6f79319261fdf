import { useRef, useState } from 'react';
import type { TextInputChangeEvent, TextInputProps } from 'react-native';
import { getCaretAfterChange } from './caret-after-change';
import { toBlank } from './mask';
import { applyEdit, findEdit, type Template, toShown } from './template';

/** What a text input is drawn with. */
export type MaskedText = Pick<TextInputProps, 'value' | 'selection' | 'onSelectionChange' | 'onChange'>;

/** Puts the caret somewhere once and leaves it to the player again: a held one would fight their taps. */
function usePlacedCaret() {
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  return {
    input: { selection, onSelectionChange: () => setSelection(undefined) },
    placeCaret: (start: number) => setSelection({ start, end: start }),
  };
}

/** A field whose text is laid out anew with every change; `format` leaves no separators at the end. */
export function useFormattedText(
  value: string,
  format: (text: string) => string,
  onChangeText: (text: string) => void,
): MaskedText {
  const { input, placeCaret } = usePlacedCaret();
  return {
    ...input,
    value,
    onChange(event) {
      const { text } = event.nativeEvent;
      placeCaret(format(text.slice(0, getCaretAfterChange(event))).length);
      onChangeText(format(text));
    },
  };
}

/** A field that is typed over its layout, such as "19YY-MM-DD"; the value has "*" for what is open. */
export function useTemplateText(
  value: string,
  template: Template,
  onChangeText: (value: string) => void,
): MaskedText {
  const { input, placeCaret } = usePlacedCaret();
  const shown = value === toBlank(template.layout) ? '' : toShown(value, template.layout);
  /** What the phone last told: a fast typist's next key may come before the phone has the text that answers it. */
  const last = useRef({ text: shown, caret: 0 });

  const readEdit = (event: TextInputChangeEvent) => {
    const { text } = event.nativeEvent;
    const caret = getCaretAfterChange(event);
    const edit = findEdit(shown, text, caret);
    if (edit) return edit;
    const late = findEdit(last.current.text, text, caret);
    if (!late) return { start: 0, end: shown.length, inserted: text };
    const end = last.current.caret;
    return { start: Math.max(0, end - (late.end - late.start)), end, inserted: late.inserted };
  };

  return {
    ...input,
    value: shown,
    onChange(event) {
      const typed = applyEdit(template, value, readEdit(event));
      last.current = { text: event.nativeEvent.text, caret: typed.caret };
      placeCaret(typed.caret);
      onChangeText(typed.value);
    },
  };
}
