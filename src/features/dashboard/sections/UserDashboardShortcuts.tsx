import { ScrollView, StyleSheet, View } from 'react-native';
import type { DashboardItem, DashboardSectionProps } from '#/api/platform-layer/dashboard';
import { isWebOnly } from '#/core/requests/content-tags';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { ImgIx } from '#/ui/images/ImgIx';
import { DashboardDivider } from '#/ui/sections/DashboardDivider';
import { SECTION_INSET } from '#/ui/sections/section-sizes';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { userDashboardShortcutPressHandler } from './press-shortcut';
import { UserDashboardShortcutsSettings } from './section-settings';

const { TILE_SIZE, ICON_SIZE, FALLBACK_ICON_COLOR } = UserDashboardShortcutsSettings;
/** That fit beside each other. */
const TILES_IN_SIGHT = 4;

/** Short ways to places in the app and outside. */
export function UserDashboardShortcuts({ childrenContent }: DashboardSectionProps) {
  const shortcuts = childrenContent?.items?.filter(({ tags }) => !isWebOnly(tags)) ?? [];
  if (shortcuts.length === 0) return null;
  return (
    <View testID="Dashboard-shortcuts" style={styles.body}>
      <ScrollView
        horizontal
        scrollEnabled={shortcuts.length > TILES_IN_SIGHT}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {shortcuts.map((shortcut, index) => (
          <UserDashboardShortcutsItem key={`${shortcut.url} ${shortcut.id ?? index}`} {...shortcut} />
        ))}
      </ScrollView>
      <DashboardDivider />
    </View>
  );
}

const UserDashboardShortcutsItem = ({ title, url, icon }: DashboardItem) => (
  <View style={styles.shortcut}>
    <View style={styles.shadow}>
      <Touchable
        accessibilityRole="link"
        accessibilityLabel={title}
        onPress={() => userDashboardShortcutPressHandler({ url })}
        style={styles.tile}
      >
        {icon?.src ? (
          <ImgIx src={icon.src} width={ICON_SIZE} height={ICON_SIZE} />
        ) : (
          <BrandIcon name="Link" size={ICON_SIZE} color={FALLBACK_ICON_COLOR} preferFontIcon />
        )}
      </Touchable>
    </View>
    <Text aria-hidden numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  body: { minHeight: scale(126) },
  row: { gap: scale(7), padding: SECTION_INSET },
  shortcut: { width: TILE_SIZE, alignItems: 'center', gap: scale(5) },
  shadow: {
    borderRadius: DEFAULT_BORDER_RADIUS,
    boxShadow: `0 4px 6px ${AppColors.shadow}`,
  },
  tile: {
    width: TILE_SIZE,
    height: TILE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.primary,
  },
  title: {
    maxWidth: TILE_SIZE,
    fontSize: scale(10),
    lineHeight: scale(14),
    color: AppColors.textPrimary,
  },
});
