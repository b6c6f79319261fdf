import type { TextStyle } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { Text } from '#/ui/theme/Text';
import type { GradientTextProps } from './gradient-text-props';

/** The browser fills glyphs with a background by itself. */
export function GradientText({
  colors = [AppColors.primary, AppColors.primary],
  style,
  ...props
}: GradientTextProps) {
  const fill = {
    backgroundImage: `linear-gradient(to right, ${colors.join(', ')})`,
    backgroundClip: 'text',
    color: 'transparent',
  } as TextStyle;
  return <Text {...props} style={[style, fill]} />;
}
