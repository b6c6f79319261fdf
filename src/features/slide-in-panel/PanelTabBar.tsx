import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { type PanelTab, TAB_NAMES } from './panel-tabs';

interface Props {
  tabs: readonly PanelTab[];
  selectedTab?: string;
  onSelect: (key: string) => void;
}

/** The first tab is the one nearest to the thumb, at the right. */
export const PanelTabBar = ({ tabs, selectedTab, onSelect }: Props) => (
  <View accessibilityRole="tablist" style={styles.strip}>
    {tabs.map(({ key, iconName }) => (
      <PanelItem
        key={key}
        itemKey={key}
        iconName={iconName}
        isSelected={key === selectedTab}
        onPress={() => onSelect(key)}
      />
    ))}
  </View>
);

interface ItemProps {
  itemKey: string;
  iconName?: string;
  isSelected: boolean;
  onPress: () => void;
}

function PanelItem({ itemKey, iconName = '', isSelected, onPress }: ItemProps) {
  const name = TAB_NAMES.get(itemKey);
  return (
    <Touchable
      testID={`SlideInPanel-${itemKey}-tab`}
      accessibilityRole="tab"
      accessibilityLabel={name ? translate(name) : itemKey}
      aria-selected={isSelected}
      disabled={isSelected}
      hitSlop={GAP / 2}
      onPress={onPress}
      style={[styles.tab, isSelected && styles.selected]}
    >
      <BrandIcon name={iconName} color={isSelected ? AppColors.black : AppColors.white} />
    </Touchable>
  );
}

const GAP = scale(6);

const styles = StyleSheet.create({
  strip: {
    flex: 1,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: GAP,
    paddingHorizontal: scale(11),
    backgroundColor: AppColors.backgroundSecondary,
  },
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(36),
    height: scale(36),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: alpha(AppColors.white, 0.1),
  },
  selected: { backgroundColor: AppColors.yellow },
});
