import type { ParamListBase, TabNavigationState } from '@react-navigation/native';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SegmentedControl } from './SegmentedControl';

/** What a tab navigator hands to a tab bar of one's own. */
interface Props {
  state: TabNavigationState<ParamListBase>;
  descriptors: Record<string, { options: { title?: string; tabBarLabel?: unknown } }>;
  navigation: {
    emit(event: { type: 'tabPress'; target: string; canPreventDefault: true }): { defaultPrevented: boolean };
    navigate(name: string, params?: object): void;
  };
  showBottomDivider?: boolean;
  dividerStyle?: StyleProp<ViewStyle>;
}

export function TopTabBar({
  state,
  descriptors,
  navigation,
  showBottomDivider = false,
  dividerStyle,
}: Props) {
  const focused = state.routes[state.index]?.key;

  const press = (key: string) => {
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    const route = state.routes.find((one) => one.key === key);
    if (route && key !== focused && !defaultPrevented) navigation.navigate(route.name, route.params);
  };

  const control = (
    <SegmentedControl
      options={state.routes.map(({ key, name }) => {
        const { tabBarLabel, title = name } = descriptors[key]?.options ?? {};
        return { key, label: typeof tabBarLabel === 'string' ? tabBarLabel : title };
      })}
      selectedOption={focused}
      onOptionPress={press}
      omitAnimation
    />
  );
  return showBottomDivider ? <View style={dividerStyle}>{control}</View> : control;
}
