import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { Text } from '#/ui/theme/Text';

interface Props {
  text: string;
  /** Marked wherever it occurs, in small letters or capitals. */
  term: string;
  style?: StyleProp<TextStyle>;
}

export const Highlighted = ({ text, term, style }: Props) => (
  <Text style={style}>
    {splitAtTerm(text, term).map((part, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a part of a text has no other identity.
      <Text key={position} style={position % 2 === 1 && styles.marked}>
        {part}
      </Text>
    ))}
  </Text>
);

/** Every second part is the term as it stands in the text. */
function splitAtTerm(text: string, term: string): string[] {
  if (!term) return [text];
  const literally = term.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
  return text.split(new RegExp(`(${literally})`, 'gi'));
}

const styles = StyleSheet.create({ marked: { backgroundColor: AppColors.bananaMania } });
