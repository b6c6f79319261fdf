import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationFileProps {
  uri: string;
  resizeMode?: 'contain' | 'cover';
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
}
