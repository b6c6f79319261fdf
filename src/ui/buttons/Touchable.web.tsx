import { type Insets, Pressable, StyleSheet, View } from 'react-native';
import type { TouchableProps } from './Touchable';

/** The browser knows no hit slop: there an unseen area behind the content takes the presses around it. */
export function Touchable({ rippleColor, rippleRadius, hitSlop, style, children, ...props }: TouchableProps) {
  return (
    <Pressable
      accessibilityRole="button"
      disabled={!props.onPress}
      {...props}
      style={({ pressed }) => [!hitSlop && styles.clipped, style, pressed && styles.pressed]}
    >
      {hitSlop ? <View style={[styles.around, getReach(hitSlop)]} /> : null}
      {children}
    </Pressable>
  );
}

function getReach(slop: Insets | number) {
  if (typeof slop === 'number') return { top: -slop, right: -slop, bottom: -slop, left: -slop };
  const { top = 0, right = 0, bottom = 0, left = 0 } = slop;
  return { top: -top, right: -right, bottom: -bottom, left: -left };
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  around: { position: 'absolute' },
  pressed: { opacity: 0.7 },
});
