import { StyleSheet, View } from 'react-native';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { Text } from '#/ui/theme/Text';
import type { Page } from './pages';

/** One page under its name. */
export const PageView = ({ title, caption, Example, onBack }: Page & { onBack?: () => void }) => (
  <KeyboardProvider>
    <View style={styles.header}>
      {onBack && (
        <Touchable
          accessibilityRole="link"
          accessibilityLabel="All components"
          onPress={onBack}
          style={styles.back}
        >
          <BrandIcon name="Chevron-Left" size={24} color={AppColors.white} />
        </Touchable>
      )}
      <View style={styles.names}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.caption}>{caption}</Text>
      </View>
    </View>
    <View style={styles.example}>
      <Example />
    </View>
  </KeyboardProvider>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', backgroundColor: AppColors.black },
  back: { width: 44, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  names: { flex: 1, paddingVertical: 12, paddingHorizontal: 12 },
  title: { fontSize: 18, fontWeight: '700', color: AppColors.white },
  caption: { marginTop: 2, fontSize: 12, color: AppColors.white },
  example: { flex: 1 },
});
