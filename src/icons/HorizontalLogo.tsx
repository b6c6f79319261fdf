import type { StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { scale } from '#/ui/theme/sizes';
import { LogoHorizontalBlack, LogoHorizontalYellow } from './pictures';

interface Props {
  /** "light" is the yellow logo; any other value the dark one. */
  variant?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** The word mark, as wide as its container and `size` high. */
export function HorizontalLogo({ variant = 'light', size = scale(25), style }: Props) {
  const logo = variant === 'light' ? LogoHorizontalYellow : LogoHorizontalBlack;
  return <SvgXml xml={logo} width="100%" height={size} style={style} />;
}
