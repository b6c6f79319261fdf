import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Modal,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { type Anchor, getTooltipPosition } from './tooltip-position';

const BACKGROUND_COLOR = AppColors.backgroundSecondary;

interface Props extends Omit<PressableProps, 'children' | 'onPress' | 'style'> {
  children?: ReactNode;
  popover?: ReactNode;
  backgroundColor?: string;
  width?: number;
  /** Grows with a longer text. */
  height?: number;
  onPress?: () => void;
  /** Milliseconds after which it closes by itself. */
  timeout?: number;
  style?: StyleProp<ViewStyle>;
}

/** Explains what it wraps when that is pressed. */
export function ControlledTooltip({
  children,
  popover,
  backgroundColor = BACKGROUND_COLOR,
  width = scale(200),
  height = scale(80),
  onPress,
  timeout,
  style,
  ...props
}: Props) {
  const trigger = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [anchor, setAnchor] = useState<Anchor>();
  const [boxHeight, setBoxHeight] = useState(height);
  const window = useWindowDimensions();

  useEffect(() => {
    if (!isOpen || !timeout) return;
    const timer = setTimeout(() => setIsOpen(false), timeout);
    return () => clearTimeout(timer);
  }, [isOpen, timeout]);

  const open = () => {
    onPress?.();
    trigger.current?.measureInWindow((x, y, w, h) => setAnchor({ x, y, width: w, height: h }));
    setIsOpen(true);
  };
  const close = () => setIsOpen(false);

  return (
    <>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        {...props}
        onPress={open}
        style={({ pressed }) => [styles.trigger, style, pressed && styles.pressed]}
      >
        <View ref={trigger}>{children}</View>
      </Pressable>
      <Modal
        transparent
        visible={isOpen}
        animationType="fade"
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={close}
      >
        <Pressable onPress={close} style={styles.window}>
          {anchor && (
            <View
              onLayout={({ nativeEvent }) => setBoxHeight(nativeEvent.layout.height)}
              style={[
                styles.box,
                { width, minHeight: height, backgroundColor },
                getTooltipPosition(anchor, { width, height: boxHeight }, window.width),
              ]}
            >
              {popover}
            </View>
          )}
        </Pressable>
      </Modal>
    </>
  );
}

/** Small icons open it; this much around them is pressed too. */
const TOUCH_MARGIN = 13;

const styles = StyleSheet.create({
  trigger: { margin: -TOUCH_MARGIN, padding: TOUCH_MARGIN },
  pressed: { opacity: 0.3 },
  window: { flex: 1, cursor: 'auto' },
  box: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scale(8),
    paddingVertical: scale(6),
    borderRadius: DEFAULT_BORDER_RADIUS,
    shadowColor: AppColors.shadow,
    shadowOffset: { width: 0, height: scale(4) },
    shadowOpacity: 0.8,
    shadowRadius: scale(6),
    elevation: 10,
  },
});
