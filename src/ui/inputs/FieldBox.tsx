import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { css, cubicBezier } from 'react-native-reanimated';
import { withFontScaleFactor } from '#/core/utils/font-scale';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const FIELD_HEIGHT = withFontScaleFactor(scale(53), 0.4);
export const FIELD_INSET = scale(15);
export const FIELD_FONT_SIZE = scale(14);
/** Where the text starts in a field whose label floats above it. */
export const LABEL_SPACE = FIELD_HEIGHT * 0.34;

interface Props {
  label?: string;
  isLabelRaised: boolean;
  labelColor: string;
  /** Of the line along the lower edge. */
  lineColor: string;
  isFocused: boolean;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  /** Stands beside the label and the text, never under them. */
  right?: ReactNode;
}

/** The box that all fields of a form share: fill, floating label and the line that tells focus and error. */
export function FieldBox({
  label,
  isLabelRaised,
  labelColor,
  lineColor,
  isFocused,
  isDisabled = false,
  style,
  children,
  right,
}: Props) {
  return (
    <View style={[styles.box, isDisabled && styles.disabled, style]}>
      <View style={styles.content}>
        {children}
        {label ? (
          <Animated.View
            // The control itself carries the name.
            aria-hidden
            importantForAccessibility="no-hide-descendants"
            style={[styles.label, right ? styles.besideOther : undefined, isLabelRaised && styles.raised]}
          >
            <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.labelText, { color: labelColor }]}>
              {label}
            </Text>
          </Animated.View>
        ) : null}
      </View>
      {right}
      <View style={[styles.line, { backgroundColor: lineColor }, isFocused && styles.focusedLine]} />
    </View>
  );
}

const styles = css.create({
  box: {
    minHeight: FIELD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.inputBackground,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  disabled: { opacity: 0.5 },
  label: {
    position: 'absolute',
    top: 0,
    left: FIELD_INSET,
    right: FIELD_INSET,
    height: FIELD_HEIGHT,
    justifyContent: 'center',
    pointerEvents: 'none',
    transformOrigin: 'left center',
    transform: [{ translateY: 0 }, { scale: 1 }],
    transitionProperty: 'transform',
    transitionDuration: 300,
    transitionTimingFunction: cubicBezier(0.16, 1, 0.3, 1),
  },
  besideOther: { right: 0 },
  raised: { transform: [{ translateY: -FIELD_HEIGHT * 0.24 }, { scale: 0.75 }] },
  labelText: { fontSize: FIELD_FONT_SIZE },
  line: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: DEFAULT_BORDER_WIDTH / 2,
    pointerEvents: 'none',
  },
  focusedLine: { height: DEFAULT_BORDER_WIDTH },
});
