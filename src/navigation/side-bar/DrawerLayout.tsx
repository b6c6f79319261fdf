import { type ReactNode, useEffect, useImperativeHandle, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { drawerController } from '#/core/navigation/drawer-controller';
import { onBackButton } from '#/platform/back-button';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { concealed } from './concealed';
import { SideBar } from './SideBar';

const WIDTH = scale(220);
/** How long a released side bar goes on at the finger's speed, in seconds, to tell where it was meant to end. */
const TOSS_TIME = 0.05;

const dismissKeyboard = () => Keyboard.dismiss();

/** Holds the side bar beside the right edge of its content, over which it slides. */
export function DrawerLayout({ children }: { children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(drawerController.isOpen);
  const [isInSight, setIsInSight] = useState(isOpen);
  /** 0 while it is out of sight, its width once it is open. */
  const offset = useSharedValue(isOpen ? WIDTH : 0);

  const settle = (isShown: boolean) => {
    // It may have been sent the other way meanwhile.
    if (isShown !== drawerController.isOpen) return;
    setIsOpen(isShown);
    setIsInSight(isShown);
  };
  const slide = (willShow: boolean, velocity = 0) => {
    drawerController.isOpen = willShow;
    if (willShow) setIsInSight(true);
    offset.set(
      withSpring(
        willShow ? WIDTH : 0,
        { velocity, damping: 40, stiffness: 500, mass: 1, overshootClamping: true },
        (hasArrived) => {
          if (hasArrived) scheduleOnRN(settle, willShow);
        },
      ),
    );
  };
  useImperativeHandle(drawerController.drawerRef, () => ({
    openDrawer: () => slide(true),
    closeDrawer: () => slide(false),
  }));
  useBackToClose(isOpen);

  const drag = Gesture.Pan()
    // It opens by its buttons alone: the screen's edge belongs to the system's back gesture.
    .enabled(isOpen)
    .activeOffsetX(10)
    .failOffsetY([-15, 15])
    .onStart(() => scheduleOnRN(dismissKeyboard))
    .onUpdate(({ translationX }) => offset.set(Math.min(WIDTH, Math.max(0, WIDTH - translationX))))
    .onEnd(({ translationX, velocityX }) =>
      scheduleOnRN(slide, translationX + TOSS_TIME * velocityX < WIDTH / 2, -velocityX),
    );
  const shade = useAnimatedStyle(() => ({ opacity: offset.get() / WIDTH }));
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: WIDTH - offset.get() }] }));

  return (
    <View style={styles.fill}>
      <View aria-hidden={isInSight} style={styles.fill}>
        {children}
      </View>
      <GestureDetector gesture={drag} touchAction="pan-y">
        <View style={[StyleSheet.absoluteFill, styles.clipped, !isInSight && styles.untouchable]}>
          <Animated.View style={[StyleSheet.absoluteFill, styles.shade, shade]}>
            <Pressable aria-hidden tabIndex={-1} onPress={() => slide(false)} style={styles.fill} />
          </Animated.View>
          <Animated.View aria-hidden={!isInSight} style={[styles.panel, !isInSight && concealed, place]}>
            <SideBar />
          </Animated.View>
        </View>
      </GestureDetector>
    </View>
  );
}

function useBackToClose(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return;
    return onBackButton(() => {
      drawerController.close();
      return true;
    });
  }, [isOpen]);
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  clipped: { overflow: 'hidden' },
  untouchable: { pointerEvents: 'none' },
  shade: { backgroundColor: AppColors.overlay },
  panel: { position: 'absolute', top: 0, right: 0, bottom: 0, width: WIDTH },
});
