import { type StyleProp, Text, type TextProps, type TextStyle, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { FONT_NAME } from './brand-font';
import { SVGS } from './svgs';
import selection from './zevlora.glyphs.json';

export const BRAND_ICON_SETTINGS = {
  FONT_NAME,
  FONT_FILE: 'Zevlora.ttf',
  PREFER_FONT_ICON: true,
  DEFAULT_COLOR: AppColors.black,
  DEFAULT_SIZE: scale(22),
};

const codes = new Map(
  selection.icons.flatMap(({ properties: { name, code } }) =>
    name.split(/\s*,\s*/).map((alias) => [alias, String.fromCodePoint(code)] as const),
  ),
);

interface Props extends Omit<TextProps, 'style'> {
  name: string;
  size?: number;
  color?: string;
  /** Draw the font's glyph even where a picture of that name exists. */
  preferFontIcon?: boolean;
  style?: StyleProp<TextStyle & ViewStyle>;
}

/** A symbol of the brand by name, such as "Chevron-Right". A picture keeps its own colours. */
export function BrandIcon({
  name,
  size = BRAND_ICON_SETTINGS.DEFAULT_SIZE,
  color = BRAND_ICON_SETTINGS.DEFAULT_COLOR,
  preferFontIcon = BRAND_ICON_SETTINGS.PREFER_FONT_ICON,
  style,
  ...props
}: Props) {
  const picture = preferFontIcon ? undefined : SVGS[name.replace('-', '')];
  if (picture) return <SvgXml xml={picture} width={size} height={size} style={style} {...props} />;

  const glyph: TextStyle = {
    fontFamily: BRAND_ICON_SETTINGS.FONT_NAME,
    fontSize: size,
    lineHeight: size,
    color,
  };
  return (
    <Text aria-hidden allowFontScaling={false} selectable={false} style={[glyph, style]} {...props}>
      {codes.get(name)}
    </Text>
  );
}
