import { View } from 'react-native';
import { TabBarOffset } from '#/ui/navigation/TabBarOffset';

/** Lets the last section be scrolled clear of the tab bar. */
export const SectionListFooter = () => (
  <View style={{ paddingBottom: 10 }}>
    <TabBarOffset />
  </View>
);
