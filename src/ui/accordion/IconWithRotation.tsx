import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { BrandIcon } from '#/icons/BrandIcon';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

const ICON_COLOR = AppColors.white;
const ICON_SIZE = scale(20);

interface Props {
  icon: ComponentProps<typeof BrandIcon>['name'];
  color?: string;
  size?: number;
  isRotated?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A glyph that turns a quarter when what it stands for opens. */
export const IconWithRotation = ({
  icon,
  color = ICON_COLOR,
  size = ICON_SIZE,
  isRotated = false,
  style,
}: Props) => (
  <Animated.View style={[styles.icon, { transform: [{ rotate: isRotated ? '90deg' : '0deg' }] }, style]}>
    <BrandIcon name={icon} color={color} size={size} />
  </Animated.View>
);

const styles = css.create({
  icon: {
    width: ICON_SIZE,
    alignItems: 'center',
    transitionProperty: 'transform',
    transitionDuration: 300,
    transitionTimingFunction: 'ease-in-out',
  },
});
