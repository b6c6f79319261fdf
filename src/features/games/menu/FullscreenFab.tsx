/*
 * Provides the floating button that stands in for a docked menu. The outer component measures the
 * safe area and mounts the button once its size is known. Gestures write shared values, from which
 * two animated styles derive position and look, so dragging needs no React render. A tap fades the
 * button out and then hands over to the menu through the context's refs.
 */
import { type ReactNode, use, useEffect, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDecay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { scale } from '#/ui/theme/sizes';
import { canReachBoundary, clamp, getClosestEdgeCoordinates } from './fab-physics';
import { CollapsibleBottomMenuContext } from './menu-context';

/**
 * Least distance from the edges of the safe area when the button is dragged.
 */
const clampX = scale(10);
const clampY = scale(10);
const springConfig = { duration: 800, dampingRatio: 0.9 };
const DECELERATION = 0.998;
const PRESSED_SCALE = 0.9;
/**
 * Milliseconds to wait for the area's size to settle.
 */
const RELAYOUT_DELAY = 50;

interface FullscreenFabProps {
  /** What is drawn on the button. */
  fab: ReactNode;
  /**
   * Must be the drawn width, since the limits for dragging are computed from it.
   */
  fabWidth: number;
  fabHeight: number;
  fabStyle?: StyleProp<ViewStyle>;
  label: string;
}

/** A button that can be dragged and tossed about the safe area, and rests at its edges. */
export function FullscreenFab(props: FullscreenFabProps) {
  const { menuRef, dockRef } = use(CollapsibleBottomMenuContext);
  const { top, right, bottom, left } = useSafeAreaInsets();
  // Undefined until the first layout. The button waits for it because its starting position is
  // computed from the size.
  const [area, setArea] = useState<{ width: number; height: number }>();
  // Touches refs and React state, so it has to run on the React Native thread.
  const giveWayToMenu = () => {
    menuRef.current?.showMenu();
    dockRef.current?.showDock();
  };
  return (
    <View
      onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}
      style={[styles.area, { top, right, bottom, left }]}
    >
      {area && (
        <FAB
          {...props}
          containerWidth={area.width}
          containerHeight={area.height}
          giveWayToMenu={giveWayToMenu}
        />
      )}
    </View>
  );
}

interface FabProps extends FullscreenFabProps {
  containerWidth: number;
  containerHeight: number;
  giveWayToMenu: () => void;
}

/** Follows the finger on the UI thread; hidden until `showFab`. */
function FAB({
  fab,
  fabWidth,
  fabHeight,
  fabStyle,
  label,
  containerWidth,
  containerHeight,
  giveWayToMenu,
}: FabProps) {
  const { fabRef } = use(CollapsibleBottomMenuContext);
  // Greatest x of the button's left edge. With scale at 1:1, a container of 400 and a button of 56
  // give 400 - 56 - 10 = 334, so the right edge stops at 390 and x ranges from 10 to 334.
  const availableWidth = containerWidth - fabWidth - clampX;
  const availableHeight = containerHeight - fabHeight - clampY;
  // Starts in the bottom right corner.
  const x = useSharedValue(availableWidth);
  const y = useSharedValue(availableHeight);
  // Position at touch down. A pan reports its distance from the start of the gesture, so this has
  // to be added to it.
  const startX = useSharedValue(0);
  const startY = useSharedValue(0);
  const size = useSharedValue(0);
  const opacity = useSharedValue(0);
  // Set by a tap and cleared by the next drag movement. It keeps the end of the pan gesture from
  // growing the button again while the tap makes it vanish.
  const willUnmount = useSharedValue(false);

  useImperativeHandle(fabRef, () => ({
    // Leaves the position alone, so the button reappears where it last rested.
    showFab() {
      size.set(withSpring(1));
      opacity.set(withSpring(1));
    },
  }));

  // A new size, as after a rotation, puts the button back into the corner, since its old place may
  // lie outside. Another change within the delay clears the timer, so the last size counts.
  useEffect(() => {
    const timer = setTimeout(() => {
      x.set(availableWidth);
      y.set(availableHeight);
    }, RELAYOUT_DELAY);
    return () => clearTimeout(timer);
  }, [availableWidth, availableHeight]);

  // Reads both coordinates at the moment of the call, because the nearest edge depends on both;
  // each axis then takes its own part of the answer. The directive lets the animation callbacks
  // run it on the UI thread.
  const findRest = () => {
    'worklet';
    return getClosestEdgeCoordinates({
      posX: x.get(),
      posY: y.get(),
      availWidth: availableWidth,
      availHeight: availableHeight,
      clampX,
      clampY,
    });
  };

  const drag = Gesture.Pan()
    .onBegin(() => {
      // Begins at touch down, before any movement, so a mere tap also shows the pressed size.
      startX.set(x.get());
      startY.set(y.get());
      size.set(withSpring(PRESSED_SCALE));
    })
    .onUpdate(({ translationX, translationY }) => {
      // From a start of 334 with a limit of 334, dragging 50 to the right gives 384 and is held at
      // 334.
      x.set(clamp(startX.get() + translationX, clampX, availableWidth));
      y.set(clamp(startY.get() + translationY, clampY, availableHeight));
      willUnmount.set(false);
    })
    .onEnd(({ velocityX, velocityY }) => {
      // A release too weak to reach a boundary glides with velocity 0, so the button goes almost
      // directly to its resting place.
      const isTossed = canReachBoundary(
        { available: availableWidth, position: x.get(), velocity: velocityX },
        { available: availableHeight, position: y.get(), velocity: velocityY },
      );
      const glide = (velocity: number, least: number, most: number) => ({
        velocity: isTossed ? velocity : 0,
        deceleration: DECELERATION,
        clamp: [least, most] as [number, number],
      });
      // A toss may carry the button half its size past the limits before it springs back. With a
      // width of 56 and a limit of 334, x can glide from -28 to 362.
      const halfWidth = fabWidth / 2;
      const halfHeight = fabHeight / 2;
      // The flag is false when a new drag or a relayout cuts the glide off; springing to the edge
      // then would work against it.
      x.set(
        withDecay(glide(velocityX, -halfWidth, availableWidth + halfWidth), (hasArrived) => {
          if (hasArrived) x.set(withSpring(findRest().x, springConfig));
        }),
      );
      y.set(
        withDecay(glide(velocityY, clampY - halfHeight, availableHeight + halfHeight), (hasArrived) => {
          if (hasArrived) y.set(withSpring(findRest().y, springConfig));
        }),
      );
    })
    .onFinalize(() => {
      if (!willUnmount.get()) size.set(withSpring(1));
    });

  // The menu comes back after the fade has finished. If showFab interrupts the fade, hasFaded is
  // false and the menu is left as it is.
  const tap = Gesture.Tap().onEnd(() => {
    willUnmount.set(true);
    size.set(withSpring(0));
    opacity.set(
      withTiming(0, undefined, (hasFaded) => {
        if (hasFaded) scheduleOnRN(giveWayToMenu);
      }),
    );
  });

  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
    // What cannot be seen takes no touch from the game.
    display: opacity.get() > 0 ? 'flex' : 'none',
  }));
  // Applied to the inner view, so scaling changes the picture but not the area that takes touches.
  const face = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: size.get() }] }));

  // The drag comes first: a tap counts only once the pan has failed, so letting go after a drag
  // does not open the menu.
  return (
    <GestureDetector gesture={Gesture.Exclusive(drag, tap)}>
      <Animated.View
        accessible
        accessibilityRole="button"
        accessibilityLabel={label}
        style={[styles.button, { width: fabWidth, height: fabHeight }, place]}
      >
        <Animated.View style={[styles.face, fabStyle, face]}>{fab}</Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * The button sits at the origin of the area, so its translation alone is its position. The area
 * lets touches beside the button through.
 */
const styles = StyleSheet.create({
  area: { position: 'absolute', pointerEvents: 'box-none' },
  button: { position: 'absolute', top: 0, left: 0 },
  face: { flex: 1 },
});
