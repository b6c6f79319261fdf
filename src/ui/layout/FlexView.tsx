import { View, type ViewProps, type ViewStyle } from 'react-native';

type Flex = Pick<ViewStyle, 'justifyContent' | 'alignItems' | 'flexDirection' | 'flexWrap' | 'flex'>;

export function FlexView({
  justifyContent,
  alignItems = 'flex-start',
  flexDirection,
  flexWrap,
  flex,
  style,
  ...props
}: ViewProps & Flex) {
  return <View {...props} style={[{ justifyContent, alignItems, flexDirection, flexWrap, flex }, style]} />;
}
