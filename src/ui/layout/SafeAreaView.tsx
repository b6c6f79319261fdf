import { StyleSheet, View } from 'react-native';
import { type SafeAreaViewProps, SafeAreaView as SystemSafeAreaView } from 'react-native-safe-area-context';

export const SafeAreaView = (props: SafeAreaViewProps) => (
  <View style={styles.fill}>
    <SystemSafeAreaView {...props} />
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
