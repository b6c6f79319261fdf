import type { TextInputChangeEvent } from 'react-native';

export const getCaretAfterChange = ({ target, nativeEvent }: TextInputChangeEvent): number =>
  (target as unknown as HTMLInputElement).selectionStart ?? nativeEvent.text.length;
