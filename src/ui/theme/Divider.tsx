import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AppColors } from './colors';
import { scale } from './sizes';

const COLOR = AppColors.dividerDark;

interface Props {
  /** The line's thickness; neither it nor the colour can be changed through `style`. */
  width?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function Divider({ width = scale(2), color = COLOR, style }: Props) {
  return <View style={[style, { height: width, backgroundColor: color }]} />;
}
