import type { BottomTabBarButtonProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { isPortrait } from '#/ui/theme/orientation';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import type { BottomNavItem } from './bottom-nav-items';
import { TabNavigatorButton } from './TabNavigatorButton';
import type { Tab } from './tabs';

interface PressEvent {
  preventDefault(): void;
}

/** Declares a tab to the navigator. */
export const getTabScreen = ({ tab, ...look }: BottomNavItem) => ({
  name: tab.name,
  component: tab.component as ComponentType,
  layout: tab.layout,
  listeners: {
    tabPress(event: PressEvent) {
      if (tab.trackId) trackElement(ELEMENTS_CATEGORY.TAB_BAR, tab.trackId);
      if (!tab.action) return;
      event.preventDefault();
      tab.action();
    },
  },
  options: getOptions(tab, look),
});

function getOptions(
  { name, title: titleKey, iconName, layout }: Tab,
  { isButton, buttonType, hideIcon }: Omit<BottomNavItem, 'tab'>,
): BottomTabNavigationOptions {
  const title = translate(titleKey);
  const options: BottomTabNavigationOptions = {
    title,
    tabBarAccessibilityLabel: title,
    tabBarButtonTestID: name,
    // A frozen tab would not notice that its content has to go.
    freezeOnBlur: Boolean(layout),
    tabBarIcon: ({ color, size }) => (
      <BrandIcon name={iconName} color={color} size={scale(size - 4)} style={!isPortrait() && styles.icon} />
    ),
  };
  if (hideIcon) return { ...options, tabBarButton: () => null, tabBarItemStyle: styles.hidden };
  if (!isButton) return options;
  return {
    ...options,
    tabBarButton: ({ onPress, testID, 'aria-selected': isSelected }) => (
      <TabNavigatorButton
        title={title}
        type={buttonType}
        onPress={onPress}
        testID={testID}
        aria-selected={isSelected}
      />
    ),
    tabBarItemStyle: styles.button,
  };
}

/** The press area of every tab that is no button. */
export const TabBarButton = ({
  onPress,
  onLongPress,
  testID,
  style,
  children,
  ...props
}: BottomTabBarButtonProps) => (
  <Touchable
    role="tab"
    aria-label={props['aria-label']}
    aria-selected={props['aria-selected']}
    testID={testID}
    onPress={onPress}
    onLongPress={onLongPress}
    hitSlop={scale(6)}
    style={[style, styles.tab]}
  >
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  icon: { marginRight: scale(-2) },
  hidden: { display: 'none' },
  tab: { padding: 0, justifyContent: 'center', borderRadius: DEFAULT_BORDER_RADIUS },
  // As wide as its content, unlike the tabs beside it.
  button: { flex: -1, marginVertical: scale(12), marginHorizontal: scale(5) },
});
