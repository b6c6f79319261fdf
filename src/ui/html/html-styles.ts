import type { TextStyle } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { FONT_FAMILY } from '#/ui/theme/font';
import { scale } from '#/ui/theme/sizes';

export type TagsStyles = Record<string, TextStyle>;

const DEFAULT_FONT_SIZE_LINE_HEIGHT_MULTIPLIER = 1.48;
const LI_FONT_SIZE = scale(13.5);

export const htmlBaseStyle: TextStyle = {
  fontFamily: FONT_FAMILY,
  fontSize: scale(13),
  lineHeight: scale(20),
  color: AppColors.textPrimary,
  fontWeight: '600',
};

const heading = (margin: number, fontSize: number, lineHeight: number): TextStyle => ({
  marginVertical: scale(margin),
  fontSize: scale(fontSize),
  lineHeight: scale(lineHeight),
  fontWeight: '700',
});
const smallHeading: TextStyle = {
  margin: 0,
  marginBottom: scale(20),
  fontSize: scale(15),
  fontWeight: '700',
};
const cell: TextStyle = { flex: 1, paddingVertical: scale(8), paddingHorizontal: scale(4) };

export const tagsStyles: TagsStyles = {
  h1: { ...heading(20, 27, 42), fontWeight: '800', color: AppColors.secondary },
  h2: heading(15, 20, 28),
  h3: heading(14, 18, 23),
  h4: smallHeading,
  h5: smallHeading,
  p: { fontSize: scale(13), lineHeight: scale(19), margin: 0, marginBottom: scale(16) },
  // In the colour of the text around it: the brand's yellow cannot be read on white.
  a: { fontWeight: '700', textDecorationLine: 'underline', textDecorationColor: AppColors.primary },
  ol: { marginVertical: scale(6) },
  ul: { marginBottom: scale(10) },
  li: {
    marginBottom: scale(6),
    fontSize: LI_FONT_SIZE,
    lineHeight: LI_FONT_SIZE * DEFAULT_FONT_SIZE_LINE_HEIGHT_MULTIPLIER,
    textAlign: 'left',
  },
  strong: { fontWeight: '800' },
  b: { fontWeight: '800' },
  em: { fontStyle: 'italic' },
  i: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  del: { textDecorationLine: 'line-through' },
  hr: { width: '100%', height: scale(2), backgroundColor: AppColors.lightGray },
  table: { marginBottom: scale(16) },
  tr: { flexDirection: 'row', borderBottomWidth: 1, borderColor: AppColors.border },
  td: cell,
  th: { ...cell, fontWeight: '800' },
};
