import { useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export interface Segment {
  key: string;
  label: string;
}

interface Props {
  options: readonly Segment[];
  /** By its key, as labels may be alike. */
  selectedOption: string | undefined;
  onOptionPress?: (key: string) => void;
  /** The segments share the whole width equally, and labels shrink to their share. */
  expandToFullWidth?: boolean;
  omitAnimation?: boolean;
  containerBackground?: string;
  activeTabOverlayBackground?: string;
  activeLabelColor?: string;
  inactiveLabelColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  activeTabOverlayStyle?: ViewStyle;
  tabContainerStyle?: StyleProp<ViewStyle>;
  tabLabelStyle?: StyleProp<TextStyle>;
  activeTabLabelStyle?: StyleProp<TextStyle>;
  inactiveTabLabelStyle?: StyleProp<TextStyle>;
}

interface Place {
  left: number;
  width: number;
}

/** A row of texts with a highlight that slides behind the selected one. */
export function SegmentedControl({ options, selectedOption, onOptionPress, ...look }: Props) {
  const [places, setPlaces] = useState<Record<string, Place>>({});
  const isSelectable = options.some(({ key }) => key === selectedOption);
  const place = (isSelectable && selectedOption && places[selectedOption]) || NOWHERE;

  const container = StyleSheet.flatten([
    styles.container,
    look.containerStyle,
    look.containerBackground && { backgroundColor: look.containerBackground },
  ]);
  const { borderRadius: outerRadius, padding } = container;
  const borderRadius =
    (typeof outerRadius === 'number' ? outerRadius : 0) - (typeof padding === 'number' ? padding / 2 : 0);

  const getLabelStyle = (isSelected: boolean) => {
    const color = isSelected ? look.activeLabelColor : look.inactiveLabelColor;
    return [
      styles.label,
      look.tabLabelStyle,
      isSelected ? look.activeTabLabelStyle : look.inactiveTabLabelStyle,
      color && { color },
    ];
  };

  return (
    <ScrollView
      accessibilityRole="tablist"
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.frame}
      contentContainerStyle={[container, styles.row, look.expandToFullWidth && styles.grown]}
    >
      <Animated.View
        style={[
          styles.indicator,
          look.activeTabOverlayStyle,
          look.activeTabOverlayBackground && { backgroundColor: look.activeTabOverlayBackground },
          !look.omitAnimation && sliding,
          { borderRadius },
          place,
        ]}
      />
      {options.map(({ key, label }) => {
        const isSelected = key === selectedOption;
        return (
          <Touchable
            key={key}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onOptionPress?.(key)}
            onLayout={({ nativeEvent: { layout } }) =>
              setPlaces((known) => ({ ...known, [key]: { left: layout.x, width: layout.width } }))
            }
            style={[
              styles.segment,
              look.tabContainerStyle,
              { borderRadius },
              look.expandToFullWidth && styles.shared,
            ]}
          >
            <Text
              numberOfLines={look.expandToFullWidth ? 1 : undefined}
              adjustsFontSizeToFit={look.expandToFullWidth}
              style={getLabelStyle(isSelected)}
            >
              {label}
            </Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const NOWHERE: Place = { left: 0, width: 0 };

const sliding: CSSStyle<ViewStyle> = {
  transitionProperty: ['left', 'width'],
  transitionDuration: 250,
  transitionTimingFunction: 'ease-in-out',
};

const styles = StyleSheet.create({
  frame: { flexGrow: 0, flexShrink: 0 },
  container: {
    marginTop: scale(7),
    marginLeft: DEFAULT_HORIZONTAL_PADDING - 4,
    padding: 4,
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  grown: { flexGrow: 1 },
  indicator: {
    position: 'absolute',
    top: 4,
    bottom: 4,
    backgroundColor: alpha(AppColors.black, 0.1),
  },
  segment: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scale(18),
    paddingVertical: scale(8),
  },
  shared: { flex: 1 },
  label: { fontSize: scale(15), textAlign: 'center', color: AppColors.textPrimary },
});
