import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { translateServed } from '#/core/translation/i18n';
import { Touchable, type TouchableProps } from '#/ui/buttons/Touchable';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const TabTypes = { Default: 'default', Stretched: 'stretched' } as const;

type Variant = (typeof TabTypes)[keyof typeof TabTypes];

interface Props {
  /** Each title is a translation key, which may be the operator's. */
  tabs: readonly { title: string }[];
  activeTab: number;
  onChange: (index: number) => void;
  variant?: Variant;
  style?: StyleProp<ViewStyle>;
}

/** A row of chips that scrolls when it is wider than the screen. */
export const Tabs = ({ tabs, activeTab, onChange, variant, style }: Props) => (
  <ScrollView
    testID="SearchScreen-results"
    accessibilityRole="tablist"
    horizontal
    bounces={false}
    showsHorizontalScrollIndicator={false}
    style={styles.list}
    contentContainerStyle={[styles.row, style]}
  >
    {tabs.map(({ title }, index) => (
      <Tab
        key={title}
        testID={`SearchScreen-tab-${index}`}
        title={translateServed(title)}
        active={index === activeTab}
        variant={variant}
        onPress={() => onChange(index)}
      />
    ))}
  </ScrollView>
);

interface TabProps extends Omit<TouchableProps, 'style' | 'children'> {
  title?: string;
  active?: boolean;
  icon?: ReactNode;
  variant?: Variant;
}

export function Tab({ title, active = false, icon, variant = 'default', ...props }: TabProps) {
  const { width } = useWindowDimensions();
  const look = variants[variant];
  return (
    <Touchable
      {...props}
      accessibilityRole="tab"
      aria-selected={active}
      style={[
        styles.tab,
        // Two of them fill a row.
        variant === 'stretched' && { width: (width - scale(19)) / 2 },
        active && look.selected,
      ]}
    >
      {icon}
      {title ? <Text style={[styles.label, look.label]}>{title}</Text> : null}
    </Touchable>
  );
}

const variants = {
  default: StyleSheet.create({
    selected: { backgroundColor: alpha(AppColors.textPrimary, 0.1) },
    label: { color: AppColors.textPrimary },
  }),
  stretched: StyleSheet.create({
    selected: { backgroundColor: alpha(AppColors.white, 0.1) },
    label: { color: AppColors.primary },
  }),
};

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 0 },
  row: { gap: scale(5), marginBottom: 8 },
  tab: {
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  label: {
    paddingVertical: scale(7),
    paddingHorizontal: scale(14),
    fontSize: scale(14),
    textAlign: 'center',
  },
});
