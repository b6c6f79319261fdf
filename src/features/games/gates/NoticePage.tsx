import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaView } from '#/ui/layout/SafeAreaView';
import { AppColors } from '#/ui/theme/colors';

interface Props {
  testID: string;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Takes the place of a game and tells why; scrolls where the screen is low. */
export const NoticePage = ({ testID, style, children }: Props) => (
  <SafeAreaView style={styles.page}>
    <ScrollView testID={testID} contentContainerStyle={[styles.content, style]}>
      {children}
    </ScrollView>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.background },
  content: { flexGrow: 1, alignItems: 'center' },
});
