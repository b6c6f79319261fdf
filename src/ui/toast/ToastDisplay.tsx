import { Pressable, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  SlideInDown,
  SlideInUp,
  SlideOutDown,
  SlideOutUp,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { ToastOptions } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { expoOut } from '#/ui/animations/easings';
import { Touchable } from '#/ui/buttons/Touchable';
import { ImgIx } from '#/ui/images/ImgIx';
import { FlexView } from '#/ui/layout/FlexView';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { useOrientation } from '#/ui/theme/orientation';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { TOAST_TYPE_STYLES } from './toast-colors';

const DISMISS_DISTANCE = 30;

// Curves, because the browser animates no other function.
const leaving = Easing.bezier(0.55, 0, 1, 0.45);
const motion = {
  top: {
    entering: SlideInUp.duration(400).easing(expoOut),
    exiting: SlideOutUp.duration(400).easing(leaving),
  },
  bottom: {
    entering: SlideInDown.duration(400).easing(expoOut),
    exiting: SlideOutDown.duration(400).easing(leaving),
  },
};

interface Props extends Omit<ToastOptions, 'duration' | 'delay' | 'onClose'> {
  dismissToast: () => void;
  inset: number;
  displayCloseBtn?: boolean;
}

/** One notice, which can be dragged away upwards. */
export function ToastDisplay({
  title,
  message,
  type,
  icon,
  iconStyle,
  titleStyle,
  messageStyle,
  onPress,
  dismissToast,
  inset,
  position,
  displayCloseBtn = false,
  backgroundImage,
  backgroundImageStyle,
}: Props) {
  const isPortrait = useOrientation() === 'PORTRAIT';
  const look = TOAST_TYPE_STYLES[type ?? 'DEFAULT'];
  const iconName = type ? look.icon : icon;
  const atBottom = position === 'bottom';

  const offset = useSharedValue(0);
  const dragged = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  const start = useSharedValue(0);
  const drag = Gesture.Pan()
    .onBegin(({ absoluteY }) => start.set(absoluteY))
    .onUpdate(({ translationY }) => offset.set(Math.min(0, translationY)))
    .onEnd(({ absoluteY }) => {
      // The translation leaves out the way until the touch counted as a drag.
      if (start.get() - absoluteY > DISMISS_DISTANCE) scheduleOnRN(dismissToast);
      else offset.set(withSpring(0));
    });

  return (
    <Animated.View
      testID="Toast-root"
      {...motion[atBottom ? 'bottom' : 'top']}
      style={[styles.frame, atBottom ? styles.bottom : { top: isPortrait ? inset : inset / 4 }]}
    >
      <GestureDetector gesture={drag}>
        <Animated.View style={dragged}>
          <Pressable
            tabIndex={onPress ? 0 : -1}
            onPress={
              onPress &&
              (() => {
                onPress();
                dismissToast();
              })
            }
            style={({ pressed }) => [
              styles.card,
              { backgroundColor: look.background },
              pressed && styles.pressed,
            ]}
          >
            {look.gradient && <LinearGradient colors={look.gradient} style={StyleSheet.absoluteFill} />}
            {backgroundImage && (
              <View style={[StyleSheet.absoluteFill, backgroundImageStyle]}>
                <ImgIx
                  src={backgroundImage}
                  thumbnailCoeff={0.08}
                  thumbnailBlur={13}
                  waitForThumbLoad
                  resizeMode="contain"
                />
              </View>
            )}
            <View style={styles.content}>
              <FlexView flexDirection="row" alignItems="center" style={styles.lead}>
                {iconName && (
                  <BrandIcon name={iconName} size={scale(20)} color={look.leftIcon} style={iconStyle} />
                )}
                <View style={styles.texts}>
                  {title ? (
                    <Text style={[styles.text, styles.title, { color: look.text }, titleStyle]}>{title}</Text>
                  ) : null}
                  {message ? (
                    <Text style={[styles.text, { color: look.text }, messageStyle]}>{message}</Text>
                  ) : null}
                </View>
              </FlexView>
              {displayCloseBtn && (
                <Touchable
                  accessibilityLabel={translate('labels.close', 'Close')}
                  hitSlop={scale(10)}
                  onPress={dismissToast}
                  style={[styles.close, { backgroundColor: look.button }]}
                >
                  <BrandIcon name="Cross-Small" size={scale(22)} color={look.rightIcon} />
                </Touchable>
              )}
            </View>
          </Pressable>
        </Animated.View>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    alignSelf: 'center',
    width: '100%',
    maxWidth: scale(360),
    zIndex: 1000,
  },
  bottom: { bottom: '11%' },
  card: {
    minHeight: scale(55),
    marginHorizontal: scale(8),
    borderRadius: DEFAULT_BORDER_RADIUS,
    overflow: 'hidden',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.97 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: scale(15),
  },
  lead: { gap: scale(7), flexShrink: 1 },
  texts: { marginHorizontal: scale(8), flexShrink: 1 },
  text: { fontSize: scale(11) },
  title: { fontWeight: '700' },
  close: { borderRadius: DEFAULT_BORDER_RADIUS, padding: scale(4) },
});
