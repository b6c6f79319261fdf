import { ScrollView, StyleSheet, View } from 'react-native';
import { HorizontalLogo } from '#/icons/HorizontalLogo';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors, alpha } from '#/ui/theme/colors';
import { Text } from '#/ui/theme/Text';
import { groups } from './pages';

interface Props {
  current?: string;
  onOpen: (name: string) => void;
  onLeave: () => void;
}

/** All pages by group, with what each shows. */
export const Contents = ({ current, onOpen, onLeave }: Props) => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    <View style={styles.logo}>
      <HorizontalLogo size={22} />
    </View>
    <Text accessibilityRole="header" style={styles.title}>
      Components
    </Text>
    <Text style={styles.caption}>What the app is made of, in every state that a player can meet.</Text>
    <Touchable accessibilityRole="link" onPress={onLeave} style={[styles.link, styles.leave]}>
      <Text style={styles.groupName}>To the app</Text>
    </Touchable>
    {groups.map(({ name, pages }) => (
      <View key={name} style={styles.group}>
        <Text accessibilityRole="header" style={styles.groupName}>
          {name}
        </Text>
        {pages.map(([key, { title, caption }]) => (
          <Touchable
            key={key}
            accessibilityRole="link"
            aria-current={key === current ? 'page' : undefined}
            onPress={() => onOpen(key)}
            style={[styles.link, key === current && styles.current]}
          >
            <Text style={styles.linkTitle}>{title}</Text>
            <Text style={styles.caption}>{caption}</Text>
          </Touchable>
        ))}
      </View>
    ))}
  </ScrollView>
);

// Beside a phone, nothing here may grow with the window.
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.black },
  content: { padding: 24 },
  logo: { width: 150, marginBottom: 16 },
  title: { fontSize: 28, fontWeight: '700', color: AppColors.white },
  caption: { marginTop: 2, fontSize: 13, lineHeight: 18, color: alpha(AppColors.white, 0.75) },
  group: { marginTop: 28 },
  groupName: { marginBottom: 4, fontSize: 14, fontWeight: '700', color: AppColors.primary },
  link: { marginHorizontal: -12, paddingVertical: 8, paddingHorizontal: 12, borderRadius: 6 },
  leave: { minHeight: 44, justifyContent: 'center' },
  current: { backgroundColor: alpha(AppColors.white, 0.12) },
  linkTitle: { fontSize: 16, fontWeight: '600', color: AppColors.white },
});
