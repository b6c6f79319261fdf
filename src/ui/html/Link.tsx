import { useState } from 'react';
import { AppColors, alpha } from '#/ui/theme/colors';
import { Text } from '#/ui/theme/Text';
import type { LinkProps } from './link-props';

/** A link inside a text, marked while a finger is on it. */
export function Link({ onPress, style, children }: LinkProps) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Text
      accessibilityRole="link"
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={[style, isPressed && { backgroundColor: alpha(AppColors.primary, 0.3) }]}
    >
      {children}
    </Text>
  );
}
