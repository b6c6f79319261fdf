import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { FONT_FAMILY } from '#/ui/theme/font';
import { scale } from '#/ui/theme/sizes';

interface Props extends Omit<TextInputProps, 'style'> {
  placeholder: string;
}

/** The typed part of a search bar. */
export const SearchField = (props: Props) => (
  <TextInput
    accessibilityLabel={props.placeholder}
    maxFontSizeMultiplier={1.2}
    autoCorrect={false}
    returnKeyType="search"
    numberOfLines={1}
    {...props}
    style={styles.input}
  />
);

const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: scale(10),
    fontFamily: FONT_FAMILY,
    fontSize: scale(15),
    fontWeight: '600',
    color: AppColors.textPrimary,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
