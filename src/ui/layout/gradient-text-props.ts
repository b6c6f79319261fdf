import type { LinearGradientProps } from 'expo-linear-gradient';
import type { TextProps } from 'react-native';

export interface GradientTextProps extends TextProps {
  colors?: LinearGradientProps['colors'];
}
