import type { ReactNode } from 'react';
import type { GestureResponderEvent, StyleProp, TextStyle } from 'react-native';

export interface LinkProps {
  href: string;
  onPress: (event: GestureResponderEvent) => void;
  style: StyleProp<TextStyle>;
  children: ReactNode;
}
