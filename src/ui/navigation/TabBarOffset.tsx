import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { View } from 'react-native';

/** Ends a scrolling tab, so that its last content can be scrolled out from under the tab bar. */
export function TabBarOffset({ backgroundColor }: { backgroundColor?: string }) {
  const height = use(BottomTabBarHeightContext) ?? 0;
  return <View style={{ height, backgroundColor }} />;
}
