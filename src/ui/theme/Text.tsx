import { StyleSheet, Text as SystemText, type TextProps } from 'react-native';
import { FONT_FAMILY } from './font';

/** Layouts are drawn to hold texts up to this size, whatever the phone's setting. */
export const MAX_FONT_SCALE = 1.5;

/** Every text of the app. It sets no colour, so that a text inside a text takes its parent's. */
export function Text({ style, ...props }: TextProps) {
  return <SystemText maxFontSizeMultiplier={MAX_FONT_SCALE} {...props} style={[styles.text, style]} />;
}

const styles = StyleSheet.create({
  text: { fontFamily: FONT_FAMILY, includeFontPadding: false },
});
