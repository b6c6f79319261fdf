import { isValidElement, type ReactElement, type ReactNode, useState } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { oneAtATime } from '#/core/utils/one-at-a-time';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { ActivityIndicator } from './ActivityIndicator';
import { BUTTON_SIZES, type ButtonKind, getActivityIndicatorColor, getButtonColors } from './button-look';
import { Touchable } from './Touchable';

const SMALLEST_TOUCH_AREA = 44;

export interface ButtonProps extends ButtonKind {
  title?: string;
  /** An element takes the label's place; a text is the label of a button without a title. */
  children?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  titleProps?: Omit<TextProps, 'style'>;
  size?: keyof typeof BUTTON_SIZES;
  bold?: boolean;
  loading?: boolean;
  disabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
  disabledTitleStyle?: StyleProp<TextStyle>;
  /** Wraps the button in a view of this style. */
  containerStyle?: StyleProp<ViewStyle>;
  icon?: ReactElement;
  iconPosition?: 'left' | 'right';
  /** While the promise that it may return is open, further presses do nothing. */
  onPress?: (event: GestureResponderEvent) => void;
  onPressOut?: (event: GestureResponderEvent) => void;
  testID?: string;
  accessibilityLabel?: string;
}

export function Button({
  title,
  children,
  titleStyle,
  titleProps,
  type,
  size = 'md',
  color,
  bold = false,
  loading = false,
  disabled = false,
  buttonStyle,
  disabledStyle,
  disabledTitleStyle,
  containerStyle,
  icon,
  iconPosition = 'left',
  onPress,
  onPressOut,
  testID,
  accessibilityLabel,
}: ButtonProps) {
  const [pressOnce] = useState(oneAtATime);
  const text = title || children;
  if (!text && !icon) return null;

  const { fill, label, disabledFill, disabledLabel } = getButtonColors({ type, color });
  const isOutline = type === 'outline';
  const look = BUTTON_SIZES[size];
  const box = isOutline ? look.outline : look.plain;

  const button = (
    <Touchable
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      aria-busy={loading}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={loading ? undefined : onPress && ((event) => pressOnce(() => onPress(event)))}
      onPressOut={loading ? undefined : onPressOut}
      hitSlop={Math.max(0, (SMALLEST_TOUCH_AREA - box.minHeight) / 2)}
      style={[
        styles.button,
        isOutline && styles.outline,
        box,
        { backgroundColor: fill },
        buttonStyle,
        disabled && [{ backgroundColor: disabledFill }, disabledStyle],
      ]}
    >
      <View style={[styles.content, iconPosition === 'right' && styles.spread, loading && styles.hidden]}>
        {iconPosition === 'left' && icon}
        {isValidElement(children) ? (
          children
        ) : text ? (
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            {...titleProps}
            style={[
              styles.label,
              look.label,
              bold && styles.bold,
              { color: label },
              titleStyle,
              disabled && [{ color: disabledLabel }, disabledTitleStyle],
            ]}
          >
            {text}
          </Text>
        ) : null}
        {iconPosition === 'right' && icon}
      </View>
      {loading && (
        <ActivityIndicator color={getActivityIndicatorColor({ type, color })} style={styles.spinner} />
      )}
    </Touchable>
  );

  return containerStyle ? <View style={containerStyle}>{button}</View> : button;
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: scale(6),
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  outline: { borderWidth: scale(2), borderColor: AppColors.black },
  content: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(8),
  },
  spread: { justifyContent: 'space-between' },
  hidden: { opacity: 0 },
  label: { flexShrink: 1, fontWeight: '600', textAlign: 'center' },
  bold: { fontWeight: '900' },
  spinner: { position: 'absolute' },
});
