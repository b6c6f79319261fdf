import { ScrollView, StyleSheet, View } from 'react-native';
import type { LobbySectionConfig } from '#/api/static-files/types';
import type { Id } from '#/core/served/shapes';
import { Touchable } from '#/ui/buttons/Touchable';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { AppColors, alpha } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { LAST_PLAYED_GAMES_CATEGORY_ID } from '../sections/build-sections';
import { CATEGORY_BAR_HEIGHT } from './heights';

interface Props {
  sections?: readonly LobbySectionConfig[];
  /** The first of the bar unless given. */
  selectedSectionId?: Id;
  scrollHandler: (id: Id) => void;
}

/** Leads to each section that the operator wants listed. */
export function CategoryNavigationBar({ sections = [], selectedSectionId, scrollHandler }: Props) {
  const categories = sections.filter(
    ({ id, isDisplayedInMenu }) => id !== LAST_PLAYED_GAMES_CATEGORY_ID && isDisplayedInMenu !== false,
  );
  const selectedId = selectedSectionId ?? categories[0]?.id;
  return (
    <View style={styles.bar}>
      <ScrollView
        horizontal
        directionalLockEnabled
        showsHorizontalScrollIndicator={false}
        accessibilityRole="tablist"
        contentContainerStyle={styles.row}
      >
        {categories.map(({ id, localizedName }) => (
          <Category
            key={id}
            title={localizedName}
            isSelected={id === selectedId}
            onPress={() => scrollHandler(id)}
          />
        ))}
      </ScrollView>
      <LinearGradient colors={[AppColors.primary, CLEAR]} style={[styles.fade, styles.left]} />
      <LinearGradient colors={[CLEAR, AppColors.primary]} style={[styles.fade, styles.right]} />
    </View>
  );
}

interface CategoryProps {
  title?: string;
  isSelected: boolean;
  onPress: () => void;
}

const Category = ({ title, isSelected, onPress }: CategoryProps) => (
  <Touchable accessibilityRole="tab" aria-selected={isSelected} onPress={onPress} style={styles.category}>
    <Text maxFontSizeMultiplier={1.3} style={styles.title}>
      {title}
    </Text>
    {isSelected && <View style={styles.mark} />}
  </Touchable>
);

const CLEAR = alpha(AppColors.primary, 0);

const styles = StyleSheet.create({
  // One point up, so that no line shows between it and the header.
  bar: { height: CATEGORY_BAR_HEIGHT, marginTop: -1, backgroundColor: AppColors.primary },
  row: { alignItems: 'center', paddingHorizontal: scale(10) },
  fade: { position: 'absolute', top: 0, bottom: 0, width: scale(25), pointerEvents: 'none' },
  left: { left: 0 },
  right: { right: 0 },
  category: {
    minWidth: 44,
    height: CATEGORY_BAR_HEIGHT,
    paddingHorizontal: scale(11),
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: {
    position: 'absolute',
    bottom: scale(5),
    left: scale(11),
    right: scale(11),
    height: scale(3),
    borderRadius: scale(2),
    backgroundColor: AppColors.black,
  },
  title: { fontSize: scale(14), fontWeight: '700', color: AppColors.textPrimary },
});
