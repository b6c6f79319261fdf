import type { TextInputChangeEvent } from 'react-native';

/** The phone sends it along, though the types don't tell. */
export const getCaretAfterChange = ({ nativeEvent }: TextInputChangeEvent): number =>
  (nativeEvent as { selection?: { start: number } }).selection?.start ?? nativeEvent.text.length;
